import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { setCartRedirection, setRefreshCart } from '@/core/store/cartSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

import { createCartVisit } from './cartVisit';

/** The page tells that something is going on before another menu opens. */
const MOVE_AFTER_MS = 500;

/** The cart of a page, for as long as the page is there. */
export function useCartVisit({ navigation }: ScreenProps<'CartScreen'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [visit] = useState(createCartVisit);
  const news = useSyncExternalStore(visit.subscribe, visit.current, visit.current);
  const { activeMerchant, cartId, refreshCart } = useAppSelector(({ cartReducer }) => cartReducer);
  const redeemsTokens = useAppSelector(({ tokenReducer }) => tokenReducer.shouldRedeemTokens);
  const addressId = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]?.id);

  /** The menu of another outlet, where the person reads what became of the cart. */
  function openOutlet(merchantId: number, params: { isFromBumper?: boolean } = {}): void {
    setTimeout(() => {
      if (!navigation.isFocused()) return;
      const change = { forceChange: true, source: 'Cart' };
      navigation.navigate('RestaurantsDetails', { merchantId, ...change, ...params });
    }, MOVE_AFTER_MS);
  }

  const come = useEffectEvent(async () => {
    dispatch(setCartRedirection(false));
    if (cartId === null) return;
    const outlet = await visit.come();
    if (outlet !== null) openOutlet(outlet, { isFromBumper: true });
  });
  useEffect(() => {
    if (isFocused) void come();
    return visit.leave;
    // A link can put another cart under the open page.
  }, [isFocused, visit, cartId]);

  // Asked at this moment: a payment empties the store while its own screen opens above this one.
  useEffect(() => {
    if (cartId !== null || !navigation.isFocused()) return;
    navigation.reset({ index: 0, routes: [{ name: 'Home' }] });
  }, [cartId, isFocused, navigation]);

  useEffect(() => {
    if (activeMerchant) void visit.findOutlet(activeMerchant);
  }, [visit, activeMerchant]);

  useEffect(() => {
    if (!refreshCart) return;
    dispatch(setRefreshCart(false));
    void visit.refresh();
  }, [visit, dispatch, refreshCart]);

  useEffect(() => void visit.followTokens(), [visit, cartId, redeemsTokens]);

  useEffect(() => {
    if (addressId !== undefined) void visit.deliverTo(addressId);
  }, [visit, addressId]);

  return { visit, news, openOutlet };
}
