import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { isSignedIn } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import type { PostType } from '@/core/store/socialTypes';
import { forgetError } from '@/core/util/toast';
import { fetchPost } from '@/feed/fetchPost';
import { countInteraction } from '@/feed/postActions';
import { holdPost, postOf } from '@/feed/postRecords';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { useWatched } from '@/platform/watched';

import type { Comment } from '../types';
import { entityOf, fetchOwnComments, sendComment, sendEdit, type Sent } from './api';
import { createComposer, type CommentPiece, type Draft } from './composer';
import { showRefusal } from './showRefusal';

interface Options {
  slug: string;
  type: PostType;
  shouldFocus: boolean;
  /** It goes out, and has left the field. */
  onSending: (draft: Draft) => void;
  /** The backend has it; without the comment when its reply can't be read. */
  onSent: (draft: Draft, comment: Comment | undefined) => void;
}

const UNSENT = 'could not be sent. It is still there when you open the page again.';

/** What is being written under a post, and its way to the backend. */
export function useWriting({ slug, type, shouldFocus, ...tell }: Options) {
  const navigation = useNavigation<AppNavigation>();
  const [composer] = useState(() => createComposer(slug));
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? composer.open() : undefined), [composer, isFocused]);
  const { draft, underWay, other } = useWatched(composer);
  const [focusRequests, setFocusRequests] = useState(shouldFocus ? 1 : 0);
  // The page goes on changing while a text is on its way.
  const page = useRef(tell);
  useLayoutEffect(() => {
    page.current = tell;
  });

  const isNew = draft.text.trim() !== '' && !draft.editing;
  useEffect(() => {
    if (isNew) composer.prepare(fetchOwnComments);
  }, [composer, isNew, draft]);

  async function deliver(
    piece: CommentPiece,
    { editing, replyTo, ...written }: Draft,
  ): Promise<Sent> {
    if (editing) return sendEdit(piece, editing, written, `Your change ${UNSENT}`);
    const entity = replyTo ? 'Comment' : entityOf(type);
    const target = { slug, entity, entity_id: replyTo?.id ?? slug };
    return sendComment(piece, { ...written, target }, `Your comment ${UNSENT}`);
  }

  /** What fails comes back into the composer. */
  async function send(): Promise<void> {
    if (!isSignedIn(navigation)) return;
    dismissKeyboard();
    const piece = composer.handOver();
    if (!piece) return;
    forgetError();
    const { content: taken } = piece.current();
    page.current.onSending(taken);
    const post = postOf(slug);
    if (post && !taken.replyTo) countInteraction(post);

    // A record that comes meanwhile may count the comment already.
    const release = holdPost(slug, ['total_comments']);
    const sent = await deliver(piece, taken);
    release();
    if (sent.ok) page.current.onSent(taken, sent.comment);
    // Else they have been told where it waits.
    else if (composer.isOpen()) showRefusal(sent.message);
    composer.settle(piece);
    // The post's count may have known of it.
    if (sent.ok && sent.wasThere) void fetchPost(slug);
  }

  return {
    draft,
    composer,
    /** What is on its way, the oldest first. */
    underWay,
    /** Another text that was written here and waits to be sent. */
    other,
    send,
    /** Each one more puts the cursor into the composer. */
    focusRequests,
    focus: () => setFocusRequests((requests) => requests + 1),
  };
}

export type Writing = ReturnType<typeof useWriting>;
