import { knownPoint } from '@/core/session/activePoint';
import type { FeedPost, SaveRestaurantTarget } from '@/core/store/socialTypes';

import { updateList } from '../updateList';
import { mentionsWith, mentionsWithout } from './listMentions';

/** Puts a restaurant in a list, or takes it out, and leaves all else there as it is. Resolves as `updateList`. */
export const changeListed = (
  slug: string,
  restaurant: SaveRestaurantTarget,
  isIn: boolean,
): Promise<FeedPost | null> =>
  updateList(slug, ({ body, tag_names, is_public, list_mentions: held }) => {
    const list_mentions = (isIn ? mentionsWith : mentionsWithout)(held, restaurant);
    if (!list_mentions) return undefined;
    return { post_type: 'list', body, ...knownPoint(), tag_names, is_public, list_mentions };
  });
