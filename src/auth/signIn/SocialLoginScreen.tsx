/*
 * Draws the page on which a guest types a mobile number, and keeps no state of its own. The hook
 * useCodeRequest holds the number, says when it is complete, sends the request and supplies the
 * loader and the popup that are drawn here as overlays. Typed text goes out through typeMobile and
 * comes back as request.mobile, so a text that the hook turns down leaves the field as it was.
 * After the code is sent, the number travels on as a parameter of the next screen.
 */
import { Platform, StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { closeApp } from '@/platform/backButton/backButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { OnBackPress } from '@/ui/frame/OnBackPress';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';

import { CustomSelect } from './CustomSelect';
import { socialStyles } from './socialStyles';
import { useCodeRequest } from './useCodeRequest';

/**
 * The ids count from 1: "+91" at position 0 gets id 1, and "+10" at position 9 gets id 10. The
 * disabled select below is fixed to the value 1, so another order here would change the code it
 * shows.
 */
const COUNTRY_CODES = ['+91', '+92', '+93', '+94', '+95', '+96', '+97', '+98', '+99', '+10'].map(
  (label, position) => ({ id: position + 1, label }),
);

/** Asks a guest who has opened the feed for the mobile number, and has a code sent to it. */
export default function SocialLoginScreen({ navigation }: ScreenProps<'SocialLoginScreen'>) {
  // Called only if the code was sent and this screen still has the focus, so a guest who went back
  // during the request isn't pushed forward.
  const request = useCodeRequest(navigation, (mobile) =>
    navigation.navigate('VerifySocialScreen', { mobile }),
  );

  const goBack = () => {
    // The feed may lie over another page of its tab.
    const around = navigation.getParent();
    // With an index of 0, or without a parent, there is no page beneath to return to, and the app
    // closes. With an index of 1 the parent goes back one page.
    if ((around?.getState().index ?? 0) > 0) around?.goBack();
    else closeApp();
  };

  return (
    <Page clearOf={TOP_AND_SIDES}>
      {/* A browser's button leads to the first tab, as it does from all the others. */}
      {Platform.OS === 'android' && <OnBackPress goBack={goBack} />}
      {request.overlays}
      <KeyboardAvoidingView
        stickyFooter={
          <View style={screenStyles.fixedBottom}>
            <PrimaryButton
              next
              label={strings.btnNext}
              disabled={!request.isComplete}
              onPress={request.sendCode}
            />
          </View>
        }
      >
        <View style={screenStyles.spaceHorizontal}>
          <Text accessibilityRole="header" style={socialStyles.title}>
            {strings.lblLogin}
          </Text>
          <Text style={socialStyles.lead}>{strings.lblEnterMobileNumber}</Text>
          <View style={styles.row}>
            <View style={styles.country}>
              <CustomSelect
                disabled
                name="Country code"
                options={COUNTRY_CODES}
                optionLabel="label"
                optionKey="id"
                value={1}
              />
            </View>
            <CustomInput
              value={request.mobile}
              active={request.mobile !== ''}
              accessibilityLabel={strings.lblMobileNumber}
              placeholder={strings.mobileFieldPlaceholder}
              keyboardType="numeric"
              returnKeyType="done"
              autoComplete="tel-national"
              textContentType="telephoneNumber"
              style={styles.number}
              onChangeText={request.typeMobile}
            />
          </View>
        </View>
      </KeyboardAvoidingView>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: percentOfWidth(3), marginTop: percentOfHeight(2) },
  country: { flex: 2 },
  // A browser's field is never narrower than it likes to be, unless told so.
  number: { flex: 7, minWidth: 0 },
});
