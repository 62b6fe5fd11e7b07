import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { useFlag } from '@/core/analytics/useFlag';
import type { ScreenProps } from '@/core/navigation/screens';
import { setCartRedirection, setRefreshCart } from '@/core/store/cartSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useWatched } from '@/platform/watched';
import { closeLayers } from '@/ui/popups/layers';

import { createCartVisit } from './cartVisit';

/** The page tells that something is going on before another menu opens. */
const MOVE_AFTER_MS = 500;

/** An open cart, for as long as it is on the screen. */
export function useCartVisit({ navigation, route }: ScreenProps<'CartScreen'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const hasUpsells = useFlag(FEATURE_FLAG_KEY.upsells_on_menu);
  const [visit] = useState(() => createCartVisit(hasUpsells));
  const news = useWatched(visit);
  const { activeMerchant, refreshCart } = useAppSelector(({ cartReducer }) => cartReducer);
  const redeemsTokens = useAppSelector(({ tokenReducer }) => tokenReducer.shouldRedeemTokens);
  const addressId = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]?.id);

  /** The menu of another outlet, where the person reads what became of the cart. */
  function openOutlet(merchantId: number, params: { isFromBumper?: boolean } = {}): void {
    setTimeout(() => {
      if (!navigation.isFocused()) return;
      // A sheet that was opened meanwhile is about a cart that isn't there any more.
      closeLayers();
      const change = { forceChange: true, source: 'Cart' };
      navigation.navigate('RestaurantsDetails', { merchantId, ...change, ...params });
    }, MOVE_AFTER_MS);
  }

  const come = useEffectEvent(async () => {
    dispatch(setCartRedirection(false));
    const outlet = await visit.come();
    if (outlet !== null) openOutlet(outlet, { isFromBumper: true });
  });
  // A link can ask for another cart while one is open.
  useEffect(() => {
    if (isFocused) void come();
    return visit.leave;
  }, [isFocused, visit, route.params]);

  useEffect(() => {
    if (activeMerchant) void visit.findOutlet(activeMerchant);
  }, [visit, activeMerchant]);

  useEffect(() => {
    if (hasUpsells) void visit.findUpsells();
  }, [visit, hasUpsells]);

  useEffect(() => {
    if (!refreshCart) return;
    dispatch(setRefreshCart(false));
    void visit.refresh();
  }, [visit, dispatch, refreshCart]);

  useEffect(() => void visit.followTokens(redeemsTokens), [visit, redeemsTokens]);

  useEffect(() => {
    if (addressId !== undefined) void visit.followAddress();
  }, [visit, addressId]);

  return { visit, news, openOutlet };
}
