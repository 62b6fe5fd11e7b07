/*
 * Chooses at most one window to lay over the menu, by going down a fixed order of conditions and
 * returning at the first that holds. News from the store, the removals and the menu's state comes
 * first, then what the person has opened, and last the offer of another outlet. The handlers
 * report back to wherever a condition came from, so that a later render can go on to what still
 * waits.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { AutoRemove } from '@/cart/page/AutoRemove';
import { forgetRemovals, useRemovals } from '@/cart/removals';
import { afterInteractions } from '@/core/afterInteractions';
import type { ScreenProps } from '@/core/navigation/screens';
import { setAutoChangedOutlet } from '@/core/store/cartSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useUncovered } from '@/ui/popups/useUncovered';

import type { MenuState } from './menuState';
import type { MenuVisit } from './menuVisit';
import { ServiceabilityCoachmark } from './modes/ServiceabilityCoachmark';
import { Outlets as NearerOutlet } from './outlets/NearerOutlet';
import { OutletChanged } from './outlets/OutletChanged';
import { Outlets as OutletList } from './outlets/OutletList';
import { SavedAddresses } from './outlets/SavedAddresses';
import { ScheduleOrder } from './slots/ScheduleOrder';

interface Props {
  navigation: ScreenProps<'RestaurantsDetails'>['navigation'];
  visit: MenuVisit;
  state: MenuState;
  /** What the person has opened. */
  front: 'outlets' | 'addresses' | undefined;
  /**
   * Opens the addresses or, given undefined, closes what lies in front. The list of outlets can't
   * be opened through this; it comes in as `front` from the parent.
   */
  open: (front: 'addresses' | undefined) => void;
}

/** What the menu has to say or to ask, one thing at a time. */
export function MenuPopups({ navigation, visit, state, front, open }: Props): ReactNode {
  const { merchantId, restaurant, mode, outlets, suggestion, isScheduling, isTouring, broken } =
    state;
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const removed = useRemovals();
  const moved = useAppSelector(({ cartReducer }) => cartReducer.autoChangedOutlet);
  const addresses = useAppSelector(({ addressReducer }) => addressReducer.serviceableAddressList);
  // Nothing opens over another screen, or before there is a menu to order from: it waits.
  const isReady = isFocused && restaurant && mode !== '' && !broken;
  // A change recorded for another restaurant isn't told here.
  const hasMoved = moved?.merchant_id === merchantId;
  const hasNews =
    hasMoved || removed !== null || isScheduling || isTouring || suggestion === 'offered';
  // Called before the early return below, as hooks must run in the same order on each render. What
  // the person has opened isn't part of `hasNews`, so those two windows don't wait for this.
  const isTelling = useUncovered(Boolean(isReady && hasNews));
  // Below this line the restaurant is known and the mode isn't empty, which the windows rely on.
  if (!isReady) return null;

  if (isTelling && hasMoved) {
    return (
      <OutletChanged
        autoChangedOutlet={moved}
        onClose={() => dispatch(setAutoChangedOutlet(null))}
      />
    );
  }
  if (isTelling && removed) return <AutoRemove names={removed} onClose={forgetRemovals} />;
  if (isTelling && isScheduling) {
    return (
      <ScheduleOrder
        restaurant_id={merchantId}
        deliveryMethod={mode}
        onClose={() => visit.put({ isScheduling: false })}
        onContinue={visit.chooseSlot}
      />
    );
  }
  if (isTelling && isTouring) {
    const leave = () => visit.put({ isTouring: false });
    return (
      <ServiceabilityCoachmark
        restaurantData={restaurant}
        deliveryMethod={mode}
        setDeliveryMethod={(chosen) => {
          // Choosing a mode ends the tour as well, just as closing does.
          leave();
          visit.chooseMode(chosen);
        }}
        closeCoachmark={leave}
        onSelectPreOrder={visit.pressClock}
      />
    );
  }
  if (front === 'addresses') {
    return (
      <SavedAddresses
        navigation={navigation}
        addressList={addresses}
        onClose={() => open(undefined)}
        onNavigated={() => open(undefined)}
      />
    );
  }
  if (front === 'outlets') {
    return (
      <OutletList
        currentRestaurant={merchantId}
        outlets={outlets}
        restaurantName={restaurant.name}
        deliveryMethod={mode}
        onClose={(id) => {
          open(undefined);
          // Picking the outlet that is already open only closes the list.
          if (id !== merchantId) visit.changeOutlet(id);
        }}
      />
    );
  }
  if (isTelling && suggestion === 'offered') {
    return (
      <NearerOutlet
        restaurantData={restaurant}
        deliveryMethod={mode}
        outlets={outlets}
        onClose={(id) => {
          if (id === undefined) visit.declineSuggestion();
          else visit.changeOutlet(id);
        }}
        onChangeAddress={() => {
          // Left at "offered", the suggestion would come back as soon as the addresses were
          // closed, since only the order of the checks hides it behind them.
          visit.put({ suggestion: 'closed' });
          // A phone shows a new window only once the one before has gone.
          if (addresses.length > 0) afterInteractions(() => open('addresses'));
          else navigation.navigate('SearchAddress');
        }}
      />
    );
  }
  return null;
}
