import type { ScreenProps } from '@/core/navigation/screens';

import { screenFor } from '../navigation/screenFor';
import { ProfileWait } from './ProfileWait';
import { useProfileStage } from './useProfileStage';

const OwnProfile = screenFor('OwnProfile');
const CompleteProfile = screenFor('CompleteProfile');
const AccountMenu = screenFor('SideBar');

/** The own profile, once it is complete. Until then the form for it, and for guests the account menu. */
export function OwnProfileGate(props: ScreenProps<'OwnProfile'>) {
  switch (useProfileStage()) {
    case 'complete':
      return <OwnProfile {...props} />;
    case 'unfinished':
      return <CompleteProfile {...props} />;
    case 'awaited':
      return <ProfileWait />;
    default:
      return <AccountMenu {...props} />;
  }
}
