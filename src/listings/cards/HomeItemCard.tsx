import { StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { GrayScaleImage } from '@/ui/images/GrayScaleImage';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { BestOfferView } from '@/ui/widgets/BestOfferView';

import type { ListingMerchant } from '../merchantTypes';
import { orderStateOf } from '../orderState';
import { SaveRestaurant } from '../SaveRestaurant';
import { MerchantFacts } from './MerchantFacts';
import { OfferView } from './OfferView';
import { OrderNote } from './OrderNote';

/** What `openMenu` is called with. */
export interface MerchantTarget {
  merchantId: number;
  orderType: OrderingType;
  source: string;
}

export interface HomeItemCardProps {
  item: ListingMerchant;
  /** Its place in the list, handed back to `navigate`. */
  index: number;
  /** Decides whether the delivery time or the distance is shown. */
  orderType: OrderingType;
  /** The name of the list, as analytics knows it. */
  source: string;
  /** One function can serve all cards of a list, so that none is drawn again without need. */
  navigate: (target: MerchantTarget, merchant: ListingMerchant, index: number) => void;
  /** The explanation of the price promise offers "SEE ALL". */
  showSeeAll?: boolean;
  showFreeDelivery?: boolean;
  onMorslePromiseClick?: (key: 'morsle_exclusive', merchant: ListingMerchant) => void;
}

/**
 * A restaurant in a list, as wide as the screen. One that can't take the order now is grey and says
 * why, but opens all the same.
 */
export const HomeItemCard = memo(function HomeItemCard({
  item,
  index,
  orderType,
  source,
  navigate,
  showSeeAll = false,
  showFreeDelivery = false,
  onMorslePromiseClick,
}: HomeItemCardProps) {
  const hasSlot = useAppSelector(({ filterReducer }) => filterReducer.preOrderFilter !== null);
  const state = orderStateOf(item, orderType, hasSlot);
  const isGrey = !state.canOrder;

  const isFree =
    showFreeDelivery &&
    !isGrey &&
    orderType === 'delivery' &&
    item.has_free_delivery_offer &&
    // The tag on the picture may say it already.
    !/free delivery/i.test(item.offer_display_title ?? '');

  const open = () => navigate({ merchantId: item.id, orderType, source }, item, index);

  const picture = (
    <GumletScaledImage
      source={{ uri: item.background_image_url || item.image }}
      style={styles.picture}
      contentFit="cover"
    />
  );
  return (
    <View style={styles.row}>
      <Press onPress={open} style={styles.card}>
        {isGrey ? <GrayScaleImage disabled>{picture}</GrayScaleImage> : picture}
        <View style={styles.texts}>
          <Text numberOfLines={2} style={[styles.name, isGrey && styles.grey]}>
            {item.name}
          </Text>
          <MerchantFacts merchant={item} orderType={orderType} isGrey={isGrey} />
          {isFree && <Text style={styles.free}>{strings.lblFreeDelivery}</Text>}
          <OrderNote state={state} />
        </View>
        {!isGrey && <OfferView title={item.offer_display_title} />}
      </Press>
      {item.morsle_exclusive && (
        <BestOfferView
          isSmall
          strTitle="Morsle"
          strTitle1="Promise"
          disabled={isGrey}
          isBtnVisible={showSeeAll}
          onPress={() => onMorslePromiseClick?.('morsle_exclusive', item)}
          style={styles.promise}
        />
      )}
      <SaveRestaurant merchantData={item} containerStyle={styles.corner} />
    </View>
  );
});

const EDGE = percentOfWidth(5);
const SIDE = Math.round(percentOfWidth(34));
const SPACE = percentOfHeight(1);

const styles = StyleSheet.create({
  row: { paddingVertical: SPACE, paddingHorizontal: EDGE },
  card: { flexDirection: 'row', alignItems: 'flex-start' },
  picture: {
    width: SIDE,
    height: SIDE,
    borderRadius: percentOfWidth(3),
    backgroundColor: colorPalette.ligthGrey,
  },
  texts: { flex: 1, minHeight: SIDE, justifyContent: 'center', marginLeft: percentOfWidth(4) },
  /** Beside the wishlist button. */
  name: { ...textStyles.cardTitle, paddingRight: fontRatio(36) },
  grey: { color: colorPalette.silver },
  free: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    marginTop: fontRatio(6),
    paddingHorizontal: fontRatio(7),
    paddingVertical: fontRatio(3),
    borderRadius: fontRatio(4),
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(14),
    color: colorPalette.green,
    backgroundColor: colorPalette.accentGreen,
  },
  promise: {
    position: 'absolute',
    left: EDGE + fontRatio(6),
    top: SPACE + SIDE - percentOfHeight(2.2) - fontRatio(6),
  },
  corner: { position: 'absolute', top: SPACE, right: EDGE },
});
