/*
 * Joins the code field and the consents in front of one button, which needs both a complete code
 * and the consents. The hook useVerification holds the code and sends it, while the consents are
 * kept here as a single flag. An accepted user goes to enterFeed, which starts the session but
 * navigates nowhere, since the page beneath follows the profile in the store.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';

import { CodeEntry } from './CodeEntry';
import { Consents } from './Consents';
import { enterFeed } from './enterFeed';
import { socialStyles } from './socialStyles';
import { useVerification } from './useVerification';

/** Asks a guest of the feed for the code and the consents, and signs them in where they are. */
export default function VerifySocialScreen({
  navigation,
  route,
}: ScreenProps<'VerifySocialScreen'>) {
  // Opened without parameters, the screen still draws, with an empty number.
  const { mobile = '' } = route.params ?? {};
  // Starts as false, so the button stays disabled until Consents reports otherwise, even if the
  // code is complete.
  const [hasConsents, setHasConsents] = useState(false);
  // Sends the code with this number, so a wrong one has to be corrected on the screen before, to
  // which the edit link goes back.
  const verification = useVerification({
    mobile,
    navigation,
    // The consents have to come first.
    byItself: false,
    onAccepted: enterFeed,
  });

  return (
    <Page clearOf={TOP_AND_SIDES}>
      <KeyboardAvoidingView>
        <View style={screenStyles.spaceHorizontal}>
          <Text
            accessibilityRole="header"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={socialStyles.title}
          >
            {strings.lblVerification}
          </Text>
          <View style={[socialStyles.lead, styles.row]}>
            <Text style={styles.sentTo}>
              {strings.lblA6DigitCode} +91 {mobile}.
            </Text>
            <Press
              accessibilityLabel="Edit the number"
              hitSlop={14}
              onPress={() => navigation.goBack()}
            >
              <Text style={textStyles.link}>{strings.btnEdit}</Text>
            </Press>
          </View>
          <CodeEntry isPlain mobile={mobile} verification={verification} navigation={navigation} />
          <View style={styles.consents}>
            <Consents
              onChange={setHasConsents}
              onOpen={(url) => navigation.navigate('MyWebView', { url })}
            />
          </View>
          <PrimaryButton
            next
            label={strings.btnVerifyOtp}
            disabled={!verification.isComplete || !hasConsents}
            onPress={verification.verify}
          />
        </View>
      </KeyboardAvoidingView>
    </Page>
  );
}

/**
 * The text may shrink, so that a long line wraps and leaves the edit link its room.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: percentOfHeight(2),
  },
  sentTo: { ...textStyles.strongBody, flexShrink: 1 },
  consents: { marginTop: percentOfHeight(20), marginBottom: fontRatio(16) },
});
