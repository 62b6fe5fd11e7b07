/*
 * Runs both functions over the same status, so that each row shows what is drawn beside what is
 * reported.
 */
import { badgeOf, badgeType } from './badge';

test.each([
  // new_user, count, dot, drawn, reported
  [true, 3, true, 'NEW', 'New badge'],
  [false, 3, false, '3', 'Count badge'],
  [false, 3, true, '3', 'Dot badge'],
  [false, 0, true, 'dot', 'Dot badge'],
  [false, 0, false, null, null],
  [undefined, 0, false, '0', null],
])('new %s, count %s, dot %s: draws %s and reports %s', (new_user, count, dot, drawn, reported) => {
  // With count 3 and a dot, the number is drawn but the dot is reported.
  const status = { new_user, count, dot };
  expect([badgeOf(status), badgeType(status)]).toEqual([drawn, reported]);
});
