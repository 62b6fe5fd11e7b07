import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

/** The sheet of a dish and the groups of options in it. */
export const optionGroupStyles = StyleSheet.create({
  sidebarItem: { paddingTop: fontRatio(14), paddingHorizontal: percentOfWidth(3) },
  categoryText: { ...textStyles.cardTitle, flexShrink: 1 },
  categorySubText: { ...textStyles.detail, marginTop: fontRatio(1) },
  requiredView: {
    paddingVertical: fontRatio(2),
    paddingHorizontal: fontRatio(6),
    borderRadius: fontRatio(3),
    backgroundColor: colorPalette.newLightYellow,
  },
  requiredViewText: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(9),
    lineHeight: fontRatio(13),
    color: colorPalette.black,
  },
  itemLabel: { ...textStyles.strongBody, flexShrink: 1 },
  radios: { width: percentOfHeight(2.5), height: percentOfHeight(2.5) },
  sidebarDivider: { height: fontRatio(4) },

  animatedImage: {
    width: percentOfWidth(90),
    height: percentOfWidth((90 * 7) / 16),
    alignSelf: 'center',
    borderRadius: percentOfHeight(1),
  },
  animatedContentView: { gap: fontRatio(4), padding: percentOfWidth(3) },
  itemDescriptionText: { ...textStyles.detail },
  topBarView: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    padding: percentOfWidth(3),
    borderTopLeftRadius: percentOfHeight(1),
    borderTopRightRadius: percentOfHeight(1),
    backgroundColor: colorPalette.white,
    boxShadow: `0 2px 6px ${colorPalette.silverWithOpacity}`,
  },
  leftView: {
    width: percentOfHeight(6),
    height: percentOfHeight(6),
    borderRadius: percentOfHeight(0.5),
  },
  middleView: { flex: 1 },
  lblScrolledItemName: { ...textStyles.label, flexShrink: 1 },
  freeItemInfo: {
    marginTop: percentOfWidth(3),
    marginHorizontal: percentOfWidth(3),
    padding: fontRatio(8),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colorPalette.silver,
    borderRadius: fontRatio(4),
  },
  freeItemInfoText: { ...textStyles.detail, textAlign: 'center' },
  bottomActiveButtons: {
    alignItems: 'center',
    paddingTop: fontRatio(10),
    paddingBottom: fontRatio(14),
    borderBottomLeftRadius: percentOfHeight(1),
    borderBottomRightRadius: percentOfHeight(1),
    backgroundColor: colorPalette.white,
    boxShadow: `0 -2px 6px ${colorPalette.silverWithOpacity}`,
  },
});
