import { Image } from 'expo-image';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import type { MenuState } from '../menuState';
import type { MenuVisit } from '../menuVisit';
import { CartBarSlide, useHasCart, useSlide } from './CartBarSlide';
import { MinimumOrderToast } from './MinimumOrderToast';
import { useWayToCart } from './useWayToCart';
import { ViewCartBar } from './ViewCartBar';

interface Props {
  visit: MenuVisit;
  state: MenuState;
  isFromBumper?: boolean;
  openFullMenu: () => void;
}

/** The cart bar, and over it the button that lists the categories. */
export function MenuFoot({
  visit,
  state: { restaurant, mode, slot },
  isFromBumper,
  openFullMenu,
}: Props) {
  const isServed = useAppSelector(({ cartReducer }) => cartReducer.serviceAble?.is_serviceable);
  const canOrder = restaurant && ((restaurant.on_demand && isServed) || restaurant.pre_order);
  const { navigateToCart, minimum } = useWayToCart({
    mode,
    hasSlot: () => slot?.strDate !== undefined || !!store.getState().cartReducer.cart.schedule_time,
    onUnavailable: () => visit.put({ isScheduling: true }),
    isFromBumper,
  });
  const hasCart = useHasCart();
  const progress = useSlide(hasCart && !!canOrder);
  const translateY = Animated.multiply(progress, -percentOfHeight(14));

  return (
    <>
      <Animated.View style={[styles.button, { transform: [{ translateY }] }]}>
        <Pressable accessibilityRole="button" accessibilityLabel="Full menu" onPress={openFullMenu}>
          <Image source={imageRegistry.fullMenu} contentFit="contain" style={styles.picture} />
        </Pressable>
      </Animated.View>
      {canOrder && (
        <CartBarSlide>
          <ViewCartBar onCartClick={navigateToCart} />
        </CartBarSlide>
      )}
      {minimum !== undefined && <MinimumOrderToast minimum={minimum} />}
    </>
  );
}

const SIDE = percentOfHeight(8);

const styles = StyleSheet.create({
  button: { position: 'absolute', right: percentOfWidth(5), bottom: percentOfHeight(2) },
  picture: { width: SIDE, height: SIDE },
});
