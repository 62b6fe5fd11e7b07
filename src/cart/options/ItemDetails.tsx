import { useEffect, useRef } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import type { Id, OrderingType } from '@/core/store/types';
import { PopupCard } from '@/ui/popups/PopupCard';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

import type { MenuItem } from '../itemTypes';
import type { MerchantDetail } from '../outletTypes';
import { addToCart, openOrder, orderAt } from './addChosenDish';
import type { ChosenDish } from './dishChoices';
import { DishSheet } from './DishSheet';

interface Props {
  itemDetails: MenuItem;
  visible: boolean;
  /** Gets nothing from a person who gives up; once the dish is added, whether it is a free item. */
  onClose?: (isFreeItem?: boolean) => void;
  /** The offer that makes a gift of the dish. */
  free_item_offer_id?: Id | null;
  /** The dish without which the offer that is being redeemed can't be had. */
  freeItem?: boolean;
  /** The dish was found by a search: its restaurant isn't open. */
  dishSearchDetail?: boolean;
  restaurentDetail?: Partial<MerchantDetail>;
  orderType?: OrderingType;
  onDishPopupClose?: (how: 'popup_close' | 'item_added') => void;
}

/** The sheet of a dish: what it is, what there is to choose, and the button that adds it. */
export function ItemDetails({
  itemDetails,
  visible,
  onClose,
  free_item_offer_id: offerId = null,
  freeItem = false,
  dishSearchDetail: isFromSearch = false,
  restaurentDetail: restaurant = {},
  orderType = 'delivery',
  onDishPopupClose,
}: Props) {
  const activeRestaurant = useAppSelector(({ cartReducer }) => cartReducer.activeRestaurant);
  const isOpen = useRef(visible);
  useEffect(() => {
    isOpen.current = visible;
    return () => {
      isOpen.current = false;
    };
  }, [visible]);

  const giveUp = () => (isFromSearch ? onDishPopupClose?.('popup_close') : onClose?.());

  const add = async (dish: ChosenDish) => {
    const destination = isFromSearch ? await orderAt(restaurant, orderType) : openOrder();
    const isAdded = await addToCart(dish, destination, { offerId, autoAdded: freeItem });
    // Whoever has closed the sheet meanwhile is elsewhere by now.
    if (!isAdded || !isOpen.current) return isAdded;
    if (isFromSearch) onDishPopupClose?.('item_added');
    else onClose?.(freeItem);
    return true;
  };

  return (
    <SlidingSheet isVisible={visible} onDismiss={giveUp}>
      <PopupCard hasList onClose={giveUp}>
        <DishSheet
          offered={itemDetails}
          restaurant={isFromSearch ? restaurant : activeRestaurant}
          isAlwaysServed={isFromSearch}
          isFreeItem={freeItem}
          onAdd={add}
        />
      </PopupCard>
    </SlidingSheet>
  );
}
