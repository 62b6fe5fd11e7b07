import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';

/** What somebody thought of a restaurant, a dish or an order, as the backend stores it. */
export const RATING_ID = {
  good: 'liked',
  ok: 'neutral',
  bad: 'disliked',
  noRating: 'no_rating',
} as const;

/** A rating that people can pick. */
export type Verdict = Exclude<(typeof RATING_ID)[keyof typeof RATING_ID], 'no_rating'>;

/** The choices from left to right. The second picture is that of the chosen one. */
export const RATING_OPTIONS = [
  {
    key: RATING_ID.good,
    label: strings.labelGood,
    image: imageRegistry.ratingGood,
    imageSelected: imageRegistry.ratingGoodActive,
  },
  {
    key: RATING_ID.ok,
    label: strings.labelOk,
    image: imageRegistry.ratingOk,
    imageSelected: imageRegistry.ratingOkActive,
  },
  {
    key: RATING_ID.bad,
    label: strings.labelBad,
    image: imageRegistry.ratingBad,
    imageSelected: imageRegistry.ratingBadActive,
  },
] as const;
