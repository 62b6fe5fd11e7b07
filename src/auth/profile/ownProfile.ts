import { useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { CTUserSocialProfileUpdate } from '@/core/analytics/profiles';
import { useAppSelector } from '@/core/store/hooks';
import type { UserProfile } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

import type { SavedProfile } from '../types';

/**
 * Who is signed in: the account alone while the social profile is missing. Whoever was there at the
 * start stays, so that a session that ends doesn't take a form away that is being filled in.
 */
export function useOwnProfile(): UserProfile | null {
  const profile = useAppSelector(({ cartReducer }) => cartReducer.userProfile);
  const [atStart] = useState(profile);
  return profile ?? atStart;
}

/** Tells the engagement service and analytics. */
export function reportSavedProfile(saved: SavedProfile, more: object = {}): void {
  const { username, display_name: displayname, bio } = saved.profile ?? {};
  CTUserSocialProfileUpdate({ UserObject: { username, displayname, bio } });
  void combinedEvents('profile_updated', {
    Name: saved.name,
    Email: saved.email?.trim(),
    DoB: saved.date_of_birth,
    Profile_picture: saved.image_url,
    Display_name: displayname,
    Username: username,
    Bio: bio,
    ...more,
  });
}

export const sayProfileIsSaved = () =>
  showToastMessage({
    type: AlertType.Success,
    title: strings.lblAlert,
    message: strings.msgProfileUpdate,
  });

export const sayWhatIsWrong = (message: string | undefined) =>
  showToastMessage({ type: AlertType.Error, title: strings.lblAlert, message });
