/*
 * Checks how titles split: a bare number becomes a percentage, "Rs." becomes "₹", and "50%" leaves
 * no words.
 */
import { offerLines } from './offerTitle';

test.each([
  ['20% off', '20%', 'OFF'],
  ['20 OFF up to ₹100', '20%', 'OFF'],
  ['₹1,000 off', '₹1,000', 'OFF'],
  ['Rs.50 off', '₹50', 'OFF'],
  ['50%', '50%', undefined],
  ['Free delivery', undefined, 'Free delivery'],
])('the tag for "%s" says %s over %s', (title, amount, words) => {
  expect(offerLines(title)).toEqual({ amount, words });
});
