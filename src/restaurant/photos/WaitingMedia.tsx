/*
 * Renders a card for files that haven't been added, with a sentence from say, a way to retry and a
 * way to give up. It keeps no state: both presses go to the parent, which decides whether the card
 * stays.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import type { MediaFile } from '@/ui/media/mediaFile';

interface Props {
  /**
   * Expected to hold at least one file. The picture comes from the last one and is left out if
   * that is a video, even when photos come before it.
   */
  files: readonly MediaFile[];
  onRetry: () => void;
  onGiveUp: () => void;
}

/**
 * Three files give “3 files haven’t been added yet.” A single file is named by its type, and one
 * without a type counts as a photo.
 */
function say(files: readonly MediaFile[]): string {
  const [file] = files;
  if (files.length > 1) return `${files.length} files haven’t been added yet.`;
  return `This ${file?.type === 'video' ? 'video' : 'photo'} hasn’t been added yet.`;
}

/** What somebody wanted to add to a restaurant's page, and couldn't. */
export const WaitingMedia = ({ files, onRetry, onGiveUp }: Props) => (
  <View style={styles.card}>
    {files.at(-1)?.type !== 'video' && (
      <GumletScaledImage source={{ uri: files.at(-1)?.path }} style={styles.picture} />
    )}
    <View style={styles.texts}>
      <Text style={textStyles.body}>{say(files)}</Text>
      <Press hitSlop={10} onPress={onRetry} style={styles.again}>
        <Text style={textStyles.link}>Try again</Text>
      </Press>
    </View>
    <IconButton
      label="Remove"
      icon={imageRegistry.imgRoundClose}
      size={fontRatio(22)}
      box={fontRatio(40)}
      onPress={onGiveUp}
    />
  </View>
);

/**
 * Has to be set before styles, because StyleSheet.create reads it as the module loads.
 */
const PICTURE = fontRatio(44);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    marginHorizontal: percentOfWidth(5),
    padding: fontRatio(8),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.accent,
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: fontRatio(4) },
  texts: { flex: 1 },
  again: { alignSelf: 'flex-start' },
});
