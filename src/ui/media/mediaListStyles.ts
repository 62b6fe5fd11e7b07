/*
 * Holds the sizes, colours and layering shared by the strip's cards, overlays and buttons. The
 * z-indexes form one order: card 1, overlay 2, close icon 3, so that the remove button stays above
 * the layer that opens the file.
 */
import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';

/**
 * Three cards with two separators take 3 × 24 + 2 × 4 = 80 in the same measure.
 */
const CARD = percentOfWidth(24);
/**
 * Cards and overlays share it, so an overlay's corners don't stick out beyond the card's.
 */
const CORNER = percentOfWidth(2.5);

/** What the cards of the media strip share. */
export const mediaListStyles = StyleSheet.create({
  listing: { paddingTop: percentOfWidth(3), paddingBottom: 0 },
  separator: { width: percentOfWidth(4) },
  card: { width: CARD, height: CARD, borderRadius: CORNER, zIndex: 1 },
  cardOverlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CORNER,
    backgroundColor: colorPalette.modalBackground,
  },
  videoOverlay: { backgroundColor: colorPalette.cardBorder },
  addMediaCardContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: percentOfWidth(4),
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: colorPalette.newLightGrey,
    backgroundColor: colorPalette.palePurple,
  },
  addMediaIcon: { width: percentOfWidth(6.5), height: percentOfWidth(6.5) },
  addMediaLabel: {
    marginTop: percentOfWidth(1.5),
    color: colorPalette.eggPlant,
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(10),
  },
  closeIcon: {
    position: 'absolute',
    top: -percentOfWidth(2.5),
    right: -percentOfWidth(2.5),
    zIndex: 3,
  },
  alertIcon: { width: percentOfWidth(8), height: percentOfWidth(8) },
  playIcon: { width: percentOfWidth(8), height: percentOfWidth(8) },
});
