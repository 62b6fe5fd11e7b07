import type { TextWithPlaces } from '@/compose/mentions/places';
import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints, pathTo, type EndpointPath } from '@/core/net/endpoints';
import { listOf, or, record, text } from '@/core/net/records';
import { getRequestCall, requestCall, requestCallPut, type QueryParams } from '@/core/net/requests';
import type { Way } from '@/core/outbox/deliver';
import type { Piece } from '@/core/outbox/outbox';
import type { Page } from '@/core/paging/page';
import { sameId } from '@/core/sameId';
import { sessionNumber } from '@/core/session/sessionEnd';
import { viewer } from '@/core/session/viewer';
import type { PostMediaItem, PostType } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { toStoredText } from '@/core/text/editorMarkup';
import { checkPost } from '@/feed/fetchPost';
import { mentionMarks } from '@/feed/postMarks';

import { readComment, readCommentTarget, readCommentsPage, type Comment } from '../types';

/** What comments stand under. Lists are posts here; a reply stands under a comment. */
export const entityOf = (type: PostType): Target['entity'] =>
  type === 'question' ? 'Question' : 'Post';

export async function fetchComments(
  type: PostType,
  slug: string,
  page: number,
  signal?: AbortSignal,
): Promise<Page<Comment> | null> {
  const endpoint = type === 'question' ? apiEndpoints.FEED_QUESTIONS : apiEndpoints.FEED_POST;
  const path = pathTo(endpoint, slug, 'comments');
  return fetchPage(slug, path, { page_no: page }, signal);
}

/** A page of the replies to a comment. */
export async function getCommentThreads(
  slug: string,
  commentId: number,
  page: number,
  signal?: AbortSignal,
): Promise<Page<Comment> | null> {
  const params = { page_no: page, slug, entity: 'Comment', entity_id: commentId };
  const path = pathTo(apiEndpoints.COMMENTS, 'replies');
  return fetchPage(slug, path, params, signal);
}

async function fetchPage(
  slug: string,
  path: EndpointPath,
  params: QueryParams,
  signal?: AbortSignal,
): Promise<Page<Comment> | null> {
  const keep = expectMarks();
  const { data, message } = await getRequestCall(path, params, 'v1/', {
    read: readCommentsPage,
    signal,
  });
  if (message) void checkPost(slug, message);
  if (!data) return null;
  keep({ restaurants: mentionMarks(data.comments), comments: data.comments });
  return { items: data.comments, hasNextPage: data.has_next_page };
}

const readPost = record({ post_info: record({ slug: text }) });
const readOwnComment = (sent: unknown) => {
  const comment = readComment(sent);
  return comment && { ...comment, ...readCommentTarget(sent), ...readPost(sent) };
};
const readOwnComments = record({ comments: or(listOf(readOwnComment), []) });

/** What the person who uses the app has said last, wherever that was. Null when nobody could say. */
export async function fetchOwnComments() {
  const user = viewer();
  if (!user) return null;
  const { data } = await getRequestCall(
    pathTo(apiEndpoints.USER_PROFILE, user.id, 'comments'),
    { filter_by: 'posted_by_user', page_no: 1 },
    'v1/',
    { read: readOwnComments },
  );
  return data && data.comments;
}

/** What a comment is written under: a post, a question, or another comment. */
interface Target {
  slug: string;
  /** Lists are posts here. */
  entity: 'Post' | 'Question' | 'Comment';
  /** Its slug, or the comment's id. */
  entity_id: Id;
}

async function fetchOwnTo({ slug, entity, entity_id }: Target) {
  const comments = await fetchOwnComments();
  if (!comments) return null;
  return comments.filter((comment) => {
    const { post_info: post, commentable_type: type, commentable_id: parent } = comment;
    if (post?.slug !== slug) return false;
    if (entity !== 'Comment') return type !== 'Feed::Comment';
    return type === 'Feed::Comment' && (parent === undefined || sameId(parent, entity_id));
  });
}

interface Written extends TextWithPlaces {
  /** Makes links of web addresses. */
  withLinks?: boolean;
}

/** The text to send, once the restaurants are known that its places become. Null if the session ends first. */
async function bodyOf({ text: written, places, withLinks }: Written): Promise<string | null> {
  const session = sessionNumber();
  await places.settled();
  if (session !== sessionNumber()) return null;
  return toStoredText(written, { resolveId: places.idOf, onlyRestaurants: true, withLinks });
}

const NOT_SENT = { status: false, message: { message: '' }, data: null } as const;

/** What became of a text. It may be stored though the reply can't be read: then without its comment. */
export type Sent =
  /** `wasThere`: an earlier try had arrived. */
  | { ok: true; comment?: Comment; reply: unknown; wasThere: boolean }
  | { ok: false; message: string };

async function deliver<Content>(
  piece: Piece<Content, Comment>,
  way: Way<Comment>,
  unsent: string,
): Promise<Sent> {
  const keep = expectMarks();
  const sent = await piece.send(way, unsent);
  if (sent.state !== 'arrived') return { ok: false, message: sent.message };
  const comment = readComment(sent.data);
  if (comment) keep({ restaurants: mentionMarks([comment]) });
  return { ok: true, comment, reply: sent.data, wasThere: sent.found !== undefined };
}

interface NewComment extends Written {
  target: Target;
  /** Photos and videos that are stored already. */
  media_data?: readonly PostMediaItem[];
}

/** Says something under a post, or in reply. `unsent` as of `Piece.send`. */
export function sendComment<Content>(
  piece: Piece<Content, Comment>,
  { target, media_data, ...written }: NewComment,
  unsent: string,
): Promise<Sent> {
  const way: Way<Comment> = {
    words: { ...written, media_data },
    look: () => fetchOwnTo(target),
    async send() {
      const body = await bodyOf(written);
      if (body === null) return NOT_SENT;
      const reply = await requestCall(apiEndpoints.COMMENTS, { ...target, body, media_data });
      if (!reply.status) void checkPost(target.slug, reply.message);
      return reply;
    },
    // Only the text of a comment can be changed.
    ...(!media_data?.length && { amend: ({ id: arrived }) => putText(arrived, written) }),
  };
  return deliver(piece, way, unsent);
}

/** Puts another text in the place of a comment or reply. */
export function sendEdit<Content>(
  piece: Piece<Content, Comment>,
  { id: edited }: Comment,
  written: Written,
  unsent: string,
): Promise<Sent> {
  const way = { words: written, send: () => putText(edited, written) };
  return deliver(piece, way, unsent);
}

async function putText(comment: Id, written: Written) {
  const body = await bodyOf(written);
  return body === null
    ? NOT_SENT
    : requestCallPut(pathTo(apiEndpoints.COMMENTS, comment), { body });
}
