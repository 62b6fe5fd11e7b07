/*
 * Chooses one of three outcomes after a ranking: a toast with the score, a toast that counts down
 * to the unlock, or nothing. A positive score wins whatever the number of liked places.
 */
import { colorPalette } from '@/core/tables/colors';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { RatingBadge } from '@/ui/rating/RatingBadge';
import type { Verdict } from '@/ui/rating/ratings';
import { getRatingColor } from '@/ui/rating/RatingUtils';

import { MAX_BEEN_CARDS, missingRestaurants, showsProgress } from './beenToProgress';
import { BeenToProgressBadge } from './BeenToProgressBadge';

interface Ranked {
  name: string;
  /** 0 while there is none. */
  score: number;
  /** How many restaurants the person likes. */
  liked: number;
  ratingId: Verdict;
}

/** Says what the game led to, or what is missing for a score. */
export function tellScore({ name, score, liked, ratingId }: Ranked): void {
  const textColor = colorPalette.black;
  // With a score of 8.2 and 3 liked places the ranked toast appears, although 3 is below the
  // limit.
  if (score > 0) {
    showToastMessage({
      type: AlertType.Custom,
      title: `${name} ranked!`,
      customInfo: {
        textColor,
        iconComponent: <RatingBadge rating={score} />,
        bgColor: getRatingColor(score).accentColor,
      },
    });
  } else if (liked < MAX_BEEN_CARDS) {
    // With 3 liked the title asks for 5 - 3 = 2 more restaurants. The badge is added only for a
    // verdict of 'liked'. At 5 liked without a score no branch applies, and no toast is shown.
    showToastMessage({
      type: AlertType.Custom,
      title: `Unlock ${name} rating by adding ${missingRestaurants(liked)} you like.`,
      customInfo: {
        textColor,
        iconComponent: showsProgress(liked, ratingId) ? (
          <BeenToProgressBadge value={liked} maxValue={MAX_BEEN_CARDS} />
        ) : undefined,
        bgColor: colorPalette.accentGreen,
      },
    });
  }
}
