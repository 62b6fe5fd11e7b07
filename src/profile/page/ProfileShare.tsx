/*
 * Fills the share dialog with a profile and its own share message, while the opener keeps `isOpen`
 * and has to clear it in `onClose`.
 */
import { strings } from '@/core/tables/strings';
import { FeedShare } from '@/sharing/FeedShare';

import type { Profile } from '../types';

interface Props {
  profile: Profile;
  isOpen: boolean;
  onClose: () => void;
}

/** The ways to tell friends about a profile. */
export const ProfileShare = ({ profile, isOpen, onClose }: Props) => (
  <FeedShare
    isShowModal={isOpen}
    headerTitle={strings.LBLSHAREPROFILE}
    message={profile.profile?.share_message}
    profileData={profile}
    hideForSocial="instagram"
    onRequestClose={onClose}
  />
);
