/*
 * Lays out the page on which the mobile number is entered. The number, the check whether it is
 * complete and the sending all come from useCodeRequest; this component hands them to the field
 * and to the button in the footer, and tells the hook where to go next. The ref to the text field
 * is created here because the screen moves the focus into it after a delay.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View, type TextInput } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { loginStyles } from '@/core/tables/loginStyles';
import { strings } from '@/core/tables/strings';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { OnBackPress } from '@/ui/frame/OnBackPress';
import { Page } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';

import { MobileField } from './MobileField';
import { useCodeRequest } from './useCodeRequest';

/** The screen has slid in by then; a keyboard that rises earlier makes both stutter. */
const FOCUS_AFTER_MS = 1000;

/** Asks for the mobile number and has a code sent to it. */
export function LoginScreen({ navigation, route }: ScreenProps<'Login'>) {
  const field = useRef<TextInput>(null);

  // Runs once after mounting. Who leaves within that second takes the timer along, so no focus is
  // asked for on a page that is gone; the optional call covers a field that is not mounted.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  // Opens the next screen with the parameters that this one was given, plus the number. The number
  // is spread in last, so it replaces one that the parameters may already hold.
  const request = useCodeRequest(navigation, (mobile) =>
    navigation.navigate('Verify', { ...route.params, mobile }),
  );

  return (
    <Page>
      <OnBackPress />
      {request.overlays}
      <KeyboardAvoidingView
        stickyFooter={
          <View style={[screenStyles.fixedBottom, styles.footer]}>
            <PrimaryButton
              next
              label={strings.lblGetOtp.toUpperCase()}
              disabled={!request.isComplete}
              onPress={request.sendCode}
            />
          </View>
        }
      >
        <View style={screenStyles.spaceHorizontal}>
          <View style={loginStyles.borderTopStyle} />
          <Text accessibilityRole="header" style={[screenStyles.authTitle, styles.title]}>
            {strings.lblEnterMobileNumber}
          </Text>
          <MobileField inputRef={field} mobile={request.mobile} onChangeText={request.typeMobile} />
        </View>
      </KeyboardAvoidingView>
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: fontRatio(24) },
  footer: { backgroundColor: colorPalette.pureWhite },
});
