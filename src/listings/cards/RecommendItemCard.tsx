/*
 * Draws a wide, low restaurant card: a square picture on the left, with the name, the time or
 * distance and the cost beside it. The texts are derived from the merchant by helpers that return
 * undefined when there is nothing to tell, and such a line is left out. A press tells the caller
 * first and then opens the menu with the card's order type and source.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { ListingMerchant } from '../merchantTypes';
import { openMenu } from '../openMenu';
import { SaveRestaurant } from '../SaveRestaurant';
import { getDeliveryTimeColor } from './deliveryColors';
import { costText, wayText } from './merchantTexts';
import { offerOf } from './offerTitle';
import { OfferView } from './OfferView';

interface Props {
  item: ListingMerchant;
  orderType: OrderingType;
  /** The name of the list, as analytics knows it. */
  source: string;
  /** Called before the restaurant opens. One function can serve all cards of a list. */
  onPress?: (merchant: ListingMerchant) => void;
}

/** A small restaurant card, for strips that scroll sideways. It opens the restaurant. */
export const RecommendItemCard = memo(function RecommendItemCard({
  item,
  orderType,
  source,
  onPress,
}: Props) {
  const navigation = useNavigation();
  // A restaurant that isn't `on_demand` shows neither time nor distance, even if it takes
  // pre-orders. Otherwise "delivery" gives the minutes, and another order type the distance with
  // one decimal: 2.44 is shown as 2.4.
  const way = item.on_demand ? wayText(item, orderType) : undefined;
  const cost = costText(item);

  // The handler gets the merchant itself, which is how one function shared by a whole list knows
  // the card that was pressed.
  const open = () => {
    onPress?.(item);
    openMenu(navigation, { merchantId: item.id, orderType, source });
  };

  // The offer and the save button are siblings of `Press`, not children: saving doesn't open the
  // restaurant, and the card's `overflow: 'hidden'` can't clip them. The outer `View` is the box
  // that `corner` is positioned against.
  return (
    <View>
      <Press onPress={open} style={styles.card}>
        <GumletScaledImage
          source={{ uri: item.background_image_url ?? item.image }}
          style={styles.picture}
          contentFit="cover"
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {item.name}
          </Text>
          {way && (
            <Text
              numberOfLines={1}
              style={[styles.way, { color: getDeliveryTimeColor(item, orderType) }]}
            >
              {way}
            </Text>
          )}
          {cost && (
            <Text numberOfLines={1} style={styles.cost}>
              {cost}
            </Text>
          )}
        </View>
      </Press>
      <OfferView title={offerOf(item)} />
      <SaveRestaurant merchantData={item} containerStyle={styles.corner} />
    </View>
  );
});

/** Others leave room for it before it is there. */
export const RECOMMEND_CARD_WIDTH = percentOfWidth(70);
/**
 * Also the side of the square picture. If the full width is 388 and `fontRatio(28)` gives 28, the
 * height is 0.288 * 360 = 103.68.
 */
export const RECOMMEND_CARD_HEIGHT = 0.45 * 0.64 * (percentOfWidth(100) - fontRatio(28));

/**
 * The 40 kept free on the right of `texts` must stay wider than the save button and its inset of
 * 6, or long names run beneath it.
 */
const styles = StyleSheet.create({
  card: {
    width: RECOMMEND_CARD_WIDTH,
    height: RECOMMEND_CARD_HEIGHT,
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(14),
    backgroundColor: colorPalette.pureWhite,
  },
  picture: {
    width: RECOMMEND_CARD_HEIGHT,
    height: RECOMMEND_CARD_HEIGHT,
    backgroundColor: colorPalette.ligthGrey,
  },
  /** Beside the wishlist button. */
  texts: {
    flex: 1,
    justifyContent: 'center',
    paddingLeft: fontRatio(10),
    paddingRight: fontRatio(40),
  },
  name: textStyles.label,
  way: {
    ...textStyles.detail,
    marginTop: fontRatio(3),
    fontFamily: fontFamilies.secondarySemiBold,
  },
  cost: { ...textStyles.detail, marginTop: fontRatio(1) },
  corner: { position: 'absolute', top: fontRatio(6), right: fontRatio(6) },
});
