import type { StyleProp, ViewStyle } from 'react-native';

import { strings } from '@/core/tables/strings';
import { useReconnection } from '@/platform/reachability/useReconnection';

import { ZeroState } from './ZeroState';

interface Props {
  onRetry: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Stands where something should be that could not be fetched, with a way to try again. A connection that
 * returns is one, too.
 */
export function LoadFailure({ onRetry, containerStyle }: Props) {
  useReconnection(onRetry);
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
