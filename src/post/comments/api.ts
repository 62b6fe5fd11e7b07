import { expectMarks } from '@/core/marks/marks';
import { apiEndpoints, pathTo, type EndpointPath } from '@/core/net/endpoints';
import { getRequestCall, requestCall, requestCallPut, type QueryParams } from '@/core/net/requests';
import { sendOnce } from '@/core/net/sendOnce';
import type { Page } from '@/core/paging/pager';
import type { PostMediaItem, PostType } from '@/core/store/socialTypes';
import { checkPost } from '@/feed/fetchPost';
import { mentionMarks } from '@/feed/postMarks';

import { readComment, readCommentsPage, type Comment } from '../types';

/** What comments stand under. Lists are posts here; a reply stands under a comment. */
const entityOf = (type: PostType) => (type === 'question' ? 'Question' : 'Post');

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

/** What became of a text. It may be stored though the reply can't be read: then without its comment. */
export type Sent = { ok: true; comment?: Comment } | { ok: false; message: string };

function writtenComment(data: unknown, keep: ReturnType<typeof expectMarks>): Comment | undefined {
  const comment = readComment(data);
  if (comment) keep({ restaurants: mentionMarks([comment]) });
  return comment;
}

interface NewComment {
  slug: string;
  type: PostType;
  /** The comment that this one replies to. */
  parentId?: number;
  body: string;
  /** Photos and videos that are stored already. */
  media_data?: readonly PostMediaItem[];
}

/** New comments stand last. Under a post with more pages than this nobody sees two of them together. */
const MOST_PAGES = 10;

/** What the person who uses the app has written last there. */
async function findLatestComment(
  place: Pick<NewComment, 'slug' | 'type' | 'parentId'>,
  page = 1,
  before?: Comment,
): Promise<Comment | undefined> {
  const { slug, type, parentId } = place;
  const found = await (parentId === undefined
    ? fetchComments(type, slug, page)
    : getCommentThreads(slug, parentId, page));
  if (!found) return undefined;
  const latest = found.items.findLast(({ commented_by_user: isOwn }) => isOwn === 1) ?? before;
  if (found.hasNextPage && page < MOST_PAGES) return findLatestComment(place, page + 1, latest);
  return latest;
}

export async function onPostComments(written: NewComment): Promise<Sent> {
  const { slug, type, parentId, ...content } = written;
  const target =
    parentId === undefined
      ? { entity: entityOf(type), entity_id: slug }
      : { entity: 'Comment', entity_id: parentId };
  const keep = expectMarks();
  const { status, message, data } = await sendOnce({
    content: written,
    send: () => requestCall(apiEndpoints.COMMENTS, { slug, ...target, ...content }),
    findLatest: () => findLatestComment(written),
  });
  if (status) return { ok: true, comment: writtenComment(data, keep) };
  void checkPost(slug, message);
  return { ok: false, message: message.message };
}

export async function onEditComments(id: number, body: string): Promise<Sent> {
  const keep = expectMarks();
  const { status, message, data } = await requestCallPut(pathTo(apiEndpoints.COMMENTS, id), {
    body,
  });
  return status ? { ok: true, comment: writtenComment(data, keep) } : { ok: false, message };
}

interface CommentLike {
  slug: string;
  type: PostType;
  comment: Comment;
  isReply: boolean;
  action: 'like' | 'unlike';
}

/** Null when it is done, else what the backend says about the refusal, which may be nothing. */
export async function sendCommentLike({
  slug,
  type,
  comment: { id },
  isReply,
  action,
}: CommentLike): Promise<{ refusal?: string } | null> {
  const target = isReply
    ? { entity: 'Comment', entity_id: id }
    : { entity: entityOf(type), entity_id: slug };
  const path = pathTo(apiEndpoints.COMMENTS, id, action);
  const { status, message } = await requestCall(path, { slug, ...target });
  if (status) return null;
  void checkPost(slug, message);
  return { refusal: message.data?.message };
}
