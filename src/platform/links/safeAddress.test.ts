/*
 * Runs addresses through `isSafeAddress` with different lists of allowed apps.
 */
import { isSafeAddress, type AddressedApp } from './safeAddress';

// A scheme passes only with its own app: `whatsapp:` is refused for `phone`. A web address needs a
// character of a host after the slashes, and a line break inside a scheme spoils the match.
test.each<[string, AddressedApp[], boolean]>([
  ['https://example.com/a?b=c', [], true],
  ['HTTP://example.com', [], true],
  ['javascript:alert("http://example.com")', [], false],
  ['java\nscript:alert(1)', [], false],
  ['intent://scan/#Intent;scheme=http;end', ['phone', 'maps'], false],
  ['file:///etc/hosts', [], false],
  ['example.com', [], false],
  ['https://', [], false],
  ['tel:+912212345678', [], false],
  ['tel:+912212345678', ['phone'], true],
  ['whatsapp://send?text=hi', ['phone'], false],
  ['whatsapp://send?text=hi', ['whatsapp'], true],
])('%s, with the apps %j: %s', (address, apps, safe) => {
  expect(isSafeAddress(address, apps)).toBe(safe);
});
