/*
 * Shows the sign-up form for a social profile to someone who has none yet. After a save it
 * refreshes the nudges, reports to analytics and passes a completed profile to the store, which is
 * what makes the feed appear. There is no step back here, so the navigation prop has no dispatch.
 */
import { Platform, StyleSheet, Text } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';

import { getNudgeStatus, showSavedProfile } from '../session';
import type { SavedProfile } from '../types';
import { FirstProfileForm } from './FirstProfileForm';
import { reportSavedProfile, sayProfileIsSaved, useOwnProfile } from './ownProfile';
import { onboardingForm } from './socialForms';

const TOAST_AFTER_MS = 1000;

/**
 * Stands outside the component because it needs nothing from it: the form may be gone by the time
 * the toast is due.
 */
function afterSave(saved: SavedProfile): void {
  // Not awaited, so the report and the store don't wait for it.
  void getNudgeStatus();
  reportSavedProfile(saved, {
    Bio: '',
    Access_type: saved.access_type,
    Source: 'Social signup',
  });
  // The backend can accept the save and still call the profile incomplete. The store then keeps
  // the old account and this form stays.
  if (saved.profile_completed) showSavedProfile(saved);
  if (Platform.OS === 'ios') setTimeout(sayProfileIsSaved, TOAST_AFTER_MS);
}

interface Props {
  navigation: Pick<AppNavigation, 'navigate' | 'isFocused'>;
}

/**
 * Asks who has signed in from the feed for a social profile. It leads nowhere itself: the feed takes
 * its place once the store holds a complete profile.
 */
export default function OnboardProfile({ navigation }: Props) {
  // Without a user the page stays empty, as the form takes its first values from one.
  const user = useOwnProfile();
  return (
    <Page clearOf={TOP_AND_SIDES}>
      {user && (
        <FirstProfileForm
          kind={onboardingForm}
          user={user}
          navigation={navigation}
          onSaved={afterSave}
          label={strings.lblFinishBtn}
          photoSide={percentOfHeight(15)}
        >
          <Text accessibilityRole="header" style={styles.title}>
            {strings.lblSignUpHeader}
          </Text>
        </FirstProfileForm>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  title: {
    ...textStyles.pageTitle,
    marginBottom: fontRatio(16),
    fontSize: fontRatio(30),
    lineHeight: fontRatio(36),
  },
});
