/*
 * Draws the fields that the social forms share and ties them to the state from useSocialForm. The
 * display name is written straight into the form, while the username and the photo go through
 * functions of that state. The verdict on the username comes back from there as a message and a
 * status.
 */
import { useState } from 'react';

import { strings } from '@/core/tables/strings';
import { useController } from '@/platform/forms/forms';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { LabelAndError } from '@/ui/inputs/LabelAndError';

import { UsernameField } from '../username/UsernameField';
import { profileUsername } from '../username/usernames';
import { UsernameSuggestions } from '../username/UsernameSuggestions';
import { PhotoField } from './PhotoField';
import type { SocialFormState } from './useSocialForm';

interface Props {
  social: SocialFormState;
  photoSide: number;
}

/** What every form of the social profile asks for: photo, display name and username. */
export function SocialFields({ social, photoSide }: Props) {
  const { form, verdict } = social;
  const { control } = form;
  const { field: name } = useController({ control, name: 'displayName' });
  const { field: username } = useController({ control, name: 'username' });
  // Keeps a short name that was there from the start from being reported before the person has
  // changed it.
  const [isNameTyped, setIsNameTyped] = useState(false);
  // After typing, "Fa" shows the message and "Far" doesn't; a name that was emptied again counts
  // as too short.
  const isTooShort = isNameTyped && name.value.length < 3;

  // A suggestion takes the same way as typing, through typeUsername, so it is treated like a typed
  // name. Leaving either text field calls recheckUsername.
  return (
    <>
      <PhotoField
        address={social.photo}
        side={photoSide}
        onPick={social.setPhoto}
        onDelete={social.deletePhoto}
      />
      <LabelAndError
        labelProps={{ labelText: strings.lblDisplayName }}
        errorMessage={isTooShort ? strings.msgNameLengthValidation : undefined}
      >
        <CustomInput
          inputRef={name.ref}
          value={name.value}
          active={name.value !== ''}
          accessibilityLabel={strings.lblDisplayName}
          placeholder="Enter Your Name"
          autoComplete="name"
          returnKeyType="done"
          onBlur={social.recheckUsername}
          onChangeText={(text) => {
            // Stays true from the first change on, so the message comes and goes with the length
            // alone.
            setIsNameTyped(true);
            name.onChange(text);
          }}
        />
      </LabelAndError>
      <UsernameField
        value={username.value}
        placeholder="Enter User Name"
        errorMessage={verdict.message}
        // Here a badly formed name is crossed out, too.
        status={verdict.message ? 'taken' : verdict.status}
        onChangeText={social.typeUsername}
        onBlur={social.recheckUsername}
      >
        <UsernameSuggestions
          form={profileUsername}
          displayName={name.value}
          onSelect={social.typeUsername}
        />
      </UsernameField>
    </>
  );
}
