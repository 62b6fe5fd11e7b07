/*
 * Checks what follows from an installed version, the oldest one supported and the newest.
 */
import { neededUpdate } from './neededUpdate';

// As plain text "1.9.0" would sort after "1.10". The third row expects "forced", so the parts have
// to compare as numbers.
test.each([
  ['2.3.1', '2.0', '2.3.9', null],
  ['2.3.1', '2.3.9', '2.3.9', null],
  ['1.9.0', '1.10', '1.10', 'forced'],
  ['1.9.0', '1.8', '1.10.2', 'optional'],
  ['2.0.0', '1.9', '1.9', null],
  // What the backend leaves out asks for nothing.
  ['1.9.0', '', '2.0', 'optional'],
  ['1.9.0', '2.0', '', 'forced'],
  ['1.9.0', '', '', null],
])('%s, when %s is the oldest and %s the newest: %s', (installed, minimum, current, needed) => {
  const latest = { minimum_supported_version: minimum, current_version: current };
  expect(neededUpdate(installed, latest)).toBe(needed);
});
