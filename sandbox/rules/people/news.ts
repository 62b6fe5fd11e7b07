/*
 * Writes the notifications that people get about likes, comments, followers and tokens. Each
 * `tellOf…` function words one kind of event and hands it to `tell`, which checks the recipient
 * and appends to `world.news`. Likes and follows take the way through `tellOnce`, which looks for
 * the same entry first.
 */
import type { NotificationType } from '@/notifications/types';

import type { News, Person } from '../../records/people';
import type { Comment, Post } from '../../records/posts';
import type { World } from '../../world';
import { plainText } from '../social/postTexts';

/**
 * The plurals build notification types and the singulars build titles: a liked question gives
 * `questions_like` and "liked your question".
 */
const KINDS = { simple_post: 'posts', question: 'questions', list: 'lists' } as const;
const NAMES = { simple_post: 'post', question: 'question', list: 'list' } as const;

/** Not everybody has chosen how they are called. */
const nameOf = ({ displayName, name }: Person): string => displayName || name || 'Somebody';

/**
 * What callers supply; `tell` adds the id and the unread mark. An `at` that is missing or
 * undefined becomes the current time.
 */
type Told = Omit<News, 'id' | 'isRead' | 'at'> & { at?: number };

/** Only who has an account hears of something, and only of others. */
function tell(world: World, { at = world.clock.now.epoch, ...news }: Told): void {
  // This comes before `nextId`, so news that is dropped uses up no number.
  if (news.personId === news.by || !world.personWithId(news.personId)?.mobile) return;
  world.news.push({ ...news, at, id: world.nextId('news'), isRead: false });
}

/** Tells once what can be taken back and done anew: that is no news. */
function tellOnce(world: World, news: Told): void {
  // Title and time don't count: a new display name brings no second notice, but a like after the
  // post's text was edited does.
  const isKnown = world.news.some(
    ({ personId, type, by, aboutId, body }) =>
      personId === news.personId &&
      type === news.type &&
      by === news.by &&
      aboutId === news.aboutId &&
      body === news.body,
  );
  if (!isKnown) tell(world, news);
}

const aboutPost = (
  { type, id, slug }: Post,
  deed: '' | '_like' | '_comment' | '_comment_like',
) => ({
  type: `${KINDS[type]}${deed}` satisfies NotificationType,
  aboutId: id,
  slug,
});

export const tellOfLike = (world: World, post: Post, by: Person, at?: number): void =>
  tellOnce(world, {
    ...aboutPost(post, '_like'),
    personId: post.author,
    by: by.id,
    title: `${nameOf(by)} liked your ${NAMES[post.type]}`,
    body: plainText(post.body),
    at,
  });

/** Whoever wrote what it stands under hears of a comment. */
export function tellOfComment(world: World, comment: Comment): void {
  const { post, parent, author, body, at } = comment;
  // The author has to be among the people still, as the title needs their name.
  const by = world.personWithId(author)!;
  const what = parent ? 'replied to your comment' : `commented on your ${NAMES[post.type]}`;
  tell(world, {
    ...aboutPost(post, '_comment'),
    personId: (parent ?? post).author,
    by: author,
    title: `${nameOf(by)} ${what}`,
    body: plainText(body),
    at,
  });
}

/**
 * `aboutId` is the post, not the comment, so only the text tells two liked comments of one author
 * under the same post apart.
 */
export const tellOfCommentLike = (
  world: World,
  { post, author, body }: Comment,
  by: Person,
): void =>
  tellOnce(world, {
    ...aboutPost(post, '_comment_like'),
    personId: author,
    by: by.id,
    title: `${nameOf(by)} liked your comment`,
    body: plainText(body),
  });

export const tellOfFollower = (world: World, followed: Person, by: Person, at?: number): void =>
  tellOnce(world, {
    type: 'profile_follow',
    personId: followed.id,
    by: by.id,
    aboutId: by.id,
    slug: null,
    title: `${nameOf(by)} started following you`,
    body: '',
    at,
  });

/**
 * Goes straight to `tell`, since earning the same amount for the same reason again is news.
 * Without a `by`, the check for one's own deeds never applies.
 */
export const tellOfTokens = (
  world: World,
  person: Person,
  tokens: number,
  reason: string,
  at?: number,
): void =>
  tell(world, {
    type: 'tokens',
    personId: person.id,
    by: null,
    aboutId: null,
    slug: null,
    title: `You earned ${tokens} tokens`,
    body: reason,
    at,
  });
