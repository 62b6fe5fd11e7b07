/*
 * Checks the bounds between the rating bands, the rounding of the figure, and that a locked badge
 * hides its score but can still be pressed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { RatingBadge } from './RatingBadge';
import { getRatingColor, getRatingId } from './RatingUtils';

// A bound belongs to the band below it: 7.5 is still neutral. -1 falls through to the last band,
// while 0 counts as no score.
test.each([
  [9, 'liked', '#19A427'],
  [7.51, 'liked', '#19A427'],
  [7.5, 'neutral', '#F9A119'],
  [3.51, 'neutral', '#F9A119'],
  [3.5, 'disliked', '#CB4E4E'],
  [-1, 'disliked', '#CB4E4E'],
  [0, 'no_rating', '#1B1B1B'],
  [null, 'no_rating', '#1B1B1B'],
])('a score of %s is "%s"', (score, id, color) => {
  expect(getRatingId(score)).toBe(id);
  expect(getRatingColor(score).color).toBe(color);
});

// 8.25 becomes 82.5, then 83 and 8.3; 8.04 becomes 80 and loses its decimal.
test.each([
  [9, '9'],
  [8.25, '8.3'],
  [8.04, '8'],
  [null, '0'],
])('shows %s as %s', (rating, figure) => {
  render(<RatingBadge rating={rating} />);
  expect(screen.getByText(figure)).toBeOnTheScreen();
});

test('a locked badge keeps its score to itself, and opens what explains it', () => {
  const explain = jest.fn();
  render(<RatingBadge isLocked rating={8} label="Unlock rating" onPress={explain} />);
  expect(screen.queryByText('8')).toBeNull();
  expect(screen.getByText('Unlock rating')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Rating locked' }));
  expect(explain).toHaveBeenCalledTimes(1);
});
