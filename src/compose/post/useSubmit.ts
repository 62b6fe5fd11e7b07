import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { viewer } from '@/core/session/viewer';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';
import { useUnsaved } from '@/ui/frame/unsaved';

import type { DraftControls } from '../useDraft';
import { useUploadOf } from '../useMediaUploader';
import type { Stored, Written } from './publishPost';

interface Options {
  draft: DraftControls;
  /** Shown while the post itself is on its way. */
  message: string;
  send: (written: Written) => Promise<Stored>;
  /** Leaves the page, once it is in front: something else may lie over it when the reply comes. */
  leave: (stored: Extract<Stored, { isStored: true }>) => void;
}

/** Sends the files of a post, then the post. What can't be sent stays on the page as it was. */
export function useSubmit({ draft, message, send, leave }: Options) {
  const { piece, files, setFiles, isTouched, isOut, getBody } = draft;
  const isFocused = useIsFocused();
  const uploadFiles = useUploadOf(files, (change) => setFiles(change(files)), piece);
  const stays = useUnsaved(isTouched && !isOut, piece.drop);
  const [loadingStatus, setLoadingStatus] = useState('');
  const [stored, setStored] = useState<Extract<Stored, { isStored: true }> | null>(null);

  const leaveWith = useEffectEvent(leave);
  useEffect(() => {
    if (stored && isFocused) leaveWith(stored);
  }, [stored, isFocused]);

  async function submit(): Promise<void> {
    if (files.length > 0) setLoadingStatus('Uploading media');
    const media = await uploadFiles();
    if (!media) return setLoadingStatus('');

    setLoadingStatus(message);
    const body = await getBody();
    if (!(await stays())) return setLoadingStatus('');
    const result = await send({ body, media_data: media });
    // The page stays closed for a second post until it has gone.
    if (result.isStored) return setStored(result);
    setLoadingStatus('');
    // Whose session has run out is asked to sign in.
    if (viewer() && (await stays())) {
      showToastMessage({ type: AlertType.Error, message: result.message });
    }
  }

  return { submit, isLoading: loadingStatus !== '', loadingStatus };
}
