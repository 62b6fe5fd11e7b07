import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { setPostSelectedMedia } from '@/core/store/feedSlice';
import type { FeedPost, PickedMedia } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { toEditorText } from '@/core/text/editorMarkup';
import { mentionsOf } from '@/core/text/mentions';

import { storedFiles } from '../postMedia';
import { NEW_POST, useDraft } from '../useDraft';
import { publishPost, savePost } from './publishPost';
import { useSubmit } from './useSubmit';

const pickedMedia = () => store.getState().feedReducer.postSelectedMedia;
const handOver = (files: readonly PickedMedia[]) =>
  void store.dispatch(setPostSelectedMedia([...files]));

/** A post while it is written, or one that is there while it is changed. */
export function useCreatePost(
  navigation: ScreenProps<'CreatePost'>['navigation'],
  edited?: FeedPost,
) {
  const [hasPicked] = useState(() => !edited && pickedMedia().length > 0);
  const draft = useDraft(
    edited
      ? {
          key: `post ${edited.slug}`,
          text: toEditorText(edited.body, mentionsOf(edited)),
          files: storedFiles(edited.media_data),
        }
      : // Photos that were picked on the way here are for another post than the one that waits.
        { key: NEW_POST, type: 'simple_post', isNew: hasPicked },
  );
  const { files, setFiles } = draft;

  // The picker and the composer hand the files to each other through the store.
  const isPicking = useRef(hasPicked);
  const takePicked = useEffectEvent(() => {
    if (!isPicking.current) return;
    isPicking.current = false;
    setFiles(pickedMedia());
    handOver([]);
  });
  useLayoutEffect(() => takePicked(), []);
  useEffect(() => navigation.addListener('focus', () => takePicked()), [navigation]);
  useEffect(() => () => handOver([]), []);

  const { submit, isLoading, loadingStatus } = useSubmit({
    draft,
    message: 'Creating Post',
    send: (written) =>
      edited ? savePost(draft, written, edited.slug) : publishPost(draft, written, 'CreatePost'),
    leave: ({ post = edited }) => {
      // The next page asks for a post whose reply can't be read.
      if (post) navigation.replace('PostSharedScreen', { slug: post.slug });
      else navigation.goBack();
    },
  });

  return {
    ...draft,
    addMedia() {
      isPicking.current = true;
      handOver(files);
      navigation.navigate('PostMediaScreen', { addMore: true });
    },
    removeMedia: (file: PickedMedia) => setFiles(files.filter((other) => other !== file)),
    submit,
    isLoading,
    loadingStatus,
  };
}
