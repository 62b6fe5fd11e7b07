/*
 * Gathers the photos and videos of a post from ticked recent pictures, the system's gallery, the
 * camera and the clipboard. Ticks stay in local state until the button is pressed, while the other
 * ways hand over a finished list. They all end in `navigateToPost`, which writes the list to the
 * store before it moves to the composer, so that the composer finds it there. What the post holds
 * already comes from that same store and counts towards the limit.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { mayTakePart } from '@/auth/socialGate';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { setPostSelectedMedia } from '@/core/store/feedSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import { showDialog } from '@/platform/dialogs/dialogs';
import { discardFile } from '@/platform/files/files';
import { onPaste } from '@/platform/mediaPicker/paste';
import { openSystemSettings } from '@/platform/systemSettings';
import { MEDIA_SOURCE_TYPE, type MediaFile } from '@/ui/media/mediaFile';
import { openPicker } from '@/ui/media/openPicker';
import { useMediaSelector } from '@/ui/media/useMediaSelector';

import { MAX_POST_MEDIA } from '../postMedia';
import { useRecentPics } from './useRecentPics';

/** A sheet or the system's camera is still sliding out. */
const SLIDE_OUT_MS = 500;

/**
 * Two files are the same when their paths are, even if they are different objects.
 */
const isAmong = (files: readonly MediaFile[], { path }: MediaFile) =>
  files.some((file) => file.path === path);

function sayTooLarge(): void {
  showToastMessage({
    type: AlertType.Error,
    title: strings.lblLargeFile,
    message: strings.lblFileLimitExceed,
  });
}

function sayCameraIsRefused(): void {
  showDialog({
    title: strings.msgCameraAllowPermission,
    buttons: [
      { text: strings.btnCancel, style: 'cancel' },
      { text: strings.lblIosOpenSettings, onPress: () => void openSystemSettings() },
    ],
  });
}

const skipMediaEvent = () =>
  void combinedEvents('skip_media_selection', { Page_source: 'Post media selection screen' });

/** Chooses the photos and videos of a post, which the composer finds in the store. */
export function usePostMedia({ navigation, route }: ScreenProps<'PostMediaScreen'>) {
  const { addMore = false } = route.params ?? {};
  const dispatch = useAppDispatch();
  /** What the post has already. */
  const held = useAppSelector(({ feedReducer }) => feedReducer.postSelectedMedia);
  const { hideModal, ...recent } = useRecentPics();
  /** The ticked ones, the latest in front. */
  const [arrMediaFiles, setArrMediaFiles] = useState<readonly MediaFile[]>([]);
  const [isReading, setIsReading] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);

  /**
   * Presses and picked files count a moment later: by then the person may have gone on. Guests may
   * look around here, and sign in before they choose something or write.
   */
  const mayGoOn = () => navigation.isFocused() && (addMore || mayTakePart(navigation, 'page'));

  // Without `files` the store keeps what it holds. A new composer replaces this page, so going
  // back from it doesn't lead here again.
  const navigateToPost = (files?: MediaFile[]) => {
    if (!mayGoOn()) return;
    if (files) dispatch(setPostSelectedMedia(files));
    // The composer that asked for more comes back as it was left.
    if (addMore) navigation.goBack();
    else navigation.replace('CreatePost');
  };

  // `loading` stays on during the wait. `navigateToPost` checks the focus only after it, so
  // somebody who goes elsewhere within the 500 ms is not pulled along, and the files are not
  // stored.
  const leaveSoon = (files?: MediaFile[]) => {
    setIsLeaving(true);
    setTimeout(() => {
      setIsLeaving(false);
      navigateToPost(files);
    }, SLIDE_OUT_MS);
  };

  const redirectToCreatePost = () => {
    skipMediaEvent();
    hideModal();
    leaveSoon();
  };

  /** A photo that the post has already counts once. */
  const selection = [...arrMediaFiles, ...held.filter((file) => !isAmong(arrMediaFiles, file))];

  // Ticked photos go in front of those the post had. With nothing ticked this counts as skipping,
  // and the post keeps what it has.
  const onMediaBtnPress = () => {
    if (arrMediaFiles.length > 0) return navigateToPost(selection);
    skipMediaEvent();
    navigateToPost();
  };

  const { openSelectionPicker, addPasted } = useMediaSelector({
    mediaFiles: held,
    maxMediaCount: MAX_POST_MEDIA,
    onReading: setIsReading,
    // One file that is too large refuses the whole list. The result tells the selector whether the
    // list was taken.
    updateFiles(files) {
      const isTaken = !files.some(({ isExceedingSize }) => isExceedingSize);
      if (isTaken) navigateToPost(files);
      else {
        // Only the newcomers are deleted, since the post still points to the files it held.
        // `includes` compares objects, not paths, so held files have to come back as the very
        // objects that were handed in.
        files
          .filter((file) => !held.includes(file))
          .forEach(({ path }) => path && discardFile(path));
        sayTooLarge();
      }
      return isTaken;
    },
  });

  const onGalleryClick = () => {
    if (mayGoOn()) openSelectionPicker(MEDIA_SOURCE_TYPE.GALLERY);
  };

  const openCamera = () => {
    if (!mayGoOn()) return;
    openPicker({
      sourceType: MEDIA_SOURCE_TYPE.CAMERA,
      onReading: setIsReading,
      // The new picture goes first. If the post is full already, the last of the held ones drops
      // out.
      onMediaSelection: ([capture]) => leaveSoon([capture!, ...held].slice(0, MAX_POST_MEDIA)),
      onCameraRefused: () => setTimeout(sayCameraIsRefused, SLIDE_OUT_MS),
      onError: (title, message) => showDialog({ title, message }),
    });
  };

  // Unticking works even when the post is full. Ticking counts held and ticked together: with a
  // limit of five, three held and two ticked, another press does nothing.
  const onMediaSelect = (photo: MediaFile) => {
    if (isAmong(arrMediaFiles, photo)) {
      setArrMediaFiles(arrMediaFiles.filter(({ path }) => path !== photo.path));
    } else if (selection.length < MAX_POST_MEDIA) {
      if (photo.isExceedingSize) sayTooLarge();
      else setArrMediaFiles([photo, ...arrMediaFiles]);
    }
  };

  // Leaving before a composer exists empties the choice. With `addMore` the post underneath still
  // needs it.
  const handleBack = () => {
    if (!addMore) dispatch(setPostSelectedMedia([]));
    navigation.goBack();
  };

  // The listener is set up once, on mount. The effect event lets it see the present `held` and
  // focus instead of those of the first render.
  const paste = useEffectEvent((pasted: Parameters<typeof addPasted>[0]) => {
    if (mayGoOn()) addPasted(pasted);
  });
  useEffect(() => onPaste((pasted) => paste(pasted)), []);

  // `freePlaces` is counted from what the post holds, so it doesn't shrink while photos are
  // ticked.
  return {
    ...recent,
    isTicked: (photo: MediaFile) => isAmong(arrMediaFiles, photo),
    hasTicked: arrMediaFiles.length > 0,
    freePlaces: MAX_POST_MEDIA - held.length,
    loading: isReading || isLeaving,
    onMediaSelect,
    onMediaBtnPress,
    onGalleryClick,
    openCamera,
    redirectToCreatePost,
    handleBack,
  };
}
