import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { mayTakePart } from '@/auth/socialGate';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { usePagedList } from '@/core/paging/usePagedList';
import type { Author, PostType } from '@/core/store/socialTypes';
import { editorPieces } from '@/core/text/editorMarkup';
import type { PressedName } from '@/core/text/mentions';
import { triggerCommentCreatedEvent } from '@/feed/events/triggerCommentCreatedEvent';
import { fetchPost } from '@/feed/fetchPost';
import { countInteraction } from '@/feed/postActions';
import { changePost, postOf } from '@/feed/postRecords';
import { useWhenStale } from '@/ui/frame/useWhenStale';

import type { Comment } from '../types';
import { fetchComments } from './api';
import { reportCommentLiked } from './commentEvents';
import { toggleCommentLike } from './commentLikes';
import { commentNews } from './commentNews';
import type { Draft } from './composer';
import { openCommentAuthor, openNamedRestaurant } from './openFromComment';
import { createReplies, withText } from './replies';
import { useWriting } from './useWriting';

/** A comment as the list of a page holds it. */
export type ListedComment = Comment & {
  showsReplies?: boolean;
  /** Nobody else can see it yet. */
  isUnderWay?: boolean;
};

/** What has become of a top-level comment. */
type CommentNews = 'created' | 'edited' | 'deleted' | 'liked';

interface Options {
  slug: string;
  type: PostType;
  /** Opened to write: the cursor stands in the composer. */
  shouldFocus?: boolean;
  /** The backend has it. Counts and the list itself have followed already. */
  onNews?: (news: CommentNews, comment: Comment) => void;
}

const keyOf = ({ id }: Comment) => id;

/** Neither a reply nor a change: it gets a place of its own. */
const isNew = ({ replyTo, editing }: Draft) => !replyTo && !editing;

/** Of what went out last, until it has arrived. */
const LATEST = -1;

/** What is on its way, as it will stand in the list. */
const asListed = ({ text }: Draft, index: number, { length }: readonly Draft[]): ListedComment => ({
  id: index - length,
  body: editorPieces(text)
    .map(({ shown, mention }) => (mention ? `*${mention.name}*` : shown))
    .join(''),
  created_date: 'Sending…',
  commented_by_user: 1,
  liked_by_user: 0,
  total_likes: 0,
  total_replies: 0,
  isUnderWay: true,
});

/**
 * The comments under a post, question or list, and the text that is being written there:
 *
 *     const thread = useCommentsFromFeed({ slug, type: 'simple_post' });
 *     const onEndReached = useEndReached(thread.comments);
 *     const list = useRef<LongListControls>(null);
 *     useShowWritten(thread, list);
 *
 *     <LongList
 *       ref={list}
 *       data={thread.comments.items}
 *       keyExtractor={({ id }) => String(id)}
 *       renderItem={({ item, index }) => (
 *         <FeedComment comment={item} index={index} actions={thread.actions} />
 *       )}
 *       onEndReached={onEndReached}
 *     />
 *     <AddComment writing={thread.writing} placeholder={strings.lblAddComment} />
 *     <DeleteCommentModel {...thread.deletion} />
 *
 * `thread.writing.focus()` is for the page's own "Comment" button. Give a page that can change to
 * another post its slug as `key`.
 */
