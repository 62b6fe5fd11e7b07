/** Nothing opens this page any more: people edit their profile in `auth/profile`. */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { askForUsername, saveProfile } from '@/auth/api';
import { PhotoField } from '@/auth/profile/PhotoField';
import type { PickedPhoto } from '@/auth/profile/useSocialForm';
import type { ScreenProps } from '@/core/navigation/screens';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { colorPalette } from '@/core/tables/colors';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { useDebounce } from '@/core/util/debounce';
import { showToastMessage } from '@/core/util/toast';
import { BackButton } from '@/ui/buttons/BackButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { LabelAndError } from '@/ui/inputs/LabelAndError';
import { Loader } from '@/ui/loader/Loader';

import { GivenConsents } from './GivenConsents';

/**
 * Limits both the display name and the username.
 */
const LONGEST = 15;
/**
 * Milliseconds without typing before the username is looked up.
 */
const TYPED_MS = 500;

/**
 * The fields start from the profile in the route params and live in local state until the button
 * sends them. Typing a username also starts a delayed look-up, which runs apart from saving and
 * just sets the message under that field.
 */
export default function MyProfileEditScreen({ navigation, route }: ScreenProps<'MyProfileEdit'>) {
  // Without a setter this stays the profile the page was opened with, so new params don't change
  // it under a half-edited form.
  const [profile] = useState(route.params.profileData);
  // The name lies on the profile itself, the username one level deeper in `profile.profile`.
  // Either may be missing; the empty string keeps the inputs controlled.
  const [name, setName] = useState(profile.name ?? '');
  const [username, setUsername] = useState(profile.profile?.username ?? '');
  // Null means that no new photo was picked, and the stored address is shown instead.
  const [photo, setPhoto] = useState<PickedPhoto | null>(null);
  const [isTaken, setIsTaken] = useState(false);
  const [isSaving, setIsSaving] = useState(false);
  const lookUps = useLatestOnly();

  // Answers can come back out of order, so the signal is checked again after the wait. If "ann" is
  // looked up and then "anna", a late answer for "ann" whose signal has been aborted must not set
  // the message for "anna".
  const checkUserNameValidity = useDebounce(async (typed: string) => {
    const signal = lookUps.next();
    const isFree = await askForUsername(profile.id, typed, { signal });
    if (!signal.aborted) setIsTaken(!isFree);
  }, TYPED_MS);

  async function onsaveProfile(): Promise<void> {
    // An empty field ends this without a message. A name of spaces counts as filled, since the
    // text isn't trimmed here.
    if (!username || !name) return;
    setIsSaving(true);
    // The username is sent in lower case, so "Ann" goes out as "ann" while the field still shows
    // what was typed. Email and mobile can't be edited here and go back as they came.
    const outcome = await saveProfile(profile.id, {
      username: username.toLowerCase(),
      email: profile.email,
      mobile: profile.mobile,
      name,
      // The photo that is there stays unless another was picked.
      image_url: photo?.content,
    });
    // This comes before the outcome is looked at, so the loader goes away after a refusal as well
    // as after a success.
    setIsSaving(false);
    // A refusal arrives as a value with a reason, not as an exception.
    if (!outcome.isSaved) showToastMessage({ type: AlertType.Error, title: outcome.reason });
  }

  // A picked photo has two sides: `path` is for showing it here, `content` is what gets saved.
  // `onDelete` resolves without doing anything, so the stored photo stays.
  return (
    <Page>
      <Loader loading={isSaving} />
      <View style={styles.back}>
        <BackButton color={colorPalette.pureWhite} onPress={navigation.goBack} />
      </View>
      <KeyboardAvoidingView>
        <View style={styles.content}>
          <Text accessibilityRole="header" style={[textStyles.pageTitle, styles.title]}>
            {strings.lblCompleteYourProfile}
          </Text>
          <PhotoField
            address={photo?.path ?? profile.image_url}
            side={percentOfHeight(28)}
            uploadLabel={photo ? strings.lblUploadPicture : undefined}
            onPick={setPhoto}
            onDelete={async () => undefined}
          />
          <LabelAndError labelProps={{ labelText: 'Display Name' }}>
            <CustomInput
              value={name}
              active={name !== ''}
              accessibilityLabel="Display Name"
              placeholder="Enter Your Name"
              maxLength={LONGEST}
              returnKeyType="done"
              onChangeText={setName}
            />
          </LabelAndError>
          <LabelAndError
            labelProps={{ labelText: strings.lblUsername, isMandatory: false }}
            errorMessage={isTaken ? strings.lblUsernameError : ''}
          >
            <CustomInput
              value={username}
              active={username !== ''}
              accessibilityLabel={strings.lblUsername}
              placeholder="Enter User Name"
              maxLength={LONGEST}
              autoCapitalize="none"
              returnKeyType="done"
              onChangeText={(typed) => {
                // The field must change at once, since a controlled input would otherwise undo the
                // letter; just the look-up waits.
                setUsername(typed);
                checkUserNameValidity(typed);
              }}
            />
          </LabelAndError>
          <GivenConsents />
          <PrimaryButton next label={strings.lblConfiemBtn} onPress={onsaveProfile} />
        </View>
      </KeyboardAvoidingView>
    </Page>
  );
}

/**
 * The back row and the content have the same side padding, so they start at the same inset.
 */
const styles = StyleSheet.create({
  back: { paddingHorizontal: percentOfWidth(5), paddingTop: percentOfHeight(1) },
  content: { paddingHorizontal: percentOfWidth(5) },
  title: { marginBottom: percentOfHeight(2) },
});
