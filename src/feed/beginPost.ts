import { askForCompleteProfile } from '@/auth/socialGate';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { askToSignIn } from '@/core/session/askToSignIn';
import { viewer } from '@/core/session/viewer';
import type { PostType } from '@/core/store/socialTypes';

/** Where a post of each type begins, and what reports call that. */
const beginnings = {
  question: {
    type: 'Question',
    event: 'create_question_cta_clicked',
    route: 'AskRecommendation',
  },
  list: { type: 'List', event: 'create_list_cta_clicked', route: 'NameYourList' },
  simple_post: { type: 'Post', event: 'create_post_cta_clicked', route: 'PostMediaScreen' },
} as const satisfies Record<PostType, object>;

/** Opens the first page of a new post. */
export function openNewPost(navigation: AppNavigation, postType: PostType, source: string): void {
  const { event, route } = beginnings[postType];
  void combinedEvents(event, { Source: source });
  navigation.navigate(route);
}

/** Begins a post of this type for somebody whom a link or their profile sent to the feed for it. */
export function beginPost(navigation: AppNavigation, postType: PostType): void {
  const user = viewer();
  if (user?.profile_completed === false) return askForCompleteProfile(navigation);
  void combinedEvents('create_post_clicked');
  if (!user) return askToSignIn(navigation, 'social');

  void combinedEvents('post_type_selected', { Post_type: beginnings[postType].type });
  if (postType === 'question') {
    void combinedEvents('ask_question_clicked', { Ask_question_source: 'Social feed' });
  }
  openNewPost(navigation, postType, 'Feed page');
}
