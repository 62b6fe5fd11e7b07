import { readMobile } from './mobileNumber';

test.each([
  ['+919876543210', '9876543210'],
  ['919876543210', '9876543210'],
  // Ten digits may begin like the country code.
  ['9198765432', '9198765432'],
  ['98765', '98765'],
  ['', ''],
  ['0', '0'],
  ['09', null],
  [' +91 98765 43210\n', '9876543210'],
  ['098765-43210', '9876543210'],
  ['98765 ', null],
  // Never cut: the code would go to a stranger.
  ['98765432101', null],
  ['+9198765432101', null],
  ['+449876543210', null],
])('the field makes of "%s": %s', (text, held) => {
  expect(readMobile(text)).toBe(held);
});
