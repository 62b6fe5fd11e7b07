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

/** The pages by which links and notifications ask for a post that is there. */
const postPages = {
  questions: (slug: string) => post('question', slug),
  questions_comment: (slug: string) =>
    post('question', slug, { isSelectComment: true, shouldFocus: true }),
  posts: (slug: string) => post('simple_post', slug),
  posts_comment: (slug: string) => post('simple_post', slug, { shouldFocus: true }),
  lists: (slug: string) => post('list', slug),
  lists_comment: (slug: string): Screen => [
    'ListComments',
    { type: 'list', slug, isSelectComment: true },
  ],
};

/** Whoever sends people to a post names one of these: another one would open the feed alone. */
export type PostPage = keyof typeof postPages;

const isPostPage = (page: unknown): page is PostPage => Object.hasOwn(postPages, String(page));

/** Acts on what a link or notification wants from the feed. */
export function followTarget(navigation: AppNavigation, params: Record<string, unknown>): void {
  const { page, slug, id } = params;
  const postPage = isStringNonEmpty(slug) && isPostPage(page) && postPages[page](String(slug));
  const toCreate = CREATE_FEED_ACTION_NAME.get(page);
  if (postPage) navigation.dispatch(StackActions.push(...postPage));
  else if (page === 'profiles' && isStringNonEmpty(id)) openProfile(navigation, id);
  else if (toCreate) beginPost(navigation, toCreate);
  else if (page === stringKeys.SEARCH_FEED && isStringNonEmpty(params.query)) {
    navigation.navigate('FeedSearch', { searchQuery: String(params.query) });
  }
}
