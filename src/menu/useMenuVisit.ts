import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import { setCartRedirection, setMenuAttributes, setServiceAble } from '@/core/store/cartSlice';
import { setViewedMerchantId } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { useReconnection } from '@/platform/reachability/useReconnection';
import { useWatched } from '@/platform/watched';
import { useWhenStale } from '@/ui/frame/useWhenStale';

import type { MenuState } from './menuState';
import { createMenuVisit, type MenuVisit } from './menuVisit';

type Params = ScreenProps<'RestaurantsDetails'>['route']['params'];

/** Whether a menu that is open already is asked to make way for that of another restaurant. */
const asksForOther = ({ merchantId, forceChange }: Params, visit: MenuVisit): boolean =>
  Boolean(merchantId) && !forceChange && Number(merchantId) !== visit.current().merchantId;

/**
 * The menu of a screen, for as long as the screen is there. A link, or the page of another restaurant
 * that lies above, can ask the same screen for another menu: then a new visit begins.
 */
export function useMenuVisit({ navigation, route }: ScreenProps<'RestaurantsDetails'>): {
  visit: MenuVisit;
  state: MenuState;
} {
  const { params } = route;
  const dispatch = useAppDispatch();
  const [opened, setOpened] = useState(() => ({ params, visit: createMenuVisit(params) }));
  const { visit } = opened;
  if (opened.params !== params) {
    setOpened({ params, visit: asksForOther(params, visit) ? createMenuVisit(params) : visit });
  }
  const state = useWatched(visit);
  const isFocused = useIsFocused();
  const mode = useAppSelector(({ cartReducer }) => cartReducer.orderingType);
  const placeChanges = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  const hasPlace = useAppSelector(({ addressReducer }) => addressReducer.activeLocation.length > 0);
  const handOver = useRef(params);

  const come = useEffectEvent(async () => {
    // Home asks for a place, without which nothing can be ordered. A lost session takes it along.
    if (!hasPlace) return navigation.popToTop();
    if (store.getState().cartReducer.cartRedirection) {
      // Whoever came back without signing in has changed their mind.
      dispatch(setCartRedirection(false));
      if (await isUserSessionActive()) return navigation.navigate('CartScreen');
    }
    const isNewWish = handOver.current !== params && params.forceChange;
    handOver.current = params;
    if (isNewWish && params.merchantId !== visit.current().merchantId) {
      visit.changeOutlet(params.merchantId);
    } else {
      await visit.open();
    }
  });
  useEffect(() => {
    if (isFocused) void come();
  }, [visit, isFocused, placeChanges, hasPlace]);

  // A menu that was opened at noon says little about midnight.
  useWhenStale(() => void visit.open(), { isNewOnFocus: true });
  // A phone that wakes up may find its network a moment later.
  useReconnection(() => {
    if (!isFocused || state.broken) return;
    if (state.isOld) void visit.open();
    else if (state.isUnchecked) visit.checkAgain();
  });

  // What another restaurant was narrowed to may leave nothing of this one.
  useEffect(() => void dispatch(setMenuAttributes([])), [dispatch, visit]);

  useEffect(() => {
    if (params.showSimilarMerchant) dispatch(setViewedMerchantId(visit.current().merchantId));
  }, [dispatch, visit, params.showSimilarMerchant]);

  useEffect(() => {
    if (isFocused) visit.followMode(mode);
  }, [visit, isFocused, mode]);

  useEffect(
    () => () => {
      visit.stop();
      dispatch(setServiceAble(null));
    },
    [visit, dispatch],
  );

  return { visit, state };
}
