/*
 * Checks that the browser's `downloadPdf` gives an address only for a reply that has a good status
 * and also begins with the PDF mark. `fetch` and `createObjectURL` are replaced, so nothing leaves
 * the test.
 */
import { downloadPdf } from './pdf';

const request = {
  address: '/invoice',
  headers: {},
  name: 'order_1.pdf',
  signal: new AbortController().signal,
};

const reply = (status: number, text: string) => ({
  ok: status < 300,
  arrayBuffer: async () => Uint8Array.from(text, (letter) => letter.charCodeAt(0)).buffer,
});

test.each([
  ['a PDF', 200, '%PDF-1.7 and more', 'blob:1'],
  ['a refusal that looks like one', 404, '%PDF-1.7 and more', null],
  ['a page', 200, '<html></html>', null],
  ['nothing', 200, '', null],
])('%s', async (_name, status, text, place) => {
  URL.createObjectURL = () => 'blob:1';
  globalThis.fetch = async () => reply(status, text) as Response;
  expect(await downloadPdf(request)).toBe(place);
});
