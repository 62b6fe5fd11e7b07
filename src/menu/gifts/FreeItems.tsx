/*
 * Shows the free gifts of a menu as a row of cards that scrolls sideways, under a heading with the
 * order value they ask for. It works out once, from the cart, whether a gift is earned and passes
 * the same answer to every card. Gifts that can't be had are moved to the end but stay in view.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { MerchantDetail } from '@/cart/outletTypes';
import { useAppSelector } from '@/core/store/hooks';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { rupees } from '@/core/text/rupees';

import type { RestaurantMenu } from '../menuTypes';
import { FreeItem } from './FreeItem';
import { hasEarnedGift, sortGifts } from './giftState';

interface Props {
  menuDetails: RestaurantMenu;
  restaurantData: MerchantDetail;
}

/** The gifts that come with a large enough order. */
export function FreeItems({ menuDetails: { free_items: gifts }, restaurantData }: Props) {
  // The selector returns a boolean, so a changed subtotal renders the row again only when the
  // answer flips. As a hook it must stay above the early return.
  const isEarned = useAppSelector(({ cartReducer }) => hasEarnedGift(cartReducer.cart, gifts));
  // The claim needs the offer's id, so without one the section is left out, just as it is without
  // gifts. Comparing with undefined lets an id of 0 through.
  if (!gifts?.items.length || gifts.free_item_offer_id === undefined) return null;
  const offerId = gifts.free_item_offer_id;
  // sortGifts returns a sorted copy, so the menu's own list keeps its order.
  return (
    <View>
      <View style={styles.heading}>
        <Image source={imageRegistry.gifts} contentFit="contain" style={styles.icon} />
        <View>
          <Text accessibilityRole="header" style={textStyles.heading}>
            Free gift
          </Text>
          <Text style={textStyles.detail}>{`Claim on orders above ${rupees(gifts.mov ?? 0)}`}</Text>
        </View>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {sortGifts(gifts.items).map((gift) => (
          <FreeItem
            key={gift.id}
            item={gift}
            takesPreOrders={restaurantData.pre_order}
            totalItems={gifts.items.length}
            enable={isEarned}
            freeItemOfferId={offerId}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    paddingHorizontal: percentOfWidth(5),
  },
  icon: { width: fontRatio(40), height: fontRatio(40) },
  cards: {
    gap: percentOfWidth(3),
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: percentOfHeight(1.2),
  },
});
