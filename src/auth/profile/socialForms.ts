import type { UserProfile } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import type { Resolver } from '@/platform/forms/forms';
import { judged } from '@/ui/inputs/formRules';

import type { ProfileChange } from '../types';
import { profileUsername } from '../username/usernames';
import type { UsernameVerdict } from '../username/useUsernameCheck';

export interface SocialValues {
  displayName: string;
  username: string;
  bio: string;
}

/** In what the three forms of the social profile differ. */
export interface SocialForm {
  /** Filled in from the profile at the start; the other fields start empty. */
  prefilled: readonly (keyof SocialValues)[];
  shortestName: number;
  nameMessage: string;
  /** What a save sends beside the names and the photo. */
  details: (user: UserProfile, values: SocialValues) => ProfileChange;
}

const accountOf = ({ email, mobile }: UserProfile): ProfileChange => ({
  email: email?.trim() || undefined,
  mobile,
});

/** On the way into the feed. */
export const onboardingForm: SocialForm = {
  prefilled: ['displayName'],
  shortestName: 2,
  nameMessage: strings.msgFullNameLengthValidation,
  details: (user) => ({
    ...accountOf(user),
    // Nobody knows what stands in a profile that couldn't be fetched.
    bio: user.profile && (user.profile.bio ?? ''),
  }),
};

/** Before a first post, comment or like. */
export const completionForm: SocialForm = {
  prefilled: ['displayName'],
  shortestName: 3,
  nameMessage: strings.msgFullNameLengthValidation,
  details: (_user, { displayName }) => ({ name: displayName }),
};

export const editForm: SocialForm = {
  prefilled: ['displayName', 'username', 'bio'],
  shortestName: 2,
  nameMessage: strings.msgDisplayNameLengthValidation,
  details: (user, { bio }) => ({
    ...accountOf(user),
    bio: bio.trim() || (user.profile && ''),
  }),
};

const storedValues = ({ profile }: UserProfile): SocialValues => ({
  displayName: profile?.display_name ?? '',
  username: profile?.username ?? '',
  bio: profile?.bio ?? '',
});

export function valuesAtStart(form: SocialForm, user: UserProfile): SocialValues {
  const stored = storedValues(user);
  const start: SocialValues = { displayName: '', username: '', bio: '' };
  form.prefilled.forEach((field) => (start[field] = stored[field]));
  return start;
}

type Problems = { [Field in keyof SocialValues]?: string };

function problemsOf(
  form: SocialForm,
  { displayName, username }: SocialValues,
  { status }: UsernameVerdict,
): Problems {
  const isRefused = status === 'refused' || status === 'taken';
  return {
    displayName: displayName.length < form.shortestName ? form.nameMessage : undefined,
    username: username.length < 2 || isRefused ? strings.lbluserNameValidationMessage : undefined,
  };
}

/** The last look before a save. While a username is being checked, the backend has the last word. */
export const checkSocialForm =
  (form: SocialForm): Resolver<SocialValues, UsernameVerdict> =>
  (values, verdict = { status: 'unchecked' }) =>
    judged<SocialValues, SocialValues>(values, problemsOf(form, values, verdict));

/** Deleting the photo saves the form unasked: text that breaks its rule gives way to what is stored. */
export function valuesForDeletion(
  form: SocialForm,
  user: UserProfile,
  values: SocialValues,
  verdict: UsernameVerdict,
): SocialValues {
  const problems = problemsOf(form, values, verdict);
  const stored = storedValues(user);
  const kept = (field: 'displayName' | 'username') =>
    (problems[field] && stored[field]) || values[field];
  return { ...values, displayName: kept('displayName'), username: kept('username') };
}

/** `photo` is the picked one, null to delete the stored one, or missing to leave it alone. */
export function profileChange(
  form: SocialForm,
  user: UserProfile,
  values: SocialValues,
  photo?: string | null,
): ProfileChange {
  return {
    username: profileUsername.toSave(values.username),
    display_name: values.displayName,
    ...form.details(user, values),
    ...(photo === null ? { name: values.displayName } : { instagram_handle: '' }),
    ...(photo !== undefined && { image_url: photo }),
  };
}
