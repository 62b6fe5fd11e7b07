import { type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { sameId } from '@/core/sameId';
import { useAppSelector } from '@/core/store/hooks';
import { percentOfHeight } from '@/core/tables/windowShare';
import { browserStyle } from '@/platform/browserStyle';
import { useMoveTo } from '@/ui/frame/useMoveTo';

const SLIDE_MS = 500;

/** Whether the outlet in front has something in the cart. */
export const useHasCart = (): boolean =>
  useAppSelector(
    ({ cartReducer: { cart, cartId, activeMerchant } }) =>
      (cart.item_count ?? 0) > 0 && cartId !== null && sameId(cart.merchant_id, activeMerchant),
  );

/** Goes from 0 to 1 while something slides in, and back. */
export const useSlide = (isIn: boolean): Animated.Value =>
  useMoveTo(isIn ? 1 : 0, { from: 0, duration: SLIDE_MS });

/** The foot of a menu, where the cart bar comes in with the first dish. It stays mounted below. */
export function CartBarSlide({ children }: { children: ReactNode }) {
  const isIn = useHasCart();
  const progress = useSlide(isIn);
  const translateY = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [percentOfHeight(20), 0],
  });
  return (
    <Animated.View
      accessibilityElementsHidden={!isIn}
      importantForAccessibility={isIn ? 'auto' : 'no-hide-descendants'}
      style={[styles.bar, { transform: [{ translateY }] }, !isIn && outOfReach]}
    >
      {children}
    </Animated.View>
  );
}

/** A browser would still give the focus to a button below the edge. */
const outOfReach = browserStyle({
  visibility: 'hidden',
  transition: `visibility 0s ${SLIDE_MS}ms`,
});

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
