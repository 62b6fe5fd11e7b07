import { StackActions } from '@react-navigation/native';

import type { Id } from '../store/types';
import type { AppNavigation } from './screens';

/**
 * Opens somebody else's profile on top of what the person looks at, also when that is a profile. Who
 * may see it, and where one's own opens, the caller decides before.
 */
export function openProfile(navigation: AppNavigation, userData: Id, found?: object): void {
  navigation.dispatch(StackActions.push('PublicProfile', { userData, ...found }));
}
