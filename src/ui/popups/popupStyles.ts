import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

/** Of the round cross on the edge of a card, which has a white line around it. */
export const CLOSE = percentOfHeight(3.5);

/** What `PopupCard` is made of, and what pop-ups of other shapes share with it. */
export const popupStyles = StyleSheet.create({
  /** Holds the card and what stands on its edge. */
  closePopupSection: { position: 'absolute', bottom: fontRatio(10) },
  whitebox: {
    flexShrink: 1,
    width: percentOfWidth(96),
    marginLeft: percentOfWidth(2),
    padding: percentOfWidth(5),
    borderRadius: percentOfHeight(1),
    elevation: 2,
    backgroundColor: colorPalette.white,
  },
  popupHeading: {
    marginBottom: fontRatio(5),
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(20),
    lineHeight: fontRatio(24),
    color: colorPalette.darkBlack,
  },
  popupSubtitle: { ...textStyles.detail, marginBottom: fontRatio(10) },
  messageSection: { marginTop: percentOfHeight(1), paddingVertical: percentOfHeight(2.5) },
  messageText: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: percentOfHeight(1.8),
    color: colorPalette.silver,
  },
  /** A tab on top of the card, for a way out in words. */
  closePopupBtnView: {
    alignSelf: 'center',
    paddingHorizontal: percentOfWidth(10),
    paddingVertical: percentOfHeight(0.6),
    borderTopLeftRadius: percentOfHeight(1),
    borderTopRightRadius: percentOfHeight(1),
    backgroundColor: colorPalette.black,
  },
  closePopupBtnText: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: percentOfHeight(1.6),
    color: colorPalette.white,
  },
  closePopupImageView: {
    alignSelf: 'flex-end',
    zIndex: 99,
    // On Android, what is raised covers whatever isn't.
    elevation: 3,
    marginRight: percentOfWidth(6),
    marginBottom: percentOfHeight(-1.8),
    borderWidth: 1,
    borderColor: colorPalette.pureWhite,
    borderRadius: percentOfHeight(3.5),
  },
});
