import { copyText } from './clipboard';

/** What the clipboard holds after the browser has been asked for a copy of what is selected. */
let copied = '';

/** A browser that lets the page answer, or one that asks nothing at all. */
function browser(way: 'page over http' | 'refusal' | 'clipboard') {
  copied = '';
  const refuse = async () => Promise.reject(new Error('refused'));
  const write = async (text: string) => void (copied = text);
  const clipboard = { writeText: way === 'clipboard' ? write : refuse };
  Object.assign(navigator, { clipboard: way === 'page over http' ? undefined : clipboard });
  document.execCommand = () => {
    if (way === 'refusal' || String(getSelection()) === '') return false;
    const setData = (_type: string, text: string) => (copied = text);
    document.body.dispatchEvent(
      Object.assign(new Event('copy', { bubbles: true }), { clipboardData: { setData } }),
    );
    // Some browsers report success all the same.
    return true;
  };
}

test.each([
  ['clipboard', true],
  ['page over http', true],
  ['refusal', false],
] as const)('%s: says whether the text was copied', async (way, isCopied) => {
  browser(way);
  expect(await copyText('PRIYA100')).toBe(isCopied);
  expect(copied).toBe(isCopied ? 'PRIYA100' : '');
  expect(document.body.textContent).toBe('');
});
