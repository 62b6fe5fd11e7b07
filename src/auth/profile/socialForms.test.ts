/*
 * Checks, without rendering anything, what the three forms send for the same person and the same
 * typed text, and which texts are saved when a photo is deleted. Bodies are compared after a trip
 * through JSON, because an undefined field and a missing one mean the same there: the backend
 * leaves it alone.
 */
import type { UserProfile } from '@/core/store/types';

import {
  completionForm,
  editForm,
  onboardingForm,
  profileChange,
  valuesAtStart,
  valuesForDeletion,
} from './socialForms';

const asha: UserProfile = {
  id: 7,
  email: ' asha@example.com ',
  mobile: '9123456780',
  profile: { username: 'asha.eats', display_name: 'Asha', bio: 'Dosa first.' },
};
/**
 * Capitals in the username and spaces around the bio show what is tidied before a save.
 */
const typed = { displayName: 'Asha Rao', username: 'Asha_Rao', bio: ' Idli, too. ' };
const names = { username: 'asha_rao', display_name: 'Asha Rao' };
const account = { email: 'asha@example.com', mobile: '9123456780' };
const PHOTO = 'data:image/jpeg;base64,abc';

/** As it travels: fields without a value stay at home. */
const sent = (...change: Parameters<typeof profileChange>) =>
  JSON.parse(JSON.stringify(profileChange(...change)));

// Onboarding sends the stored bio although another one is passed in, as it has no such field; only
// the edit form sends the typed one.
test.each([
  ['onboarding', onboardingForm, { ...account, bio: 'Dosa first.' }],
  ['completion', completionForm, { name: 'Asha Rao' }],
  ['edit', editForm, { ...account, bio: 'Idli, too.' }],
])('%s sends its own details', (_name, form, details) => {
  const plain = { ...names, ...details, instagram_handle: '' };
  expect(sent(form, asha, typed)).toEqual(plain);
  expect(sent(form, asha, typed, PHOTO)).toEqual({ ...plain, image_url: PHOTO });
  // With null for the photo, the display name also goes out as `name`, and `instagram_handle` is
  // left out.
  expect(sent(form, asha, typed, null)).toEqual({
    ...names,
    ...details,
    name: 'Asha Rao',
    image_url: null,
  });
});

test('a bio that nobody has seen is left alone, and so is a missing e-mail address', () => {
  const unknown = { id: 7, mobile: account.mobile };
  const plain = { ...names, mobile: account.mobile, instagram_handle: '' };
  expect(sent(onboardingForm, unknown, typed)).toEqual(plain);
  expect(sent(editForm, unknown, { ...typed, bio: '' })).toEqual(plain);

  // An empty profile was fetched and is known to hold no bio, so an empty one may be sent; a
  // missing profile proves nothing.
  const withoutBio = { ...unknown, profile: {} };
  expect(sent(onboardingForm, withoutBio, typed)).toEqual({ ...plain, bio: '' });
  expect(sent(editForm, asha, { ...typed, bio: '' })).toMatchObject({ bio: '' });
});

// "A" is shorter than the two characters that onboarding asks for, so the stored "Asha" steps in.
// An empty username is too short as well, whatever its status.
test.each([
  ['Asha Rao', 'asha_rao', 'free', ['Asha Rao', 'asha_rao']],
  ['A', 'asha_rao', 'taken', ['Asha', 'asha.eats']],
  ['Asha Rao', '', 'refused', ['Asha Rao', 'asha.eats']],
] as const)(
  'deleting the photo of "%s", "%s" (%s) saves %j',
  (displayName, username, status, kept) => {
    const values = { ...valuesAtStart(onboardingForm, asha), displayName, username };
    const saved = valuesForDeletion(onboardingForm, asha, values, { status });
    expect([saved.displayName, saved.username]).toEqual(kept);
    // Who has nothing stored keeps what was typed.
    expect(valuesForDeletion(onboardingForm, { id: 7 }, values, { status })).toEqual(values);
  },
);
