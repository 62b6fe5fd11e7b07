/*
 * Lets a person change the billing name, e-mail address and birthday, with the mobile number shown
 * but locked. The form begins with the values of the stored user; on saving, checkBilling either
 * yields the ProfileChange that is sent or problems, of which the first is told. A saved answer
 * goes to the store and to analytics before the screen goes back, while a refused one leaves the
 * form as it was typed.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CTUserProfileUpdate } from '@/core/analytics/profiles';
import type { AppNavigation } from '@/core/navigation/screens';
import { meetUnsaved } from '@/core/session/meetUnsaved';
import type { UserProfile } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';
import { validateEmail } from '@/core/util/profileCheck';
import { useController, useForm } from '@/platform/forms/forms';
import { backUnasked, useUnsaved } from '@/ui/frame/unsaved';

import { saveProfile } from '../api';
import { showSavedProfile } from '../session';
import type { ProfileChange, SavedProfile } from '../types';
import { BillingField } from './BillingField';
import { billingValuesOf, checkBilling, type BillingValues } from './billingRules';
import { BirthdayField } from './BirthdayField';
import { EditTab } from './EditTab';
import { sayProfileIsSaved, sayWhatIsWrong } from './ownProfile';
import { useFocusAtStart } from './useFocusAtStart';

interface Props {
  navigation: Pick<AppNavigation, 'dispatch' | 'isFocused' | 'navigate'>;
  profileData: UserProfile;
}

/**
 * The store takes the answer as it came. Analytics gets a smaller copy, in which date_of_birth is
 * called dob and the e-mail address is trimmed; a missing address stays undefined.
 */
function keepSavedAccount(saved: SavedProfile): void {
  showSavedProfile(saved);
  const { id, name, mobile, email, country_code, date_of_birth: dob } = saved;
  CTUserProfileUpdate({
    UserObject: { id, name, mobile, email: email?.trim(), country_code, dob },
  });
}

/** The name, the e-mail address and the birthday of who orders. */
export function BillingDetailsEdit({ navigation, profileData: user }: Props) {
  // The third type is what the resolver makes of the values and what save receives. With
  // reValidateMode 'onSubmit' typing after a failed check doesn't run checkBilling again.
  const { control, formState, handleSubmit, setFocus } = useForm<
    BillingValues,
    unknown,
    ProfileChange
  >({
    defaultValues: billingValuesOf(user),
    resolver: checkBilling,
    reValidateMode: 'onSubmit',
  });
  const { field: name } = useController({ control, name: 'name' });
  const { field: email } = useController({ control, name: 'email' });
  // Empty while no birthday is known. The value of the first render decides below whether the
  // field is locked, so that picking a date doesn't lock it before it has been saved.
  const { field: birthday } = useController({ control, name: 'birthday' });
  /** Chosen once and for all. */
  const [hadBirthday] = useState(birthday.value !== '');
  const [isSaving, setIsSaving] = useState(false);
  // Changes stop counting as unsaved while the request that saves them runs.
  const stays = useUnsaved(formState.isDirty && !isSaving);
  useFocusAtStart(() => setFocus('name'));

  const save = async (change: ProfileChange) => {
    if (!(await stays())) return;
    setIsSaving(true);
    const outcome = await saveProfile(user.id, change);
    // Comes before the outcome is looked at, so that the loader is gone after a refusal too and
    // the person can try again.
    setIsSaving(false);
    if (outcome.isSaved) {
      keepSavedAccount(outcome.profile);
      sayProfileIsSaved();
      // The person may have left during the request; going back then would close some other
      // screen.
      if (navigation.isFocused()) navigation.dispatch(backUnasked);
    } else meetUnsaved(navigation, { title: strings.lblAlert, message: outcome.reason });
  };

  // The message under the e-mail address follows the typing, apart from the check on saving. It
  // judges the trimmed text, so a space at the end is no problem.
  return (
    <EditTab
      isSaving={isSaving}
      onSave={handleSubmit(save, (problems) => sayWhatIsWrong(Object.values(problems)[0]?.message))}
    >
      <BillingField
        label={strings.lblMobileNumber}
        value={user.mobile ?? ''}
        placeholder={strings.mobileFieldPlaceholder}
        editable={false}
        style={styles.fixed}
      />
      <BillingField
        label="Billing Name"
        hint={strings.lblBiliInfo}
        inputRef={name.ref}
        value={name.value}
        placeholder="Enter Your Name"
        maxLength={15}
        autoCapitalize="words"
        autoComplete="name"
        returnKeyType="done"
        onChangeText={name.onChange}
      />
      <BirthdayField value={birthday.value} isFixed={hadBirthday} onChange={birthday.onChange} />
      <BillingField
        label={strings.lblEmailAddress}
        problem={
          validateEmail(email.value.trim()) ? undefined : strings.lblEmailAddressValidationMessage
        }
        inputRef={email.ref}
        value={email.value}
        placeholder={strings.lblEmailAddressPlaceholder}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        returnKeyType="done"
        onChangeText={email.onChange}
      />
    </EditTab>
  );
}

const styles = StyleSheet.create({
  fixed: { color: colorPalette.silver, borderColor: colorPalette.textPlaceHolderColor },
});
