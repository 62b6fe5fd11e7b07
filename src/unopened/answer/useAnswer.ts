/*
 * Holds the answer being written to one question and sends it. Text and files live together in one
 * `piece`, kept under the slug, and both `setText` and the attachments write to it through
 * `change`. `post` checks for a signed-in user, then `deliver` waits for the uploads, for any
 * question about leaving and for the server, in that order. The page goes back only after a
 * successful send.
 */
import { useEffect } from 'react';

import { isSignedIn } from '@/auth/socialGate';
import { createPlaces, type TextWithPlaces } from '@/compose/mentions/places';
import type { ScreenProps } from '@/core/navigation/screens';
import { usePiece } from '@/core/outbox/usePiece';
import { triggerCommentCreatedEvent } from '@/feed/events/triggerCommentCreatedEvent';
import { fetchPost } from '@/feed/fetchPost';
import { changePost } from '@/feed/postRecords';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { fetchOwnComments, sendComment } from '@/post/comments/api';
import { showRefusal } from '@/post/comments/showRefusal';
import type { Comment } from '@/post/types';
import { backUnasked, useUnsaved } from '@/ui/frame/unsaved';

import { useAttachments, type Attachment } from './useAttachments';

interface Answer extends TextWithPlaces {
  files: readonly Attachment[];
}

/**
 * Only text counts here: spaces alone are blank, whatever files are held.
 */
const isBlank = ({ text }: Answer) => text.trim() === '';
/**
 * Outer spaces make no difference, and files are compared by number: "Good " and "Good" with two
 * files each are the same.
 */
const isSame = (one: Answer, other: Answer): boolean =>
  one.text.trim() === other.text.trim() && one.files.length === other.files.length;

/** An answer that is written on a page of its own. Whatever fails leaves it as it is. */
export function useAnswer(slug: string, navigation: ScreenProps<'CommentBank'>['navigation']) {
  const { piece, content, state, isTouched } = usePiece<Answer, Comment>(
    `answer to ${slug}`,
    () => ({ text: '', places: createPlaces(), files: [] }),
    { isSame, isBlank },
  );
  const { text, places, files } = content;
  // Reads the piece as it is now, not the `content` of a render. An upload may finish many
  // keystrokes after it began, and writing back the older content would undo that typing.
  const change = (update: (answer: Answer) => Partial<Answer>) => {
    const { content: now } = piece.current();
    piece.write({ ...now, ...update(now) });
  };
  const attachments = useAttachments({
    files,
    setFiles: (update) => change((answer) => ({ files: update(answer.files) })),
    piece,
  });
  const stays = useUnsaved(isTouched && state !== 'sending', piece.drop);

  useEffect(() => {
    // Runs on each change of content, but prepares nothing until there is text.
    if (!isBlank(content)) piece.prepare(fetchOwnComments);
  }, [piece, content]);

  async function deliver(): Promise<boolean> {
    // Null means that a file couldn't be sent, and then the answer isn't sent either.
    const media_data = await attachments.stored();
    // Nothing goes out while somebody is asked whether they leave.
    if (!media_data || !(await stays())) return false;
    const target = { slug, entity: 'Question', entity_id: slug } as const;
    const sent = await sendComment(
      piece,
      { target, text, places, withLinks: false, media_data },
      'Your answer could not be sent. It is still there when you answer the question again.',
    );
    if (!sent.ok) {
      showRefusal(sent.message);
      return false;
    }
    // Raises the count held on the device at once; the fetch below isn't awaited, so it can't
    // delay going back.
    changePost(slug, ({ total_comments: total }) => ({ total_comments: total + 1 }));
    if (sent.comment) triggerCommentCreatedEvent(sent.comment);
    void fetchPost(slug);
    return true;
  }

  return {
    text,
    setText: (edited: string) => change(() => ({ text: edited })),
    attachments,
    async post(): Promise<void> {
      dismissKeyboard();
      if (!isSignedIn(navigation)) return;
      const isSent = await deliver();
      // Sending takes time, and the user may have moved to another screen meanwhile. Without the
      // focus check, going back would act on a page they no longer see.
      if (isSent && navigation.isFocused()) navigation.dispatch(backUnasked);
    },
  };
}
