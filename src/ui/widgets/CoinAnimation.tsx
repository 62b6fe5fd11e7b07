import type { StyleProp, ViewStyle } from 'react-native';

import { imageRegistry } from '@/core/tables/images';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { useReducedMotion } from '@/platform/reducedMotion';

/** Coins for whoever has earned tokens. They lie still for people who want less motion. */
export function CoinAnimation({ style }: { style: StyleProp<ViewStyle> }) {
  const isStill = useReducedMotion();
  return (
    <VectorAnimation
      source={imageRegistry.coinAnimation}
      progress={isStill ? 1 : undefined}
      style={style}
    />
  );
}
