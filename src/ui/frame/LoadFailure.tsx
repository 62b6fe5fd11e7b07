import { useEffect, useEffectEvent } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { navigate } from '@/core/navigation/navigationRef';
import { askToSignIn } from '@/core/session/askToSignIn';
import { isPersonAway, signedIn } from '@/core/session/person';
import { strings } from '@/core/tables/strings';
import { reachability } from '@/platform/reachability/reachability';
import { useReconnection } from '@/platform/reachability/useReconnection';

import { ZeroState } from './ZeroState';

interface Props {
  onRetry: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Stands where something should be that could not be fetched, with a way to try again. A connection that
 * returns is one, too. After a refused token it is the sign-in: a guest would ask in vain.
 */
export function LoadFailure({ onRetry, containerStyle }: Props) {
  useReconnection(onRetry);
  const tryAgain = useEffectEvent(onRetry);
  useEffect(() => signedIn.listen(() => tryAgain()), []);

  const way =
    isPersonAway() && reachability.current() !== false
      ? {
          title: strings.msgSignedOut,
          actionLabel: strings.lblSignUpOrIn,
          onAction: () => askToSignIn({ navigate }),
        }
      : { title: strings.lblSomethingWent, actionLabel: strings.lblRefresh, onAction: onRetry };
  return <ZeroState {...way} subtitle="" containerStyle={containerStyle} />;
}
