import { useState } from 'react';

import type { AppNavigation } from '@/core/navigation/screens';
import { meetUnsaved } from '@/core/session/meetUnsaved';
import type { UserProfile } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { useForm } from '@/platform/forms/forms';
import { useUnsaved } from '@/ui/frame/unsaved';

import { askForUsername, saveProfile } from '../api';
import type { SavedProfile } from '../types';
import { profileUsername } from '../username/usernames';
import { useUsernameCheck, type UsernameVerdict } from '../username/useUsernameCheck';
import { sayWhatIsWrong } from './ownProfile';
import {
  checkSocialForm,
  profileChange,
  valuesAtStart,
  valuesForDeletion,
  type SocialForm,
  type SocialValues,
} from './socialForms';

export interface PickedPhoto {
  /** Where the picture lies on the device. */
  path: string;
  /** The picture itself as a data URL, as it is sent. */
  content: string;
}

/** The state of a social profile's form, and its ways to the backend. */
export function useSocialForm(
  kind: SocialForm,
  user: UserProfile,
  navigation: Pick<AppNavigation, 'isFocused' | 'navigate'>,
  onSaved: (saved: SavedProfile, isPhotoDeleted: boolean) => void,
) {
  const { verdict, check } = useUsernameCheck(
    profileUsername,
    (name, signal) => askForUsername(user.id, name, { signal }),
    user.profile?.username,
  );
  const form = useForm<SocialValues, UsernameVerdict, SocialValues>({
    defaultValues: valuesAtStart(kind, user),
    resolver: checkSocialForm(kind),
    context: verdict,
    reValidateMode: 'onSubmit',
  });
  /** What the fields began with: a profile that comes later has never been seen here. */
  const [shown] = useState(user);
  /** Missing while the stored photo counts, null once that is deleted. */
  const [photo, setPhoto] = useState<PickedPhoto | null>();
  const [isSaving, setIsSaving] = useState(false);
  const stays = useUnsaved(!isSaving && (form.formState.isDirty || photo != null));

  async function save(values: SocialValues, image: string | null | undefined): Promise<void> {
    if (!(await stays())) return;
    setIsSaving(true);
    const outcome = await saveProfile(
      user.id,
      profileChange(kind, { ...user, profile: shown.profile }, values, image),
    );
    setIsSaving(false);
    const isDeletion = image === null;
    if (isDeletion && outcome.isSaved) setPhoto(null);
    if (outcome.isSaved) {
      // Some backends name no picture where there is none.
      onSaved(isDeletion ? { image_url: '', ...outcome.profile } : outcome.profile, isDeletion);
    } else meetUnsaved(navigation, { title: strings.lblAlert, message: outcome.reason });
  }

  const typeUsername = (name: string) => {
    form.setValue('username', name, { shouldDirty: true });
    void check(name);
  };

  return {
    form,
    verdict,
    isSaving,
    photo: photo === undefined ? user.image_url : photo?.path,
    setPhoto,
    typeUsername,
    /** For every field that is left: the name may only count as taken because of a lost reply. */
    recheckUsername(): void {
      if (verdict.status === 'taken') void check(form.getValues('username'));
    },

    /** Sends the form, or says what is wrong with it. */
    submit: form.handleSubmit(
      (values) => save(values, photo?.content),
      (problems) => sayWhatIsWrong(Object.values(problems)[0]?.message),
    ),
    async deletePhoto(): Promise<void> {
      // One that was only picked is nothing to the backend.
      if (!user.image_url) setPhoto(undefined);
      else await save(valuesForDeletion(kind, user, form.getValues(), verdict), null);
    },
  };
}

export type SocialFormState = ReturnType<typeof useSocialForm>;
