/*
 * Runs tellScore against the real toast channel and checks title and background for scores above
 * zero, for a missing score and for silence at five liked places.
 */
import { toasts, type Toast } from '@/core/util/toast';

import { tellScore } from './tellScore';

const shown: Toast[] = [];
toasts.listen((toast) => shown.push(toast));

test.each([
  [8.2, 3, 'Dum & Degh ranked!', '#E7FFE9'],
  [5, 9, 'Dum & Degh ranked!', '#FFF6E8'],
  [2, 9, 'Dum & Degh ranked!', '#FFEBEE'],
  [0, 3, 'Unlock Dum & Degh rating by adding 2 more restaurants you like.', '#E7FFE9'],
  [0, 4, 'Unlock Dum & Degh rating by adding 1 more restaurant you like.', '#E7FFE9'],
  [0, 5, undefined, undefined],
])('a score of %s after %s liked places says "%s"', (score, liked, title, bgColor) => {
  // The listener stays for all rows, so the array is emptied in place. Otherwise shown[0] would be
  // an earlier row's toast.
  shown.length = 0;
  tellScore({ name: 'Dum & Degh', score, liked, ratingId: 'liked' });
  expect(shown[0]?.title).toBe(title);
  expect(shown[0]?.customInfo.bgColor).toBe(bgColor);
});
