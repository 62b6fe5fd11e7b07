/*
 * Shows the form for a first social profile and, for someone who was about to post, a toast that
 * says why it is asked for. After a save the new profile goes into the store, the success is told,
 * and the screen goes back if it was opened under its own route name. The same component can be
 * shown under another route, where it stays put and leaves the change of view to others.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { AlertType } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { showToastMessage } from '@/core/util/toast';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { backUnasked } from '@/ui/frame/unsaved';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { showSavedProfile } from '../session';
import type { SavedProfile } from '../types';
import { FirstProfileForm } from './FirstProfileForm';
import { sayProfileIsSaved, useOwnProfile } from './ownProfile';
import { completionForm } from './socialForms';

/**
 * Handed to the form as the wait before the display name takes the focus.
 */
const FOCUS_AFTER_MS = 500;
/**
 * Counted from the end of the running interactions, not from the first render.
 */
const TOAST_AFTER_MS = 750;

interface Props {
  navigation: Pick<AppNavigation, 'navigate' | 'goBack' | 'dispatch' | 'isFocused'>;
  /** Its own, or that of the own profile, which shows this screen until there is one. */
  route: { name: string; params?: { source?: unknown } };
}

/** Asks for a social profile before the first post, comment or like. */
export default function CompleteProfileScreen({ navigation, route }: Props) {
  const user = useOwnProfile();
  // Changes two things: the toast on arrival and the label of the main button.
  const isForPost = route.params?.source === 'PostFromFeedback';

  useEffect(() => {
    if (!isForPost) return;
    // What afterInteractions returns serves as the effect's cleanup.
    return afterInteractions(() => setTimeout(sayWhatItIsFor, TOAST_AFTER_MS));
  }, [isForPost]);

  const afterSave = (saved: SavedProfile) => {
    // The store is updated before the screen goes back, so that the screen below already finds the
    // new profile there.
    showSavedProfile(saved);
    sayProfileIsSaved();
    // Where this stands in for the own profile, that now shows itself: there is nothing to leave.
    if (route.name === 'CompleteProfile' && navigation.isFocused())
      navigation.dispatch(backUnasked);
    void combinedEvents('profile_completed', { Profile_completion_mode: 'Manual' });
  };

  // The header with its back button is there even without a user; the form waits for one, since it
  // takes its first values from it.
  return (
    <Page>
      <NewCommonHeader title={strings.lblCompleteYourProfile} backButton={navigation.goBack} />
      {user && (
        <FirstProfileForm
          kind={completionForm}
          user={user}
          navigation={navigation}
          onSaved={afterSave}
          label={isForPost ? strings.lblFinishAndPostBtn : strings.lblFinishBtn}
          photoSide={percentOfHeight(18)}
          focusAfterMs={FOCUS_AFTER_MS}
        >
          <DashBorder styles={styles.line} />
        </FirstProfileForm>
      )}
    </Page>
  );
}

const sayWhatItIsFor = () =>
  showToastMessage({
    type: AlertType.Success,
    title: strings.lblCompleteYourProfile,
    message: strings.lblCompleteProfileForPost,
  });

const styles = StyleSheet.create({ line: { marginBottom: fontRatio(16) } });
