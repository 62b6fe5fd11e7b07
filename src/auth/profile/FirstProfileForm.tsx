/*
 * Joins the social fields with the two consents and a main button that stays disabled until the
 * form may be sent. useSocialForm holds the values, the verdict on the username and the saving;
 * this component adds the consents and decides when the button opens. The screens around it choose
 * the kind of form, the heading and what happens after the save.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { UserProfile } from '@/core/store/types';
import { percentOfHeight } from '@/core/tables/windowShare';
import { useWatch } from '@/platform/forms/forms';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { screenStyles } from '@/ui/frame/screenStyles';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { Loader } from '@/ui/loader/Loader';

import { Consents } from '../signIn/Consents';
import type { SavedProfile } from '../types';
import { lastOutcome } from '../username/useUsernameCheck';
import { SocialFields } from './SocialFields';
import type { SocialForm } from './socialForms';
import { useFocusAtStart } from './useFocusAtStart';
import { useSocialForm } from './useSocialForm';

interface Props {
  kind: SocialForm;
  user: UserProfile;
  /**
   * Needed for the links of the consents too, which open in MyWebView.
   */
  navigation: Pick<AppNavigation, 'navigate' | 'isFocused'>;
  onSaved: (saved: SavedProfile) => void;
  /** What the main button says. */
  label: string;
  photoSide: number;
  /**
   * Left out, it passes undefined on and useFocusAtStart decides.
   */
  focusAfterMs?: number;
  /** Above the fields, and moves with them. */
  children: ReactNode;
}

/** The form of who has no social profile yet: it takes two consents beside the names and the photo. */
export function FirstProfileForm({
  kind,
  user,
  navigation,
  onSaved,
  label,
  photoSide,
  focusAfterMs,
  children,
}: Props) {
  const social = useSocialForm(kind, user, navigation, onSaved);
  const { control, setFocus } = social.form;
  // Subscribes to the field, so that the button is judged anew when the name changes. "Farhan"
  // with a free username and no consents still leaves it disabled.
  const displayName = useWatch({ control, name: 'displayName' });
  // Starts as false and isn't part of the form's values: consents given here are not sent by way
  // of the form.
  const [hasConsents, setHasConsents] = useState(false);
  // While another username is being checked the button stays as it was, so that it doesn't flicker.
  const isReady = displayName !== '' && lastOutcome(social.verdict) === 'free' && hasConsents;
  useFocusAtStart(() => setFocus('displayName'), focusAfterMs);

  // The button lies in the sticky footer, outside the part that holds the fields, whereas the
  // heading and the consents are inside it.
  return (
    <>
      <Loader loading={social.isSaving} />
      <KeyboardAvoidingView
        stickyFooter={
          <View style={screenStyles.fixedBottom}>
            <PrimaryButton next label={label} disabled={!isReady} onPress={social.submit} />
          </View>
        }
      >
        <View style={screenStyles.spaceHorizontal}>
          {children}
          <SocialFields social={social} photoSide={photoSide} />
          <View style={styles.consents}>
            <Consents
              onChange={setHasConsents}
              onOpen={(url) => navigation.navigate('MyWebView', { url })}
            />
          </View>
        </View>
      </KeyboardAvoidingView>
    </>
  );
}

const styles = StyleSheet.create({
  consents: { marginTop: percentOfHeight(4) },
});
