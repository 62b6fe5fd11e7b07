/*
 * Shows the media of an answer as a row of cards and lets people add, open, resend or remove them.
 * It keeps no files itself: the list and each change to it go through `attachments`, so a card
 * redraws when an upload sets `url` or `hasFailed` there. Adding runs from the add card to the
 * choice of source, then to the picker, and from there to `add`. The only local state is whether
 * that choice is showing and which position is opened in the viewer.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, Dimensions, ScrollView, StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { AlertType } from '@/core/tables/enums';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { showToastMessage } from '@/core/util/toast';
import { showDialog } from '@/platform/dialogs/dialogs';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { AddMediaCard } from '@/ui/media/AddMediaCard';
import { FileCard } from '@/ui/media/FileCard';
import { MEDIA_SOURCE_TYPE, type MediaFile, type MediaSource } from '@/ui/media/mediaFile';
import { mediaListStyles } from '@/ui/media/mediaListStyles';
import { MediaSelection } from '@/ui/media/MediaSelection';
import { openPicker } from '@/ui/media/openPicker';

import { AttachmentViewer } from './AttachmentViewer';
import type { Attachment, Attachments } from './useAttachments';

/**
 * The picker is offered only what is left of this: with 3 files held, `maxFiles` is 2. At 5 the
 * add card is no longer drawn, so the picker isn't asked for zero files.
 */
const MOST_FILES = 5;

/** Photos are scaled down to twice what the screen shows. */
const { width, height } = Dimensions.get('window');
/**
 * The window is measured once, when the module loads. A window of 390 by 844 gives limits of 780
 * by 1688.
 */
const SIZES = { compressImageMaxWidth: 2 * width, compressImageMaxHeight: 2 * height };

/** The strip of photos and videos that an answer carries. */
export function FeedMediaAttachment({ attachments }: { attachments: Attachments }) {
  const { files, add, retry, remove } = attachments;
  const [isChoosing, setIsChoosing] = useState(false);
  // A position in `files`, with null for closed. The first file is position 0, so the check below
  // compares with null instead of testing for truth.
  const [opened, setOpened] = useState<number | null>(null);

  // The choice of source is closed before the picker is asked to open. What the camera returns
  // goes straight to `add`; any other source passes the size check first.
  const onMediaSelection = (sourceType: MediaSource) => {
    setIsChoosing(false);
    openPicker({
      sourceType,
      config: { maxFiles: MOST_FILES - files.length, ...SIZES },
      onMediaSelection: sourceType === MEDIA_SOURCE_TYPE.CAMERA ? add : addFromGallery,
      onError: (title, message) => showDialog({ title, message }),
    });
  };
  // One file that is too large turns down the whole pick: of three files with one over the limit,
  // none is added and the toast is shown.
  const addFromGallery = (picked: MediaFile[]) => {
    if (!picked.some(({ isExceedingSize }) => isExceedingSize)) return add(picked);
    showToastMessage({
      type: AlertType.Error,
      title: strings.lblLargeFile,
      message: strings.lblFileLimitExceed,
    });
  };

  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.strip}
      >
        {files.length < MOST_FILES && <AddMediaCard onPress={() => setIsChoosing(true)} />}
        {files.map((file, position) => (
          <View key={file.fileName} style={styles.file}>
            <FileCard type={file.type} uri={file.path} onPress={() => setOpened(position)} />
            <Cover file={file} onRetry={() => retry(file)} onRemove={() => remove(file)} />
          </View>
        ))}
      </ScrollView>
      <MediaSelection
        isVisible={isChoosing}
        dismissModel={() => setIsChoosing(false)}
        selectImageSelectionType={onMediaSelection}
      />
      {opened !== null && files.length > 0 && (
        <AttachmentViewer
          files={files}
          initialIndex={opened}
          onRemove={remove}
          onClose={() => setOpened(null)}
        />
      )}
    </>
  );
}

interface CoverProps {
  file: Attachment;
  onRetry: () => void;
  onRemove: () => void;
}

/** Tells how far a file is. Once it is no longer on its way it can be taken away. */
function Cover({ file: { url, hasFailed, type }, onRetry, onRemove }: CoverProps) {
  // Used in the spoken labels only. A file without a `type` is called a photo.
  const name = type === 'video' ? 'video' : 'photo';
  // A file is on its way while it has neither an address nor a failure. `retry` sets `hasFailed`
  // back to false, so a failed file without a `url` returns to this branch and loses its remove
  // button until the upload settles.
  if (!url && !hasFailed) {
    return (
      <View
        accessibilityRole="progressbar"
        accessibilityLabel={`Sending ${name}`}
        style={[mediaListStyles.cardOverlay, styles.sending]}
      >
        <ActivityIndicator size="small" color={colorPalette.eggPlant} />
      </View>
    );
  }
  // A failed file gets the resend overlay as well as the remove button; a file that arrived gets
  // the button alone.
  return (
    <>
      {hasFailed && (
        <Press
          accessibilityLabel={`Send ${name} again`}
          onPress={onRetry}
          style={mediaListStyles.cardOverlay}
        >
          <Image source={imageRegistry.iconError} style={mediaListStyles.alertIcon} />
        </Press>
      )}
      <IconButton
        label={`Remove ${name}`}
        icon={imageRegistry.imgRoundClose}
        size={percentOfWidth(6)}
        onPress={onRemove}
        style={mediaListStyles.closeIcon}
      />
    </>
  );
}

const styles = StyleSheet.create({
  strip: {
    paddingVertical: percentOfWidth(3),
    paddingHorizontal: percentOfWidth(5),
  },
  file: { marginRight: percentOfWidth(4) },
  // A press goes through to the card.
  sending: { pointerEvents: 'none', backgroundColor: colorPalette.whiteWithOpacity },
});
