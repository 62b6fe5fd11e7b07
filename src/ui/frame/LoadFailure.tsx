import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { navigate } from '@/core/navigation/navigationRef';
import { askToSignIn } from '@/core/session/askToSignIn';
import { isPersonAway, signedIn } from '@/core/session/person';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { reachability } from '@/platform/reachability/reachability';
import { useReconnection } from '@/platform/reachability/useReconnection';
import { Press } from '@/ui/buttons/Press';

import { ZeroState } from './ZeroState';

interface Props {
  onRetry: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Stands where something should be that could not be fetched, with a way to try again. A connection that
 * returns is one, too. After a refused token it is above all the sign-in: a guest may ask in vain.
 */
export function LoadFailure({ onRetry, containerStyle }: Props) {
  useReconnection(onRetry);
  const tryAgain = useEffectEvent(onRetry);
  useEffect(() => signedIn.listen(() => tryAgain()), []);

  if (isPersonAway() && reachability.current() !== false) {
    return (
      <ZeroState
        title={strings.msgSignedOut}
        subtitle=""
        actionLabel={strings.lblSignUpOrIn}
        onAction={() => askToSignIn({ navigate })}
        containerStyle={containerStyle}
      >
        {/* It may have failed for another reason, on a page that is open to guests. */}
        <Press hitSlop={10} onPress={onRetry} style={styles.again}>
          <Text style={textStyles.link}>{strings.lblRefresh}</Text>
        </Press>
      </ZeroState>
    );
  }
  return (
    <ZeroState
      title={strings.lblSomethingWent}
      subtitle=""
      actionLabel={strings.lblRefresh}
      onAction={onRetry}
      containerStyle={containerStyle}
    />
  );
}

const styles = StyleSheet.create({
  again: { marginTop: fontRatio(12) },
});
