import { useEffect, useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { setPostSelectedMedia } from '@/core/store/feedSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { PickedMedia } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { toEditorText } from '@/core/text/editorMarkup';
import { mentionsOf } from '@/core/text/mentions';
import { postOf } from '@/feed/postRecords';

import { useNewMerchantRegister } from '../mentions/useNewMerchantRegister';
import { MAX_POST_MEDIA, storedFiles } from '../postMedia';
import { useUploadOf } from '../useMediaUploader';
import { publishPost, savePost } from './publishPost';
import { useSubmit } from './useSubmit';

const namesOf = (files: readonly PickedMedia[]) => files.map(({ fileName }) => fileName).join();
const selectedMedia = () => store.getState().feedReducer.postSelectedMedia;

/** A post while it is written or changed. Its photos and videos lie in the store, for the picker. */
export function useCreatePost({ navigation, route }: ScreenProps<'CreatePost'>) {
  const dispatch = useAppDispatch();
  const editedSlug = route.params?.slug;
  const [edited] = useState(() => (editedSlug ? postOf(editedSlug) : undefined));
  const [begunWith] = useState(() => ({
    text: edited ? toEditorText(edited.body, mentionsOf(edited)) : '',
    files: storedFiles(edited?.media_data),
  }));
  const page = editedSlug ?? 'post';
  const text = useNewMerchantRegister(begunWith.text, page);
  const { content, files: unsentFiles } = text;
  const mediaFiles = useAppSelector(({ feedReducer }) => feedReducer.postSelectedMedia);
  const setMediaFiles = (files: PickedMedia[]) => dispatch(setPostSelectedMedia(files));
  const uploadFiles = useUploadOf(mediaFiles, (change) => setMediaFiles(change(selectedMedia())));

  useEffect(() => {
    const files = unsentFiles ?? begunWith.files;
    // What was picked on the way here comes after them.
    const picked = edited ? [] : selectedMedia();
    dispatch(setPostSelectedMedia([...files, ...picked].slice(0, MAX_POST_MEDIA)));
    return () => {
      dispatch(setPostSelectedMedia([]));
    };
  }, [dispatch, edited, begunWith, unsentFiles]);

  const { submit, isLoading, loadingStatus } = useSubmit({
    page,
    text,
    isUnsaved:
      content.trim() !== begunWith.text.trim() || namesOf(mediaFiles) !== namesOf(begunWith.files),
    hasMedia: mediaFiles.length > 0,
    uploadFiles,
    message: 'Creating Post',
    send: (written) =>
      editedSlug ? savePost(editedSlug, written) : publishPost(written, 'CreatePost'),
    leave: ({ post }) => {
      // The next page asks for a post whose reply can't be read.
      const slug = post?.slug ?? editedSlug;
      if (slug) navigation.replace('PostSharedScreen', { slug });
      else navigation.goBack();
    },
  });

  return {
    content,
    setContent: text.setContent,
    registerNewMerchant: text.registerNewMerchant,
    mediaFiles,
    onDeleteMedia: (file: PickedMedia) =>
      setMediaFiles(selectedMedia().filter((other) => other !== file)),
    submit,
    isLoading,
    loadingStatus,
  };
}
