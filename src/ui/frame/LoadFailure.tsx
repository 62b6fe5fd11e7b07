import type { StyleProp, ViewStyle } from 'react-native';

import { strings } from '@/core/tables/strings';

import { ZeroState } from './ZeroState';

interface Props {
  onRetry: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Stands where something should be that could not be fetched, with a way to try again. */
export const LoadFailure = ({ onRetry, containerStyle }: Props) => (
  <ZeroState
    title={strings.lblSomethingWent}
    subtitle=""
    actionLabel={strings.lblRefresh}
    onAction={onRetry}
    containerStyle={containerStyle}
  />
);
