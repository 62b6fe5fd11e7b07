/*
 * Checks in a browser setting which address reaches `window.open`, and that a refusal there
 * becomes false instead of an error.
 */
import { openAddress } from '@/platform/links/openAddress';

import { openExternalURL } from './openExternalURL';

// Only a leading http or https, after trimming, keeps an address as it is; "http" further inside
// still gets the prefix.
test.each([
  [' http://example.com/a ', 'http://example.com/a'],
  ['example.com', 'https://example.com'],
  ['javascript:alert("http://a.com")', 'https://javascript:alert("http://a.com")'],
  ['intent://a.com#Intent;scheme=http;end', 'https://intent://a.com#Intent;scheme=http;end'],
])('%s opens as a web page', (address, opened) => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  openExternalURL(address);
  expect(open).toHaveBeenCalledWith(opened, '_blank', 'noopener');
});

test('an address that the browser refuses does nothing', async () => {
  jest.spyOn(window, 'open').mockImplementation(() => {
    throw new DOMException('Unable to open a window with invalid URL');
  });
  expect(await openAddress('https://javascript:alert(1)')).toBe(false);
});
