/*
 * Puts together the step in which the code is typed. The code and its state come from the
 * verification object of the caller, and typing goes back there through changeCode. What is kept
 * here is whether the person has run out of codes: ResendCode reports how a new request ended to
 * takeNewCode, and the popup follows from that.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { AlertText } from '@/ui/frame/AlertText';
import { Loader } from '@/ui/loader/Loader';

import { sayWhatIsWrong } from '../profile/ownProfile';
import type { CodeRequest } from '../types';
import { CodeField } from './CodeField';
import { OTPNotAvailablePopup } from './OTPNotAvailablePopup';
import { ResendCode } from './ResendCode';
import type { Verification } from './useVerification';

interface Props {
  mobile: string;
  verification: Verification;
  navigation: Pick<AppNavigation, 'isFocused' | 'goBack'>;
  /** Without capitals and the animation. */
  isPlain?: boolean;
}

/** The boxes for the code, what is wrong with it, and the way to another one. */
export function CodeEntry({ mobile, verification, navigation, isPlain = false }: Props) {
  // Two flags tell of a wrong code: isRefused shows the text below the boxes, isMarked colours the
  // boxes themselves.
  const { field, code, changeCode, startOver, isRefused, isMarked, isVerifying } = verification;
  const [isExhausted, setIsExhausted] = useState(false);

  const takeNewCode = (outcome: CodeRequest) => {
    // The answer can arrive after the person has left the screen. It is dropped then, so that no
    // popup or message turns up over another page.
    if (!navigation.isFocused()) return;
    if (outcome.kind === 'tooMany') setIsExhausted(true);
    if (outcome.kind === 'sent') startOver();
    if (outcome.kind === 'failed') sayWhatIsWrong(outcome.reason);
  };

  return (
    <View>
      <Loader loading={isVerifying} />
      <OTPNotAvailablePopup
        visible={isExhausted}
        onClose={() => {
          // Closing the popup also leaves the screen, since no further code can be had here for
          // now.
          setIsExhausted(false);
          navigation.goBack();
        }}
      />
      <CodeField inputRef={field} code={code} isRefused={isMarked} onChange={changeCode} />
      <AlertText style={styles.refusal}>{isRefused ? strings.lblInValidOTP : ''}</AlertText>
      <ResendCode mobile={mobile} disabled={isVerifying} isPlain={isPlain} onEnd={takeNewCode} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Keeps its line while it is empty, so that nothing moves when it speaks.
  refusal: {
    minHeight: fontRatio(18),
    marginTop: fontRatio(6),
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.meatRed,
  },
});
