import type { PageId } from '@/core/store/types';
import { joinWithAnd } from '@/core/util/nameLists';

import type { RatedRestaurant } from '../types';
import { prepareNudgeData, type RatingNudge } from './prepareNudgeData';
import { prepareSocialValidationData, type SocialValidation } from './prepareSocialValidationData';

export interface RatingBadgeData {
  value: number | null;
  subtitle: string;
  /** A match score: a coloured figure on white. */
  isInverted: boolean;
  /** A lock in place of a figure. */
  isLocked: boolean;
}

interface Ratings {
  merchantId: PageId<number>;
  outletName: string;
  /** Names in one text. */
  cuisines: string;
  costForTwo: number | null;
  tracked: boolean;
  isSaved: boolean;
  matchScore: number | null;
  personalisedRating: number | null;
  ratingBadgeData: RatingBadgeData;
  nudgeData: RatingNudge;
  /** Null when no friend knows the restaurant. */
  socialData: SocialValidation | null;
}

/** Fields that are told in other words. */
type Told =
  | 'cuisines'
  | 'list_type'
  | 'locality'
  | 'cost_for_two'
  | 'been_to_count'
  | 'match_score'
  | 'personalised_score'
  | 'friends_experience_details';

/** A restaurant with its rating, as cards and pages show it. */
export type RestaurantRatingView<Of extends RatedRestaurant = RatedRestaurant> = Omit<Of, Told> &
  Ratings;

export function transformRestaurantData<Of extends RatedRestaurant>(
  restaurant: Of,
): RestaurantRatingView<Of> {
  const {
    cuisines,
    list_type,
    locality,
    cost_for_two,
    been_to_count: _counts,
    match_score,
    personalised_score,
    friends_experience_details: _friends,
    ...others
  } = restaurant;
  const nudgeData = prepareNudgeData(restaurant);
  return {
    ...others,
    merchantId: restaurant.id,
    outletName: locality,
    cuisines: joinWithAnd(cuisines),
    costForTwo: cost_for_two ?? null,
    tracked: list_type === 'been_to',
    isSaved: list_type === 'wishlist',
    matchScore: match_score ?? null,
    personalisedRating: personalised_score ?? null,
    ratingBadgeData: {
      value: nudgeData.score,
      subtitle: nudgeData.subtitle,
      isInverted: nudgeData.type === 'generic',
      isLocked: nudgeData.isToTrackMore || nudgeData.isForGame,
    },
    nudgeData,
    socialData: prepareSocialValidationData(restaurant),
  };
}
