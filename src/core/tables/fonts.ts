import { fontStacks } from '@/platform/fonts/fontStacks';

/**
 * Family names under which the fonts are installed. A key doesn't always tell the weight:
 * `secondaryRegular`, the font of most texts, is the medium one.
 */
export const fontFamilies = fontStacks({
  primaryBold: 'BelfastGrotesk-Bold',
  primarySemiBold: 'BelfastGrotesk-SemiBold',
  primaryRegular: 'BelfastGrotesk-Regular',
  primaryBlack: 'BelfastGrotesk-Black',
  secondaryPoppinsRegular: 'Poppins-Regular',
  secondaryLight: 'Poppins-Light',
  secondaryRegular: 'Poppins-Medium',
  secondarySemiBold: 'Poppins-SemiBold',
  secondaryBold: 'Poppins-Bold',
  secondaryExtraBold: 'Poppins-ExtraBold',
  cardFont: 'OCR-A BT',
  sofiaBold: 'SofiaSans-Bold',
  sofiaMedium: 'SofiaSans-Medium',
  sofiaRegular: 'SofiaSans-Regular',
  sofiaSemiBold: 'SofiaSans-SemiBold',
  sofiaExtraBold: 'SofiaSans-ExtraBold',
  sofiaItalic: 'SofiaSans-Italic',
});
