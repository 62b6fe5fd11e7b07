/*
 * Connects the code field, the verify button and the entry into the app. The hook useVerification
 * owns the code and its state, which CodeEntry and the button share. A code that arrives whole is
 * verified by itself after a pause, and a typed one waits for a press. An accepted user goes to
 * enterApp, which decides on the next page.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackButton } from '@/ui/buttons/BackButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';

import { CodeEntry } from './CodeEntry';
import { enterApp } from './enterApp';
import { useVerification } from './useVerification';

/** Asks for the code that was sent to the number, and signs its owner in. */
export default function VerifyScreen({ navigation, route }: ScreenProps<'Verify'>) {
  // What remains beside the number says where the user came from, and enterApp needs it to choose
  // the way on. Without parameters the number is empty.
  const { mobile = '', ...way } = route.params ?? {};
  const verification = useVerification({
    mobile,
    navigation,
    byItself: true,
    // The verification stays in flight until this promise settles, so further presses are ignored.
    // If it rejects, the code is shown as refused.
    onAccepted: (user) => enterApp(user, { ...way, navigation }),
  });

  return (
    <Page>
      <View style={styles.header}>
        <BackButton color={colorPalette.pureWhite} onPress={navigation.goBack} />
      </View>
      <KeyboardAvoidingView
        stickyFooter={
          <View style={[screenStyles.fixedBottom, styles.footer]}>
            <PrimaryButton
              next
              label={strings.btnVerifyOtp}
              disabled={!verification.isComplete}
              onPress={verification.verify}
            />
          </View>
        }
      >
        <View style={screenStyles.spaceHorizontal}>
          <Text accessibilityRole="header" style={[screenStyles.authTitle, styles.title]}>
            {strings.lblEnterSixDigit}
            {mobile}
          </Text>
          <CodeEntry mobile={mobile} verification={verification} navigation={navigation} />
        </View>
      </KeyboardAvoidingView>
    </Page>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: percentOfWidth(3), paddingTop: fontRatio(6) },
  title: { marginTop: 0, marginBottom: fontRatio(24) },
  footer: { backgroundColor: colorPalette.pureWhite },
});
