import { shallowEqual } from 'react-redux';

import { expectMarks } from '@/core/marks/marks';
import { isPersonAway, onPersonLeft } from '@/core/session/person';
import { useAppSelector } from '@/core/store/hooks';
import { dropPost, putPosts } from '@/core/store/postSlice';
import type { FeedPost } from '@/core/store/socialTypes';
import { store, type RootState } from '@/core/store/store';

import { postMarks } from './postMarks';
import { votesOf } from './voteRules';
import { withOwnMarks } from './withOwnMarks';

type Field = keyof FeedPost;

/**
 * Each post has one record, by slug. Lists and pages keep slugs and draw `usePost(slug)`, so that a
 * like, vote or comment shows everywhere at once:
 *
 *     const keep = expectPosts();
 *     const { data } = await getRequestCall(…);
 *     return data && { items: keep(data.feeds), hasNextPage: data.has_next_page };
 */
let moment = 0;
/** When the fields of a post were last changed here. */
const changedAt = new Map<string, Partial<Record<Field, number>>>();
/** Changes on their way to the backend. */
const holds = new Set<{ slug: string; fields: readonly Field[] }>();
const removed = new Set<string>();

function noteChange(slug: string, fields: readonly Field[]): void {
  moment += 1;
  const now = Object.fromEntries(fields.map((field) => [field, moment]));
  changedAt.set(slug, { ...changedAt.get(slug), ...now });
}

/** What a reply to a guest doesn't know of who has read the post before. */
const ABOUT_READER: readonly Field[] = ['liked_by_user', 'followed_by_user', 'merchants'];

/** What was changed here since a moment, is being changed, or is unknown to the reply. */
function changesSince(asked: number, post: FeedPost, unknown: readonly Field[]): Partial<FeedPost> {
  const changed = changedAt.get(post.slug);
  const held = [...holds].flatMap(({ slug, fields }) => (slug === post.slug ? fields : []));
  return Object.fromEntries(
    Object.entries(post).filter(
      ([field]) =>
        [...unknown, ...held].includes(field as Field) || (changed?.[field as Field] ?? 0) > asked,
    ),
  );
}

const recordOf = (slug: string): FeedPost | undefined => store.getState().postReducer[slug];

function postIn({ postReducer, markReducer }: RootState, slug: string): FeedPost | undefined {
  const record = postReducer[slug];
  return record && withOwnMarks(record, markReducer);
}

export const usePost = (slug: string): FeedPost | undefined =>
  useAppSelector((state) => postIn(state, slug));

/** Several posts at once, without those that were deleted. */
export const usePosts = (slugs: readonly string[]): FeedPost[] =>
  useAppSelector((state) => slugs.flatMap((slug) => postIn(state, slug) ?? []), shallowEqual);

export const postOf = (slug: string): FeedPost | undefined => postIn(store.getState(), slug);

/**
 * Called before posts are asked for; what comes back keeps those that arrive and answers with their
 * slugs. What the person changed meanwhile stays as changed, field by field, and what was deleted stays
 * away.
 */
export function expectPosts(): (arrived: readonly FeedPost[]) => string[] {
  const asked = ++moment;
  const unknown = isPersonAway() ? ABOUT_READER : [];
  const keepMarks = expectMarks();
  return (arrived) => {
    const votes = arrived.flatMap(({ slug, merchants = [] }) => votesOf(slug, merchants));
    keepMarks({ ...postMarks(arrived), posts: arrived, votes });
    const posts = arrived.filter(({ slug }) => !removed.has(slug));
    const known = store.getState().postReducer;
    const merged = posts.map((post) => {
      const before = known[post.slug];
      return before ? { ...before, ...post, ...changesSince(asked, before, unknown) } : post;
    });
    store.dispatch(putPosts(Object.fromEntries(merged.map((post) => [post.slug, post]))));
    return posts.map(({ slug }) => slug);
  };
}

/** Called before a post is saved; what comes back keeps it. Whatever was asked for before its reply is older. */
export function expectSaved(): (saved: FeedPost) => void {
  const keep = expectPosts();
  return (saved) => {
    keep([saved]);
    noteChange(saved.slug, Object.keys(saved) as Field[]);
  };
}

/** Changes a post wherever it shows. A post that nobody has is left alone. */
export function changePost(
  slug: string,
  change: Partial<FeedPost> | ((post: FeedPost) => Partial<FeedPost>),
): void {
  const post = recordOf(slug);
  if (!post) return;
  const changes = typeof change === 'function' ? change(post) : change;
  noteChange(slug, Object.keys(changes) as Field[]);
  store.dispatch(putPosts({ [slug]: { ...post, ...changes } }));
}

/** Until the returned function is called, no reply may undo what the person just changed of a post. */
export function holdPost(slug: string, fields: readonly Field[]): () => void {
  const hold = { slug, fields };
  holds.add(hold);
  return () => {
    holds.delete(hold);
    noteChange(slug, fields);
  };
}

/** Takes a deleted post out of everything that shows it. */
export function removePost(slug: string): void {
  removed.add(slug);
  store.dispatch(dropPost(slug));
}

/** Takes a post that the backend no longer shows to the person out of everything. It may come back. */
export const losePost = (slug: string): void => void store.dispatch(dropPost(slug));

export const isRemoved = (slug: string): boolean => removed.has(slug);

/** For lists that keep more than slugs, such as what a search found: without what was deleted since. */
export const useWithoutRemoved = <Item extends object>(items: readonly Item[]): Item[] =>
  // Every deletion changes the records, so the store asks again.
  useAppSelector(
    () => items.filter((item) => !('slug' in item && removed.has(String(item.slug)))),
    shallowEqual,
  );

onPersonLeft(() => {
  changedAt.clear();
  holds.clear();
  removed.clear();
});
