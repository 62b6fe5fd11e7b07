/*
 * Edits the public side of an existing profile: photo, display name, username and bio.
 * useSocialForm holds the values and sends them; afterSave then spreads the answer to analytics,
 * the profile in the store and the author of posts.
 */
import type { AppNavigation } from '@/core/navigation/screens';
import { putAuthor } from '@/core/store/postSlice';
import { store } from '@/core/store/store';
import type { UserProfile } from '@/core/store/types';
import { percentOfHeight } from '@/core/tables/windowShare';
import { backUnasked } from '@/ui/frame/unsaved';

import { showSavedProfile } from '../session';
import type { SavedProfile } from '../types';
import { BioField } from './BioField';
import { EditTab } from './EditTab';
import { reportSavedProfile, sayProfileIsSaved } from './ownProfile';
import { SocialFields } from './SocialFields';
import { editForm } from './socialForms';
import { useFocusAtStart } from './useFocusAtStart';
import { useSocialForm } from './useSocialForm';

interface Props {
  navigation: Pick<AppNavigation, 'dispatch' | 'isFocused' | 'navigate'>;
  profileData: UserProfile;
  /** The person came to write about themselves. */
  isBioFocus?: boolean;
}

/** What others see of a person: photo, names and a few words. */
export function EditOnboardProfile({ navigation, profileData, isBioFocus = false }: Props) {
  // Runs after a deleted photo as well. The screen then stays open, so that the person can go on
  // with the other fields.
  const afterSave = (saved: SavedProfile, isPhotoDeleted: boolean) => {
    reportSavedProfile(saved);
    // The author is built from what showSavedProfile returns rather than from the bare answer.
    // Without a profile the name becomes an empty string and the username undefined.
    const { id, image_url, profile = {} } = showSavedProfile(saved);
    const { display_name: name = '', username } = profile;
    store.dispatch(putAuthor({ id, name, username, image_url }));
    sayProfileIsSaved();
    if (!isPhotoDeleted && navigation.isFocused()) navigation.dispatch(backUnasked);
  };
  const social = useSocialForm(editForm, profileData, navigation, afterSave);
  const { control, setFocus } = social.form;
  // Both names are fields of the form: 'bio' belongs to BioField, 'displayName' to SocialFields.
  useFocusAtStart(() => setFocus(isBioFocus ? 'bio' : 'displayName'));

  return (
    <EditTab isSaving={social.isSaving} onSave={social.submit}>
      <SocialFields social={social} photoSide={percentOfHeight(13)} />
      <BioField control={control} />
    </EditTab>
  );
}