export function useCommentsFromFeed({ slug, type, shouldFocus = false, onNews }: Options) {
  const navigation = useNavigation<AppNavigation>();
  const list = usePagedList<Comment>({
    query: slug,
    load: (page, signal) => fetchComments(type, slug, page, signal),
    keyOf,
  });
  const [replies] = useState(() => createReplies(slug));
  /** Comments that show their replies, also when the list is fetched anew. */
  const [opened, setOpened] = useState<readonly number[]>([]);
  const writing = useWriting({
    slug,
    type,
    shouldFocus,
    onSending: (draft) => isNew(draft) && setWritten({ id: LATEST }),
    onSent: take,
  });
  // Taken apart, so that the rows' actions stay the same while somebody types or a page arrives.
  const { change, refresh, renew } = list;
  const { composer, focus, underWay } = writing;
  const [written, setWritten] = useState<{ id: number }>();
  const [toDelete, setToDelete] = useState<{ comment: Comment; parent?: Comment } | null>(null);

  function lookAgain(): void {
    void fetchPost(slug);
    void renew();
  }
  // Others have written since, and "just now" is long ago.
  useWhenStale(lookAgain);

  const changeComment = ({ id }: Comment, update: (comment: Comment) => Comment) =>
    change((items) => items.map((item) => (item.id === id ? update(item) : item)));

  /** Replies count under their comment, comments under their post. */
  function count(difference: 1 | -1, parent?: Comment | null): void {
    const sum = (before: number) => Math.max(0, before + difference);
    if (parent) {
      changeComment(parent, (item) => ({ ...item, total_replies: sum(item.total_replies) }));
    } else {
      changePost(slug, ({ total_comments: total }) => ({ total_comments: sum(total) }));
    }
  }

  function take({ replyTo, editing }: Draft, comment: Comment | undefined): void {
    if (!editing) count(1, replyTo);
    else if (comment) {
      const { body, mentions_data } = comment;
      commentNews.send({ id: editing.id, changes: { body, mentions_data } });
    }
    if (replyTo) {
      void replies.show(replyTo, comment && { ...comment, commented_by_user: 1 });
      setOpened((ids) => (ids.includes(replyTo.id) ? ids : [...ids, replyTo.id]));
      setWritten({ id: replyTo.id });
      return;
    }
    // Stored, but the reply can't be read.
    if (!comment) return void refresh();
    if (editing) {
      changeComment(editing, (item) => withText(item, comment));
    } else {
      const created: Comment = { ...comment, commented_by_user: 1, liked_by_user: 0 };
      change((items) => [...items.filter(({ id }) => id !== comment.id), created]);
      setWritten({ id: comment.id });
    }
    triggerCommentCreatedEvent(comment);
    onNews?.(editing ? 'edited' : 'created', comment);
  }

  function like(comment: Comment, parent?: Comment): void {
    if (!mayTakePart(navigation)) return;
    const post = postOf(slug);
    if (post?.post_type === 'question' && !parent) countInteraction(post);
    void toggleCommentLike(comment, { slug, type, isReply: !!parent }).then((done) => {
      if (done !== 'like' || parent) return;
      reportCommentLiked(type, comment);
      onNews?.('liked', comment);
    });
  }

  function forget(comment: Comment, parent?: Comment): void {
    count(-1, parent);
    composer.forget(comment);
    commentNews.send({ id: comment.id, changes: null });
    if (parent) return void replies.remove(parent, comment);
    change((items) => items.filter(({ id }) => id !== comment.id));
    if (type === 'question') {
      void combinedEvents('comment_deleted', {
        Parent_post_ID: postOf(slug)?.id,
        Parent_post_type: 'Question',
        Comment_ID: comment.id,
      });
    }
    onNews?.('deleted', comment);
  }

  const items = [
    ...list.items.map((item): ListedComment =>
      opened.includes(item.id) ? { ...item, showsReplies: true } : item,
    ),
    ...underWay.filter(isNew).map(asListed),
  ];

  return {
    comments: { ...list, items },
    writing,
    /** The comment that was written last, or that has got the last reply. */
    written,
    /** What the rows leave to the page. */
    actions: {
      like,
      repliesTo: replies.of,
      reply(comment: Comment) {
        composer.reply(comment);
        focus();
      },
      edit(comment: Comment, parent?: Comment) {
        composer.edit(comment, parent ?? null);
        focus();
      },
      remove: (comment: Comment, parent?: Comment) => setToDelete({ comment, parent }),
      toggleReplies(comment: ListedComment) {
        const { id, showsReplies } = comment;
        if (!showsReplies) void replies.load(comment);
        setOpened((ids) => (showsReplies ? ids.filter((one) => one !== id) : [...ids, id]));
      },
      openAuthor: (author: Author) => openCommentAuthor(navigation, author),
      pressName: (name: PressedName, index: number, comment: Comment, parent?: Comment) =>
        openNamedRestaurant(navigation, {
          name,
          index,
          comment,
          parent,
          type,
          postId: postOf(slug)?.id,
        }),
    },
    deletion: {
      isShowModal: toDelete !== null,
      commentData: toDelete?.comment,
      onRequestClose: () => setToDelete(null),
      onDeleteComment: () => toDelete && forget(toDelete.comment, toDelete.parent),
      onFailure() {
        lookAgain();
        if (toDelete?.parent) void replies.load(toDelete.parent);
      },
    },
  };
}

export type CommentActions = ReturnType<typeof useCommentsFromFeed>['actions'];
