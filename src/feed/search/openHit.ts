/*
 * Takes the person from a search hit to its page and reports the choice to analytics. Posts open
 * for everybody, while people open only for those who are signed in. The event follows whichever
 * way was taken.
 */
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import { askToSignIn } from '@/core/session/askToSignIn';
import { isViewer, viewer } from '@/core/session/viewer';
import { setRestaurantSlug } from '@/core/store/feedSlice';
import type { PostType } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';

import type { PersonHit, PostHit } from './hits';

const SECTIONS: Record<PostType, string> = {
  question: 'Reccos',
  list: 'Lists',
  simple_post: 'Posts',
};

/** What leads to a hit. */
type HitTarget =
  Pick<PostHit, 'record_type' | 'post_type' | 'slug'> | Pick<PersonHit, 'record_type' | 'user_id'>;

/** Opens what was found for the term. `cardPosition` is its place in the list, from 0. */
export function openHit(
  navigation: AppNavigation,
  hit: HitTarget,
  cardPosition: number,
  term: string,
): void {
  // Tells the next page where the visit came from. The viewer's own profile gets none of it.
  const found = { isFromFeedSearch: true, cardPosition };
  if (hit.record_type === 'Post') {
    store.dispatch(setRestaurantSlug(hit.slug));
    navigation.navigate('HorizontalFeed', { type: hit.post_type, slug: hit.slug, ...found });
  } else if (!viewer()) {
    // A guest stays without the profile, but the event below is still sent.
    askToSignIn(navigation, 'social');
  } else if (isViewer(hit.user_id)) {
    navigation.navigate('OwnProfile');
  } else {
    openProfile(navigation, hit.user_id, found);
  }
  // The term comes as the caller gives it; nothing is trimmed here.
  void combinedEvents('search_section_selected', {
    Section_name: hit.record_type === 'Post' ? SECTIONS[hit.post_type] : 'Users',
    Search_query: term,
  });
}
