import { inDollars } from './money';

/** A line of text, or one with an amount in dollars at its end. */
export type Row = string | readonly [text: string, amount: number];

/** Characters on a line: of this font each is 6 points wide. */
const LINE = 80;
const AMOUNT = 14;
const LINES_ON_A_PAGE = 48;

/** Rows as a PDF in Base64, which is how the services send their documents. */
export function pdfOf(title: string, rows: readonly Row[]): string {
  const lines = [title, '', ...rows.flatMap(layOut)];
  const pages: string[][] = [];
  while (lines.length > 0) pages.push(lines.splice(0, LINES_ON_A_PAGE));

  const numbers = pages.map((_, index) => 4 + 2 * index);
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${numbers.map((number) => `${number} 0 R`).join(' ')}] /Count ${pages.length} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Courier /Encoding /WinAnsiEncoding >>',
    ...pages.flatMap((page, index) => drawPage(page, 5 + 2 * index)),
  ];

  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return offset;
  });
  const table = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  const size = objects.length + 1;
  const trailer = `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${table}${trailer}`;
  return Buffer.from(file, 'latin1').toString('base64');
}

/** The page, and its content as the object of the given number. */
function drawPage(lines: string[], content: number): string[] {
  const text = lines.map((line) => `(${escapeText(line)}) Tj T*`).join('\n');
  const stream = `BT /F1 10 Tf 15 TL 56 780 Td\n${text}\nET`;
  return [
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${content} 0 R /Resources << /Font << /F1 3 0 R >> >> >>`,
    `<< /Length ${stream.length} >>\nstream\n${stream}\nendstream`,
  ];
}

/** Amounts stand below one another at the right, beside the last line of their text. */
function layOut(row: Row): string[] {
  if (typeof row === 'string') return wrap(row, LINE);
  const [text, amount] = row;
  const lines = wrap(text, LINE - AMOUNT);
  const last = lines.pop() ?? '';
  return [...lines, last.padEnd(LINE - AMOUNT) + inDollars(amount).padStart(AMOUNT)];
}

function wrap(text: string, width: number): string[] {
  const lines = [''];
  for (const word of text.split(' ')) {
    const line = lines.at(-1) ?? '';
    if (line === '') lines[lines.length - 1] = word;
    else if (line.length + word.length < width) lines[lines.length - 1] = `${line} ${word}`;
    else lines.push(word);
  }
  return lines.flatMap((line) => line.match(new RegExp(`.{1,${width}}`, 'g')) ?? ['']);
}

/** The font has the characters of western Europe. */
function escapeText(text: string): string {
  return text
    .replace(/[‘’]/g, "'")
    .replace(/[^\x20-\x7e\xa0-\xff]/g, '?')
    .replace(/[\\()]/g, '\\$&');
}
