/*
 * Joins the code field, the check of the code and the request for a new one. The code itself lives
 * in useVerification: the field writes through changeCode, and the button calls verify once the
 * code is complete. The outcome comes back through two callbacks, one leading into the app and one
 * showing the refusal. While a check runs, the loader shows and no new code can be asked for.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View, type TextInput } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackButton } from '@/ui/buttons/BackButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { Loader } from '@/ui/loader/Loader';

import { CodeField } from './CodeField';
import { enterApp } from './enterApp';
import { OTPNotAvailablePopup } from './OTPNotAvailablePopup';
import { ResendCode } from './parts/ResendCode';
import type { CodeRequest } from './types';
import { useBriefly } from './useBriefly';
import { useVerification } from './useVerification';

/**
 * The flag that this time is given for marks the field and fills the line below it, so both change
 * together.
 */
const REFUSAL_SHOWN_MS = 4000;

/** Asks for the code that was sent to the number, and signs its owner in. */
export default function VerifyScreen({ navigation, route }: ScreenProps<'Verify'>) {
  // The screen may be opened without parameters. The number is then empty, and the sign-in counts
  // as one that did not begin at the feed.
  const { mobile = '', isFromFeed = false } = route.params ?? {};
  const [isRefused, showRefusal] = useBriefly(REFUSAL_SHOWN_MS);
  const [isExhausted, setIsExhausted] = useState(false);
  // Shared with CodeField, which attaches it to its input. It is null until then, so every use has
  // to allow for that.
  const field = useRef<TextInput>(null);

  // Shows the refusal and reports it in one step, so that analytics hears of each one that the
  // user is shown.
  const refuse = () => {
    showRefusal();
    void combinedEvents('api_error', {
      Error_type: 'Message',
      Error_message: strings.lblInValidOTP,
      Error_source: 'OTP Verification',
    });
  };

  const { code, changeCode, isComplete, isVerifying, verify } = useVerification({
    mobile,
    navigation,
    // A right code is not the end: entering the app can fail too. Catching that here shows the
    // same message as a wrong code, and keeps the rejection from going unhandled.
    onAccepted: (user) => enterApp(user, { navigation, isFromFeed }).catch(refuse),
    onRefused: () => {
      refuse();
      // Puts the cursor back into the field, so that the next attempt can be typed without a tap.
      field.current?.focus();
    },
  });

  const takeNewCode = (outcome: CodeRequest) => {
    // The reply may come after the user has moved on. Focusing the field then would bring up the
    // keyboard over another screen.
    if (!navigation.isFocused()) return;
    if (outcome === 'tooMany') setIsExhausted(true);
    if (outcome !== 'sent') return;
    changeCode('');
    field.current?.focus();
  };

  return (
    <Page>
      <Loader loading={isVerifying} />
      <OTPNotAvailablePopup
        visible={isExhausted}
        onClose={() => {
          // The flag is this screen's own state, and going back does not clear it. Without this
          // line the popup would stay up for as long as the screen is mounted.
          setIsExhausted(false);
          navigation.goBack();
        }}
      />
      <View style={styles.header}>
        <BackButton color={colorPalette.pureWhite} onPress={navigation.goBack} />
      </View>
      <KeyboardAvoidingView
        stickyFooter={
          <View style={[screenStyles.fixedBottom, styles.footer]}>
            <PrimaryButton
              next
              label={strings.btnVerifyOtp}
              disabled={!isComplete}
              onPress={verify}
            />
          </View>
        }
      >
        <View style={screenStyles.spaceHorizontal}>
          <Text accessibilityRole="header" style={[screenStyles.authTitle, styles.title]}>
            {strings.lblEnterSixDigit}
            {mobile}
          </Text>
          <CodeField inputRef={field} code={code} isRefused={isRefused} onChange={changeCode} />
          <Text accessibilityRole="alert" style={styles.refusal}>
            {isRefused ? strings.lblInValidOTP : ''}
          </Text>
          <ResendCode mobile={mobile} disabled={isVerifying} onEnd={takeNewCode} />
        </View>
      </KeyboardAvoidingView>
    </Page>
  );
}

/**
 * The title's styles come after the shared ones in its list, so the zero here overrides a top
 * margin set there.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: percentOfWidth(3), paddingTop: fontRatio(6) },
  title: { marginTop: 0, marginBottom: fontRatio(24) },
  // Keeps its line while it is empty, so that nothing moves when it speaks.
  refusal: {
    minHeight: fontRatio(18),
    marginTop: fontRatio(6),
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.meatRed,
  },
  footer: {
    alignItems: 'center',
    paddingBottom: fontRatio(12),
    backgroundColor: colorPalette.pureWhite,
  },
});
