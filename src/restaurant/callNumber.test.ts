/*
 * Runs `callNumber` on texts of numbers and compares the address opened or, failing that, the
 * message shown.
 */
import { callNumber } from './callNumber';

const { Alert, Linking } = jest.requireActual('react-native');

test.each([
  ['+91 80 4110-0000, 98450 00000', 'telprompt:+918041100000'],
  ['98450-00000 (Asha)', 'telprompt:9845000000'],
  ['on request', 'Phone number is not available'],
  [' ', undefined],
])('a call to "%s" opens %s', async (numbers, expected) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  await callNumber(numbers);
  // An opened address counts first, else the message of the alert. For a blank text neither is
  // called, which leaves undefined.
  expect(open.mock.calls[0]?.[0] ?? alert.mock.calls[0]?.[1]).toBe(expected);
});
