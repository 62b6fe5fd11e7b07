/*
 * Stands between a page and its content: with a viewer id the children are rendered, without one a
 * page with a sign-in prompt takes their place. The check runs on each render.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import type { AppNavigation } from '@/core/navigation/screens';
import { askToSignIn } from '@/core/session/askToSignIn';
import { useViewerId } from '@/core/session/viewer';
import { strings } from '@/core/tables/strings';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { ZeroState } from '@/ui/frame/ZeroState';

/** Guests have no friends to show. Whose session ends on such a page can sign in again from there. */
export function ForMembers({ children }: { children: ReactNode }) {
  const navigation = useNavigation<AppNavigation>();
  const viewerId = useViewerId();
  // Only undefined counts as a guest, so an id of 0 would still pass. Children that aren't
  // returned here don't mount, so their effects and requests don't start for guests.
  if (viewerId !== undefined) return children;
  return (
    <Page>
      <NewCommonHeader title="" backButton={navigation.goBack} />
      <ZeroState
        title="Sign in to see your friends"
        subtitle=""
        actionLabel={strings.lblSignUpOrIn}
        onAction={() => askToSignIn(navigation)}
      />
    </Page>
  );
}
