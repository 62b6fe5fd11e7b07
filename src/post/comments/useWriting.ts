import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';

import type { AppNavigation } from '@/core/navigation/screens';
import { sessionNumber } from '@/core/session/sessionEnd';
import { viewer } from '@/core/session/viewer';
import type { PostType } from '@/core/store/socialTypes';
import { toStoredText } from '@/core/text/editorMarkup';
import { forgetError } from '@/core/util/toast';
import { countInteraction } from '@/feed/postActions';
import { holdPost, postOf } from '@/feed/postRecords';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { useWatched } from '@/platform/watched';

import type { Comment } from '../types';
import { onEditComments, onPostComments, type Sent } from './api';
import { composerOf, keepComposer, type Draft } from './composers';
import { showRefusal } from './showRefusal';

interface Options {
  slug: string;
  type: PostType;
  shouldFocus: boolean;
  /** The backend has it; without the comment when its reply can't be read. */
  onSent: (draft: Draft, comment: Comment | undefined) => void;
}

/** What is being written under a post, and its way to the backend. */
export function useWriting({ slug, type, shouldFocus, onSent }: Options) {
  const navigation = useNavigation<AppNavigation>();
  const [composer] = useState(() => composerOf(slug));
  const draft = useWatched(composer);
  const [focusRequests, setFocusRequests] = useState(shouldFocus ? 1 : 0);

  // The page goes on changing while a text is on its way.
  const tellPage = useRef(onSent);
  useLayoutEffect(() => {
    tellPage.current = onSent;
  }, [onSent]);

  async function deliver({ text, replyTo, editing }: Draft): Promise<Sent> {
    const session = sessionNumber();
    await composer.places.settled();
    if (session !== sessionNumber()) return { ok: false, message: '' };
    const body = toStoredText(text, {
      resolveId: composer.places.idOf,
      onlyRestaurants: true,
    });
    return editing
      ? onEditComments(editing.id, body)
      : onPostComments({ slug, type, parentId: replyTo?.id, body });
  }

  /** What fails comes back into the composer. */
  async function send(): Promise<void> {
    if (!viewer()) {
      keepComposer(slug, composer);
      navigation.navigate('Auth', { isFromFeed: true });
      return;
    }
    dismissKeyboard();
    const taken = composer.take();
    if (!taken) return;
    forgetError();
    const post = postOf(slug);
    if (post && !taken.replyTo) countInteraction(post);

    const session = sessionNumber();
    // A record that comes meanwhile may count the comment already.
    const release = holdPost(slug, ['total_comments']);
    const sent = await deliver(taken);
    release();
    if (sent.ok) {
      tellPage.current(taken, sent.comment);
      composer.settle();
      return;
    }
    composer.settle(taken);
    // A refused token ends the session, but leaves the person here.
    if (session === sessionNumber() || navigation.isFocused()) keepComposer(slug, composer);
    showRefusal(sent.message);
  }

  return {
    draft,
    composer,
    send,
    /** Each one more puts the cursor into the composer. */
    focusRequests,
    focus: () => setFocusRequests((requests) => requests + 1),
  };
}

export type Writing = ReturnType<typeof useWriting>;
