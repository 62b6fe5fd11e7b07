/*
 * Draws the bottom part of the sign-up form: the continue button and, under it, the sentence about
 * the terms with its links. It decides nothing itself; the parent says when the button is
 * disabled, what a press does and how a link's address is opened.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { screenStyles } from '@/ui/frame/screenStyles';

import { TermsLinks } from '../TermsLinks';

interface Props {
  /**
   * Holds back the button alone; the links can be opened before the form is complete.
   */
  disabled: boolean;
  onContinue: () => void;
  /** Shows a page of the website. */
  onOpen: (url: string) => void;
}

/** The button that ends the form, and what the user agrees to by pressing it. */
export function SignUpFooter({ disabled, onContinue, onOpen }: Props) {
  return (
    <View style={[screenStyles.fixedBottom, styles.footer]}>
      <PrimaryButton next label={strings.btnContinue} disabled={disabled} onPress={onContinue} />
      <Text style={styles.terms}>
        By continuing you agree with the <TermsLinks onOpen={onOpen} />
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { backgroundColor: colorPalette.pureWhite },
  terms: {
    marginTop: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
    textAlign: 'center',
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(8),
    lineHeight: fontRatio(20),
    color: colorPalette.black,
  },
});
