import type { ScreenProps } from '@/core/navigation/screens';
import { ComingSoon } from '@/ui/frame/ComingSoon';

import { ProfileWait } from './ProfileWait';
import { useProfileStage } from './useProfileStage';
import { screenFor } from '../navigation/screenFor';

const CompleteProfile = screenFor('CompleteProfile');
const AccountMenu = screenFor('SideBar');

/** The own profile, once it is complete. Until then the form for it, and for guests the account menu. */
export function OwnProfileGate(props: ScreenProps<'OwnProfile'>) {
  switch (useProfileStage()) {
    case 'complete':
      return <ComingSoon />;
    case 'unfinished':
      return <CompleteProfile {...props} />;
    case 'awaited':
      return <ProfileWait />;
    default:
      return <AccountMenu {...props} />;
  }
}
