import { StackActions } from '@react-navigation/native';

import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import type { PostType } from '@/core/store/socialTypes';
import { stringKeys } from '@/core/tables/enums';
import { isStringNonEmpty } from '@/core/util/values';

import { beginPost } from './beginPost';

/** The pages by which links ask for a new post, and its type. */
const CREATE_FEED_ACTION_NAME = new Map<unknown, PostType>([
  [stringKeys.CREATE_RECCO, 'question'],
  [stringKeys.CREATE_POST, 'simple_post'],
  [stringKeys.CREATE_LIST, 'list'],
]);

type Screen = [name: string, params: object];

const post = (type: PostType, slug: string, more: object = {}): Screen => [
  'HorizontalFeed',
  { type, slug, ...more },
];

const postPages = new Map<unknown, (slug: string) => Screen>([
  ['questions', (slug) => post('question', slug)],
  [
    'questions_comment',
    (slug) => post('question', slug, { isSelectComment: true, shouldFocus: true }),
  ],
  ['posts', (slug) => post('simple_post', slug)],
  ['posts_comment', (slug) => post('simple_post', slug, { shouldFocus: true })],
  ['lists', (slug) => post('list', slug)],
  ['lists_comment', (slug) => ['ListComments', { type: 'list', slug, isSelectComment: true }]],
]);

/** Acts on what a link or notification wants from the feed. */
export function followTarget(navigation: AppNavigation, params: Record<string, unknown>): void {
  const { page, slug, id } = params;
  const postPage = isStringNonEmpty(slug) && postPages.get(page)?.(String(slug));
  const toCreate = CREATE_FEED_ACTION_NAME.get(page);
  if (postPage) navigation.dispatch(StackActions.push(...postPage));
  else if (page === 'profiles' && isStringNonEmpty(id)) openProfile(navigation, id);
  else if (toCreate) beginPost(navigation, toCreate);
  else if (page === stringKeys.SEARCH_FEED && isStringNonEmpty(params.query)) {
    navigation.navigate('FeedSearch', { searchQuery: String(params.query) });
  }
}
