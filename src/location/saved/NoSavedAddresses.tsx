/*
 * Picks what stands in for an empty address list: a spinner, a retry, an invitation to sign in or
 * a plain message. It keeps no state, as the caller gives the reason and handles the presses.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { ZeroState } from '@/ui/frame/ZeroState';

export type WhyNoAddresses = 'loading' | 'failed' | 'guest' | 'none';

interface Props {
  why: WhyNoAddresses;
  onRetry: () => void;
  onSignIn: () => void;
}

/** Stands in the place of the address book while there is nothing in it to see. */
export function NoSavedAddresses({ why, onRetry, onSignIn }: Props) {
  // There is no default, so a reason added to `WhyNoAddresses` needs its own case, or the function
  // ends without an element to show.
  switch (why) {
    case 'loading':
      return <ActivityIndicator color={colorPalette.eggPlant} style={styles.middle} />;
    case 'failed':
      return <LoadFailure onRetry={onRetry} />;
    case 'guest':
      return (
        <ZeroState
          title="Sign in to see your addresses"
          subtitle=""
          actionLabel={strings.lblSignUpOrIn}
          onAction={onSignIn}
        />
      );
    case 'none':
      return <ZeroState title={strings.lblAddressNotFound} subtitle="" />;
  }
}

const styles = StyleSheet.create({ middle: { marginTop: percentOfHeight(33) } });
