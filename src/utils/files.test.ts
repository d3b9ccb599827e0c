/*
 * Runs the document download helpers against mocked platform modules, from decoding Base64 to
 * cleaning file names, writing, alerting and offering. The tests share the mocks, and a test that
 * needs a failure or a pending alert overrides one for a single call.
 */
import { showAlert } from '../platform/alert';
import { offerFile, writeFile } from '../platform/files';
import { convertBase64toArrayBuffer, downloadArrayBufferAsFile } from './files';

jest.mock('../platform/alert', () => ({ showAlert: jest.fn(async () => undefined) }));
jest.mock('../platform/files', () => ({
  writeFile: jest.fn(async (name: string) => `documents/${name}`),
  offerFile: jest.fn(async () => undefined),
}));

// This drops the recorded calls but keeps the implementations from the factories, so writeFile
// still answers with a path.
beforeEach(() => jest.clearAllMocks());

test('a document is written byte for byte', async () => {
  // The bytes 0xff and 0xfe are not valid UTF-8 and the last is zero, so decoding to text on the
  // way would show.
  const bytes = convertBase64toArrayBuffer('JVBERv/+AA==');
  expect([...bytes]).toEqual([0x25, 0x50, 0x44, 0x46, 0xff, 0xfe, 0x00]);
  await downloadArrayBufferAsFile(bytes, 'Invoice-12', 'application/pdf');
  expect(writeFile).toHaveBeenCalledWith('Invoice-12', bytes, 'application/pdf');
  expect(showAlert).toHaveBeenCalledWith(
    'File Downloaded',
    'File written to: documents/Invoice-12',
  );
});

// Each ".." becomes one dash and so does each slash, hence four dashes before "etc".
test.each([
  ['Velmor Balance Transactions 06/05/24', 'Velmor Balance Transactions 06-05-24'],
  ['../../etc/passwd', '----etc-passwd'],
  ['a\\b\n\u0000c', 'a-b--c'],
  ['Ünicode 日本.csv', 'Ünicode 日本.csv'],
])('%j is saved as %j', async (name, safeName) => {
  await downloadArrayBufferAsFile('text', name, 'text/csv');
  expect(writeFile).toHaveBeenCalledWith(safeName, 'text', 'text/csv');
});

test('a document is offered once its alert is closed, and nothing waits for that', async () => {
  let close: () => void = () => undefined;
  jest.mocked(showAlert).mockReturnValueOnce(new Promise((resolve) => (close = resolve)));
  jest.mocked(offerFile).mockRejectedValueOnce(new Error('no program for it'));
  await downloadArrayBufferAsFile('text', 'a', 'text/csv');
  expect(offerFile).not.toHaveBeenCalled();
  close();
  // One turn is enough: closing the alert has already queued the offer ahead of this continuation.
  await Promise.resolve();
  expect(offerFile).toHaveBeenCalledWith('a', 'text', 'text/csv');
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a file that cannot be written is reported to the user, not to the caller', async () => {
  jest.mocked(writeFile).mockRejectedValueOnce(new Error('disk full'));
  await downloadArrayBufferAsFile('text', 'a', 'text/csv');
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith(
    'File Downloaded Error',
    'An error occurred while writing the file: disk full',
  );
});
