/*
 * Checks the colour limits from both sides, then the choice between time and distance.
 */
import { getDeliveryTimeColor, getTimeDistanceColor } from './deliveryColors';

const RED = '#D01A1A';
const AMBER = '#DE8700';
const GREEN = '#19A427';

// A limit itself still has the milder colour: 60 is amber, 61 red. "30-65 mins" counts as 30,
// hence green. Text without a number compares as NaN, which exceeds no limit.
test.each<[text: unknown, unit: string, kind: 'time' | 'distance', color: string]>([
  ['61 mins', 'mins', 'time', RED],
  ['60 mins', 'mins', 'time', AMBER],
  ['40-50 Minutes', 'Minutes', 'time', AMBER],
  ['30-65 mins', 'mins', 'time', GREEN],
  ['soon', 'mins', 'time', GREEN],
  [undefined, 'mins', 'time', GREEN],
  ['6.1 km', 'km', 'distance', RED],
  ['6 km', 'km', 'distance', AMBER],
  ['3 km', 'km', 'distance', GREEN],
])('%s in %s', (text, unit, kind, color) => {
  expect(getTimeDistanceColor(text, unit, kind)).toBe(color);
});

// The same restaurant is green for its 35 minutes and red for its 7 km.
test('a restaurant is coloured by what its customer waits for', () => {
  const restaurant = { delivery_time: '35-45', distance: 7 };
  expect(getDeliveryTimeColor(restaurant, 'delivery')).toBe(GREEN);
  expect(getDeliveryTimeColor(restaurant, 'take_away')).toBe(RED);
});
