/*
 * Checks how addresses of receipts are split into names and extensions, and how a server address
 * becomes a file name for the device.
 */
import { getFileExtension, getFileName, localNameOf } from './paymentRequests';

test.each([
  ['https://files.example/receipts/May.2.pdf', 'pdf', 'May.2.pdf'],
  ['https://files.example/receipt.pdf?key=1', 'pdf?key=1', 'receipt.pdf?key=1'],
  ['/cache/receipt.PDF', 'PDF', '/cache/receipt'],
  ['receipt', 'receipt', 'receipt'],
  [undefined, '', ''],
])('the extension and name are read from %s', (address, extension, name) => {
  expect([getFileExtension(address), getFileName(address)]).toEqual([extension, name]);
});

// For the second address, each "%" becomes "_", then the leading dots become one "_", which gives
// "__2F.._2Fsecrets.pdf".
test.each([
  ['https://files.example/a/receipt-1.pdf', 'receipt-1.pdf'],
  ['https://files.example/a/..%2F..%2Fsecrets.pdf', '_%2F..%2Fsecrets.pdf'.replaceAll('%', '_')],
  ['https://files.example/..', '_'],
])('the file at %s is kept as "%s"', (address, name) => {
  expect(localNameOf(address)).toBe(name);
});
