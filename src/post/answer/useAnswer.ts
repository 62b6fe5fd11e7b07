/*
 * Holds the text and files of an answer and posts them. `post` sends visitors to sign in; for
 * others `deliver` stores the files, sends the comment and brings the feed's record up to date,
 * and only a success leaves the page. The draft counts as unsaved until the request goes out, and
 * again if it is refused.
 */
import { useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { viewer } from '@/core/session/viewer';
import { toStoredText } from '@/core/text/editorMarkup';
import { triggerCommentCreatedEvent } from '@/feed/events/triggerCommentCreatedEvent';
import { fetchPost } from '@/feed/fetchPost';
import { changePost } from '@/feed/postRecords';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { backUnasked, useUnsaved } from '@/ui/frame/unsaved';

import { useAttachments } from './useAttachments';
import { onPostComments } from '../comments/api';
import { showRefusal } from '../comments/showRefusal';

/** An answer that is written on a page of its own. Whatever fails leaves it as it is. */
export function useAnswer(slug: string, navigation: ScreenProps<'CommentBank'>['navigation']) {
  const [text, setText] = useState('');
  const [isPosting, setIsPosting] = useState(false);
  /** It gets to the neighbourhood whether or not the writer stays. */
  const [isOut, setIsOut] = useState(false);
  const attachments = useAttachments();
  useUnsaved(!isOut && (text.trim() !== '' || attachments.files.length > 0));

  async function deliver(): Promise<boolean> {
    const media_data = await attachments.stored();
    // Nothing is sent without its files; the text stays for another try.
    if (!media_data) return false;
    const body = toStoredText(text, { onlyRestaurants: true, withLinks: false });
    setIsOut(true);
    const sent = await onPostComments({ slug, type: 'question', body, media_data });
    if (!sent.ok) {
      setIsOut(false);
      showRefusal(sent.message);
      return false;
    }
    // Raises the count at once, without waiting for the fetch below.
    changePost(slug, ({ total_comments: total }) => ({ total_comments: total + 1 }));
    if (sent.comment) triggerCommentCreatedEvent(sent.comment);
    void fetchPost(slug);
    return true;
  }

  return {
    text,
    setText,
    attachments,
    isPosting,
    async post(): Promise<void> {
      dismissKeyboard();
      if (!viewer()) {
        navigation.navigate('Auth', { isFromFeed: true });
        return;
      }
      setIsPosting(true);
      const isSent = await deliver();
      setIsPosting(false);
      // The writer may have moved to another page during the sending, and going back would then
      // close that one.
      if (isSent && navigation.isFocused()) navigation.dispatch(backUnasked);
    },
  };
}
