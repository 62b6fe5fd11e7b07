import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { dismissKeyboard } from '@/platform/keyboard/keyboard';

import type { MediaItem } from '../useMediaUploader';
import type { Stored } from './publishPost';

interface Options {
  hasMedia: boolean;
  uploadFiles: () => Promise<MediaItem[] | null>;
  /** Shown while the post itself is on its way. */
  message: string;
  send: (media: MediaItem[]) => Promise<Stored>;
  /** Leaves the page, once it is in front: something else may lie over it when the reply comes. */
  leave: (stored: Extract<Stored, { isStored: true }>) => void;
}

/** Sends the files of a post, then the post. What can't be sent stays on the page as it was. */
export function useSubmit({ hasMedia, uploadFiles, message, send, leave }: Options) {
  const isFocused = useIsFocused();
  const [loadingStatus, setLoadingStatus] = useState('');
  const [stored, setStored] = useState<Extract<Stored, { isStored: true }> | null>(null);

  const leaveWith = useEffectEvent(leave);
  useEffect(() => {
    if (stored && isFocused) leaveWith(stored);
  }, [stored, isFocused]);

  async function submit(): Promise<void> {
    dismissKeyboard();
    if (hasMedia) setLoadingStatus('Uploading media');
    const media = await uploadFiles();
    if (!media) return setLoadingStatus('');

    setLoadingStatus(message);
    const result = await send(media);
    // The page stays closed for a second post until it has gone.
    if (result.isStored) setStored(result);
    else setLoadingStatus('');
  }

  return { submit, isLoading: loadingStatus !== '', loadingStatus };
}
