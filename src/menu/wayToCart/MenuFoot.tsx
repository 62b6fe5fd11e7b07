/*
 * Lays the foot of a menu over its list: the category button, the cart bar or the bar for checking
 * again, and a notice. What the restaurant accepts and what the cart holds decide which bar is
 * there. The same values drive the slide that lifts the button clear of it.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppSelector } from '@/core/store/hooks';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { FloatingNotice } from '@/ui/frame/FloatingNotice';
import { useBriefly } from '@/ui/frame/useBriefly';

import { RenderFullMenu } from '../cartBar/RenderFullMenu';
import type { MenuState } from '../menuState';
import type { RestaurantMenu } from '../menuTypes';
import type { MenuVisit } from '../menuVisit';
import { canOrderNow } from '../modes/orderability';
import { CartBarSlide, useHasCart, useSlide } from './CartBarSlide';
import { CheckAgainBar } from './CheckAgainBar';
import { useWayToCart } from './useWayToCart';

interface Props {
  visit: MenuVisit;
  state: MenuState;
  menu: RestaurantMenu;
  isFromBumper?: boolean;
  openFullMenu: () => void;
}

/** The cart bar, and over it the button that lists the categories. */
export function MenuFoot({
  visit,
  state: { restaurant, mode, isUnchecked },
  menu,
  isFromBumper,
  openFullMenu,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const isUntouchable = useJustAdded();
  const answer = useAppSelector(({ cartReducer }) => cartReducer.serviceAble);
  // A restaurant that can't be ordered from now still counts if it takes pre-orders. Until the
  // restaurant has loaded, nothing can be ordered.
  const canOrder = !!restaurant && (canOrderNow(restaurant, answer) || restaurant.pre_order);
  const { navigateToCart, notice } = useWayToCart({
    mode: mode || 'delivery',
    onUnavailable: () => visit.put({ isScheduling: true }),
    isFromBumper,
  });
  // The hook stands first on purpose: behind canOrder it would be skipped in some renders, which
  // React's rules of hooks forbid.
  const hasBar = useHasCart() && canOrder;
  // Both bars share one slide, so when one replaces the other the target stays 1 and the button
  // keeps its height.
  const progress = useSlide(hasBar || isUnchecked);
  // Negative is upwards: at progress 0.5 the button is lifted by 7 percent of the window's height,
  // at 1 by 14.
  const translateY = Animated.multiply(progress, -percentOfHeight(14));

  // CartBarSlide depends on canOrder, not on hasBar. If it were unmounted with the last dish, it
  // could not slide out.
  return (
    <View style={styles.layer}>
      <Animated.View
        style={[
          styles.button,
          {
            bottom: bottom + percentOfHeight(2),
            pointerEvents: isUntouchable ? 'none' : 'auto',
            transform: [{ translateY }],
          },
        ]}
      >
        <IconButton
          label="Full menu"
          icon={imageRegistry.fullMenu}
          size={SIDE}
          onPress={openFullMenu}
        />
      </Animated.View>
      {canOrder && (
        <CartBarSlide>
          <RenderFullMenu menuDetails={menu} onCartClick={navigateToCart} />
        </CartBarSlide>
      )}
      {isUnchecked && !hasBar && <CheckAgainBar onPress={visit.checkAgain} />}
      <FloatingNotice text={notice} />
    </View>
  );
}

/**
 * For a moment after each change of the cart: the button may have slid over the stepper that was
 * pressed, and the next tap is meant for that.
 */
function useJustAdded(): boolean {
  const count = useAppSelector(({ cartReducer }) => cartReducer.cart.item_count);
  const [known, setKnown] = useState(count);
  const [isRecent, begin] = useBriefly(NEXT_TAP_MS);
  // State is set while rendering, so React renders again before it paints and no frame shows the
  // button still touchable. Storing the count first ends the loop. A removed dish counts as well
  // as an added one.
  if (count !== known) {
    setKnown(count);
    begin();
  }
  return isRecent;
}

const NEXT_TAP_MS = 1500;
const SIDE = percentOfHeight(8);

/**
 * With box-none the layer itself lets touches through to the list, while its children still
 * receive theirs.
 */
const styles = StyleSheet.create({
  // Over the list, which is drawn after it.
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
  button: { position: 'absolute', right: percentOfWidth(5) },
});
