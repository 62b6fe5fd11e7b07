import { useState } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { UserProfile } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { useWatch } from '@/platform/forms/forms';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';
import { screenStyles } from '@/ui/frame/screenStyles';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { Loader } from '@/ui/loader/Loader';

import { Consents } from '../Consents';
import { getNudgeStatus } from '../profile';
import type { SavedProfile } from '../types';
import { lastOutcome } from '../useUsernameCheck';
import {
  reportSavedProfile,
  sayProfileIsSaved,
  showSavedProfile,
  useOwnProfile,
} from './ownProfile';
import { SocialFields } from './SocialFields';
import { onboardingForm } from './socialForms';
import { useFocusAtStart } from './useFocusAtStart';
import { useSocialForm } from './useSocialForm';

interface Props {
  /** Opens web pages. The form leads nowhere itself: a complete profile in the store does. */
  navigation: Pick<AppNavigation, 'navigate'>;
}

/** Asks who has signed in from the feed for a social profile. */
export default function OnboardProfile({ navigation }: Props) {
  const user = useOwnProfile();
  return user && <OnboardingForm user={user} navigation={navigation} />;
}

const TOAST_AFTER_MS = 1000;

function afterSave(saved: SavedProfile): void {
  void getNudgeStatus();
  reportSavedProfile(saved, {
    Bio: '',
    Access_type: saved.access_type,
    Source: 'Social signup',
  });
  if (saved.profile_completed) showSavedProfile(saved);
  if (Platform.OS === 'ios') setTimeout(sayProfileIsSaved, TOAST_AFTER_MS);
}

function OnboardingForm({ user, navigation }: Props & { user: UserProfile }) {
  const social = useSocialForm(onboardingForm, user, afterSave);
  const { control, setFocus } = social.form;
  const displayName = useWatch({ control, name: 'displayName' });
  const [hasConsents, setHasConsents] = useState(false);
  const isReady = displayName !== '' && lastOutcome(social.verdict) === 'free' && hasConsents;
  useFocusAtStart(() => setFocus('displayName'));

  return (
    <Page>
      <Loader loading={social.isSaving} />
      <KeyboardAvoidingView
        stickyFooter={
          <View style={[screenStyles.fixedBottom, styles.footer]}>
            <PrimaryButton
              next
              label={strings.lblFinishBtn}
              disabled={!isReady}
              onPress={social.submit}
            />
          </View>
        }
      >
        <View style={screenStyles.spaceHorizontal}>
          <Text accessibilityRole="header" style={styles.title}>
            {strings.lblSignUpHeader}
          </Text>
          <SocialFields social={social} photoSide={percentOfHeight(15)} />
          <View style={styles.consents}>
            <Consents
              onChange={setHasConsents}
              onOpen={(url) => navigation.navigate('MyWebView', { url })}
            />
          </View>
        </View>
      </KeyboardAvoidingView>
    </Page>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center' },
  title: {
    ...textStyles.pageTitle,
    marginBottom: fontRatio(16),
    fontSize: fontRatio(30),
    lineHeight: fontRatio(36),
  },
  consents: { marginTop: percentOfHeight(4) },
});
