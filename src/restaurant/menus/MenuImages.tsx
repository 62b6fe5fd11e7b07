/*
 * Draws a menu as a small pile of paper with its name beneath. The pile is a fake: two grey plates
 * stand behind the frame, however many pages there are, and just the first picture is loaded. The
 * size of the frame is exported, so that the strip around the cards and the preview can work with
 * the same measure.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { PicturedMenu } from '../types';

interface Props {
  /**
   * `images` may be empty. The frame then stays as a blank white card, so the item keeps its size.
   */
  item: PicturedMenu;
  /**
   * The card doesn't say which menu was pressed; the parent binds that.
   */
  onMenuClick: () => void;
}

/** The first page of a menu, on top of the others. */
export function MenuImages({ item: { name, images }, onMenuClick }: Props) {
  // Later siblings are drawn over earlier ones, so the order here is the order of the pile: lowest
  // plate, middle plate, frame, badge. The badge counts all pages, the visible one included: 3
  // pictures read +3, a single one has no badge.
  return (
    <Press style={styles.card} onPress={onMenuClick}>
      <View>
        <View style={[styles.plate, styles.lowest]} />
        <View style={[styles.plate, styles.middle]} />
        <View style={[styles.frame, MENU_FRAME]}>
          {images.length > 0 && (
            <GumletScaledImage
              source={{ uri: images[0]!.link }}
              contentFit="cover"
              style={MENU_FRAME}
            />
          )}
        </View>
        {images.length > 1 && (
          <View style={styles.badge}>
            <Text style={styles.count}>+{images.length}</Text>
          </View>
        )}
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </Press>
  );
}

/**
 * It has to stand above `styles`, which reads its width while the module is being evaluated. The
 * component above reads it later, when it renders.
 */
export const MENU_FRAME = { width: fontRatio(88), height: fontRatio(110) };

/**
 * The plates peep out below the frame, which is 110 high before scaling: the middle one ends at 40
 * + 74 = 114, the lowest at 53 + 65 = 118. Being absolute, they take no room in the layout, so the
 * gap of 14 before the name has to cover those 8.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: fontRatio(14),
    width: MENU_FRAME.width,
    marginTop: percentOfHeight(1),
  },
  frame: {
    overflow: 'hidden',
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 0 2px rgba(0, 0, 0, 0.25)',
  },
  plate: { position: 'absolute', alignSelf: 'center', borderRadius: fontRatio(4) },
  middle: {
    top: fontRatio(40),
    width: fontRatio(80),
    height: fontRatio(74),
    backgroundColor: '#D6D6D6',
  },
  lowest: {
    top: fontRatio(53),
    width: fontRatio(70),
    height: fontRatio(65),
    backgroundColor: '#EEEEEE',
  },
  badge: {
    position: 'absolute',
    top: fontRatio(6),
    left: fontRatio(6),
    alignItems: 'center',
    justifyContent: 'center',
    width: fontRatio(22),
    height: fontRatio(18),
    borderWidth: 0.5,
    borderColor: colorPalette.silverWithOpacity,
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.pureWhite,
  },
  count: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(10),
    color: colorPalette.black,
  },
  name: {
    ...textStyles.strongBody,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(14),
    textAlign: 'center',
    textTransform: 'capitalize',
  },
});
