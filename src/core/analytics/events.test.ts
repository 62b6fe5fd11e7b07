/*
 * Looks for repeated names in the two tables of event names, Mixpanel's and Firebase's.
 */
import { AnalyticsEvents, MixpanelEvents } from './events';

test('no two events arrive under one name, where reports would count them as one', () => {
  // Keeps names that already stood further ahead: ['a', 'b', 'a'] gives ['a']. Undefined is
  // skipped, as several events have no name at Firebase.
  const shared = (names: (string | undefined)[]) =>
    names.filter((name, place) => name !== undefined && names.indexOf(name) !== place);

  expect(shared(Object.values(MixpanelEvents))).toEqual([]);
  expect(shared(Object.values(AnalyticsEvents))).toEqual([]);
});
