/*
 * Shows a profile's photo, or a dashed frame that invites to add one, and leads through choosing
 * and deleting. A press opens the choice of a source, openPicker fetches the file from there, and
 * the parent gets its path together with its content as a data URI. Deleting asks first. The photo
 * itself is kept by the parent: what is shown changes when address does.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { Dimensions, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { showDialog } from '@/platform/dialogs/dialogs';
import type { PickOptions } from '@/platform/mediaPicker/types';
import { useFormPresses } from '@/ui/buttons/formPresses';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButtonOutline } from '@/ui/buttons/PrimaryButtonOutline';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import type { MediaFile, MediaSource } from '@/ui/media/mediaFile';
import { MediaSelection } from '@/ui/media/MediaSelection';
import { openPicker } from '@/ui/media/openPicker';

import type { PickedPhoto } from './useSocialForm';

/**
 * Read once when the module loads, so the limits below don't follow a rotation. A window 390 wide
 * allows pictures up to 780 wide.
 */
const window = Dimensions.get('window');

/** The picture travels inside the request that saves the form. */
const PHOTO: PickOptions = {
  mediaType: 'photo',
  multiple: false,
  maxFiles: 1,
  compressImageMaxWidth: window.width * 2,
  compressImageMaxHeight: window.height * 2,
  includeBase64: true,
};

/** The system's own question closes first. */
const QUESTION_GONE_MS = 500;

interface Props {
  /** Where the photo lies, if there is one. */
  address: string | undefined;
  /**
   * Width and height alike, for the photo and for the empty frame.
   */
  side: number;
  /** For a single button in place of those that replace and delete the photo. */
  uploadLabel?: string;
  onPick: (photo: PickedPhoto) => void;
  /**
   * Called after the person has confirmed, not on the first press.
   */
  onDelete: () => Promise<void>;
}

/** The photo of a profile, with the ways to add, replace and delete it. */
export function PhotoField({ address, side, uploadLabel, onPick, onDelete }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  const { run } = useFormPresses();
  const frame = { width: side, height: side };

  // Looks at the first file alone. An empty list, or a file without a path or data, changes
  // nothing. The data is asked for by includeBase64 in PHOTO; without that option no pick would
  // get through.
  const take = ([file]: MediaFile[]) => {
    if (file?.path && file.data) {
      onPick({ path: file.path, content: `data:image/jpeg;base64,${file.data}` });
    }
  };

  // The sheet with the sources is closed before the picker opens, so that the two don't overlap.
  const choose = (sourceType: MediaSource) => {
    setIsChoosing(false);
    openPicker({
      sourceType,
      config: PHOTO,
      onMediaSelection: take,
      // The picker's title is dropped and its message becomes the title of the dialog.
      onError: (_title, message) =>
        setTimeout(() => showDialog({ title: message }), QUESTION_GONE_MS),
    });
  };

  // Cancel has no handler and leaves the photo alone. OK hands onDelete to run, from the hook for
  // the form's presses.
  const askToDelete = () =>
    showDialog({
      title: strings.lblMorsle,
      message: strings.msgDeleteProfileImage,
      buttons: [
        { text: strings.btnCancel, style: 'cancel' },
        { text: strings.btnOk, onPress: () => run(onDelete) },
      ],
    });

  // An empty address counts as no photo. With one, uploadLabel decides between a single button as
  // wide as the photo and the pair that replaces and deletes; the single button offers no
  // deletion.
  return (
    <View style={styles.field}>
      {address ? (
        <>
          <GumletScaledImage
            source={{ uri: address }}
            defaultSource={imageRegistry.imgProfileOnBording}
            accessibilityLabel="Your photo"
            style={[styles.photo, frame]}
          />
          <View style={styles.actions}>
            {uploadLabel ? (
              <PhotoButton label={uploadLabel} width={side} onPress={() => setIsChoosing(true)} />
            ) : (
              <>
                <PhotoButton label={strings.lblReplace} onPress={() => setIsChoosing(true)} />
                <PhotoButton label={strings.lblDelete} onPress={askToDelete} />
              </>
            )}
          </View>
        </>
      ) : (
        <Press onPress={() => setIsChoosing(true)} style={styles.add}>
          <View style={[styles.photo, styles.empty, frame]}>
            <Image
              source={imageRegistry.imgProfileOnBording}
              contentFit="contain"
              style={styles.person}
            />
          </View>
          <Text style={styles.addText}>{strings.lblAddPicture}</Text>
        </Press>
      )}
      <MediaSelection
        isVisible={isChoosing}
        dismissModel={() => setIsChoosing(false)}
        selectImageSelectionType={choose}
      />
    </View>
  );
}

/**
 * The order of the props matters: a width from the caller replaces the default of fontRatio(84),
 * while height and font size come after the spread and stay fixed.
 */
const PhotoButton = (props: { label: string; width?: number; onPress: () => void }) => (
  <PrimaryButtonOutline width={fontRatio(84)} {...props} height={ACTION} fontSize={fontRatio(12)} />
);

/**
 * Never lower than 36: a scaled value of 30 gives 36, one of 40 stays 40. It has to stand above
 * the styles, which read it as the module loads; PhotoButton reads it later, when it renders.
 */
const ACTION = Math.max(36, fontRatio(32));

const styles = StyleSheet.create({
  field: { alignItems: 'center' },
  photo: { borderRadius: fontRatio(8), overflow: 'hidden' },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colorPalette.eggPlant,
    backgroundColor: colorPalette.accent,
  },
  person: { width: '60%', height: '60%' },
  add: { alignItems: 'center' },
  // As high as the actions that take its place, so that the fields below don't jump.
  addText: { ...textStyles.link, lineHeight: ACTION, marginTop: fontRatio(8) },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    height: ACTION,
    marginTop: fontRatio(8),
  },
});
