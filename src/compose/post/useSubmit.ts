import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { viewer } from '@/core/session/viewer';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { useUnsaved } from '@/ui/frame/unsaved';
import { useIsHere } from '@/ui/frame/useIsHere';

import type { useNewMerchantRegister } from '../mentions/useNewMerchantRegister';
import { expectUnsent } from '../unsent';
import type { MediaItem } from '../useMediaUploader';
import type { Stored, Written } from './publishPost';

interface Options {
  /** Where the post is found again, should it fail once its writer has left. */
  page: string;
  text: ReturnType<typeof useNewMerchantRegister>;
  /** Something was written or picked that isn't stored yet. */
  isUnsaved: boolean;
  hasMedia: boolean;
  uploadFiles: () => Promise<MediaItem[] | null>;
  /** Shown while the post itself is on its way. */
  message: string;
  send: (written: Written) => Promise<Stored>;
  /** Leaves the page, once it is in front: something else may lie over it when the reply comes. */
  leave: (stored: Extract<Stored, { isStored: true }>) => void;
}

/** Stored by now, so that it needn't be sent again. */
const fileOf = ({ media_name: fileName, media_type: type, media_url: url }: MediaItem) => ({
  fileName,
  type,
  url,
});

/**
 * Sends the files of a post, then the post. What can't be sent stays on the page as it was; what
 * hasn't been sent when the page goes, never is.
 */
export function useSubmit({
  page,
  text,
  isUnsaved,
  hasMedia,
  uploadFiles,
  message,
  send,
  leave,
}: Options) {
  const isFocused = useIsFocused();
  const isHere = useIsHere();
  const [loadingStatus, setLoadingStatus] = useState('');
  const [isOut, setIsOut] = useState(false);
  const [stored, setStored] = useState<Extract<Stored, { isStored: true }> | null>(null);

  // What is on its way gets there whether or not the writer stays.
  useUnsaved(isUnsaved && !isOut);

  const leaveWith = useEffectEvent(leave);
  useEffect(() => {
    if (stored && isFocused) leaveWith(stored);
  }, [stored, isFocused]);

  async function submit(): Promise<void> {
    if (hasMedia) setLoadingStatus('Uploading media');
    const media = await uploadFiles();
    if (!media) return setLoadingStatus('');

    setLoadingStatus(message);
    const body = await text.getBody();
    if (!isHere()) return;
    setIsOut(true);
    const keep = expectUnsent(page);
    const result = await send({ body, media_data: media });
    // The page stays closed for a second post until it has gone.
    if (result.isStored) return setStored(result);
    setIsOut(false);
    setLoadingStatus('');
    if (!isHere()) keep({ ...text, files: media.map(fileOf) });
    // Whose session has run out is asked to sign in.
    else if (viewer()) showToastMessage({ type: AlertType.Error, message: result.message });
  }

  return { submit, isLoading: loadingStatus !== '', loadingStatus };
}
