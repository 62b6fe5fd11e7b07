/*
 * Draws the square tiles of the photo picker: photos that act as checkboxes, and dashed cards that
 * open another source. Neither keeps state: whether a photo is ticked comes from the parent, and a
 * press only reports back to it. Both share one card style, whose side is worked out from the
 * window's width so that three fit in a row.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';
import type { ImageRequireSource } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import type { MediaFile } from '@/ui/media/mediaFile';

interface Props {
  /**
   * Counts from 0 and is read out from 1: index 0 becomes "Photo 1", the name by which the tests
   * find it too.
   */
  item: MediaFile;
  /** Its place among the photos. */
  index: number;
  isChecked: boolean;
  /**
   * Gets the item back, so that one handler can serve the whole grid.
   */
  onPress: (item: MediaFile) => void;
}

/** A photo of the gallery that can be ticked. */
export const MediaCard = ({ item, index, isChecked, onPress }: Props) => (
  <Press
    role="checkbox"
    aria-checked={isChecked}
    accessibilityLabel={`Photo ${index + 1}`}
    onPress={() => onPress(item)}
    style={styles.card}
  >
    <Image source={item.path} style={StyleSheet.absoluteFill} contentFit="cover" />
    <Image
      source={isChecked ? imageRegistry.mediaChecked : imageRegistry.mediaUnchecked}
      style={styles.tick}
    />
  </Press>
);

interface SourceProps {
  icon: ImageRequireSource;
  label: string;
  onPress: () => void;
  /** Of its sides. */
  size?: number;
}

/** Where else photos and videos may come from. */
export const SourceCard = ({ icon, label, onPress, size = CARD }: SourceProps) => (
  <Press onPress={onPress} style={[styles.card, styles.source, { width: size, height: size }]}>
    <Image source={icon} style={styles.icon} contentFit="contain" />
    <Text style={styles.label}>{label}</Text>
  </Press>
);

export const GAP = 8;
/**
 * Three cards and the two gaps between them fill 90 percent of the width: if that is 361, a card
 * measures (361 - 16) / 3 = 115. As the default of `size` it is read when a card renders, by which
 * time this line has run.
 */
const CARD = (percentOfWidth(90) - 2 * GAP) / 3;

const styles = StyleSheet.create({
  card: {
    width: CARD,
    height: CARD,
    overflow: 'hidden',
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.ligthGrey,
  },
  tick: {
    position: 'absolute',
    top: fontRatio(6),
    right: fontRatio(6),
    width: fontRatio(22),
    height: fontRatio(22),
  },
  source: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(8),
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: colorPalette.eggPlant,
    backgroundColor: colorPalette.palePurple,
  },
  icon: { width: fontRatio(30), height: fontRatio(30) },
  label: { ...textStyles.link, textAlign: 'center' },
});
