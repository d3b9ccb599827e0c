import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import glyphs from './glyphs.json';

/** The characters of a TrueType font: its character map of format 4. */
function charactersOf(font: Buffer): Set<number> {
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, index) => 12 + index * 16);
  const entry = tables.find((at) => font.toString('latin1', at, at + 4) === 'cmap') ?? 0;
  const cmap = font.readUInt32BE(entry + 8);
  const maps = Array.from({ length: font.readUInt16BE(cmap + 2) }, (_, index) =>
    font.readUInt32BE(cmap + 8 + index * 8),
  );
  const map = cmap + (maps.find((at) => font.readUInt16BE(cmap + at) === 4) ?? 0);
  const doubledCount = font.readUInt16BE(map + 6);
  const characters = new Set<number>();
  for (let at = 0; at < doubledCount; at += 2) {
    const last = font.readUInt16BE(map + 14 + at);
    const first = font.readUInt16BE(map + 16 + doubledCount + at);
    for (let code = first; code <= last && code < 0xffff; code += 1) characters.add(code);
  }
  return characters;
}

test('the icon font has a glyph for every icon name, each of its own', () => {
  const codes = Object.values(glyphs);
  expect(new Set(codes).size).toBe(codes.length);
  const font = readFileSync(join(__dirname, '../../../assets/fonts/icomoon.ttf'));
  const characters = charactersOf(font);
  const missing = Object.entries(glyphs).filter(([, code]) => !characters.has(code));
  expect(missing).toEqual([]);
});
