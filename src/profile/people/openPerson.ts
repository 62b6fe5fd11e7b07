import { StackActions } from '@react-navigation/native';

import { mayTakePart } from '@/auth/socialGate';
import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import { isViewer } from '@/core/session/viewer';

import type { FollowUser } from '../types';

/** Opens the profile of somebody in a list of people, one's own as well, on top of that list. */
export function openPerson(navigation: AppNavigation, { id }: FollowUser): void {
  if (!mayTakePart(navigation)) return;
  if (isViewer(id)) navigation.dispatch(StackActions.push('OwnProfile'));
  else openProfile(navigation, id);
}
