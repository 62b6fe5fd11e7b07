/*
 * Draws an upright restaurant card whose parts are all placed by sizes worked out once from the
 * window width. The card itself is pressable and reports the merchant with its place in the strip;
 * where that leads is up to the caller. Offer, promise badge and save button are laid over it as
 * siblings, so each handles its own touches. The badge has a second path: it calls the strip's
 * handler and logs an event.
 */
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { BestOfferView } from '@/ui/widgets/BestOfferView';

import type { ListingMerchant } from '../merchantTypes';
import { SaveRestaurant } from '../SaveRestaurant';
import { MerchantFacts } from './MerchantFacts';
import { offerOf } from './offerTitle';
import { OfferView } from './OfferView';

interface Props {
  item: ListingMerchant;
  /** Its place in the strip, from 0. */
  index: number;
  /**
   * Gets both arguments back from the card, so one function can serve the whole strip without a
   * closure for each card.
   */
  onPress: (item: ListingMerchant, index: number) => void;
  /** Decides whether the delivery time or the distance is shown. */
  orderType: OrderingType | '';
  /** The name of the strip, as analytics knows it. */
  listName: string;
  /** The explanation of the price promise leads to all restaurants that give it. */
  onMorslePromiseClick: () => void;
}

/** A restaurant in a `CardStrip`, upright: its picture above, what there is to know below. */
export const SimilarMerchantCard = memo(function SimilarMerchantCard({
  item,
  index,
  onPress,
  orderType,
  listName,
  onMorslePromiseClick,
}: Props) {
  // The caller's handler runs first and the event is sent without waiting for it, so logging can't
  // delay what the press leads to.
  const seePromises = () => {
    onMorslePromiseClick();
    void combinedEvents('morsle_promise_clicked', {
      Merchant_ID: item.id,
      MP_source: listName,
      Merchant_name: item.name,
    });
  };

  // A fragment has no box of its own: `promise` and `corner` are positioned against whatever the
  // caller wraps around the card. Each card therefore needs its own container, fitting closely, or
  // the overlays of several cards land on the same spot. An `orderType` of '' is passed on as
  // "delivery".
  return (
    <>
      <Press onPress={() => onPress(item, index)} style={styles.card}>
        <GumletScaledImage
          source={{ uri: item.background_image_url || item.image }}
          style={styles.picture}
          contentFit="cover"
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {item.name}
          </Text>
          <MerchantFacts isSmall merchant={item} orderType={orderType || 'delivery'} />
        </View>
      </Press>
      <OfferView title={offerOf(item)} />
      {item.morsle_exclusive && (
        <BestOfferView
          isSmall
          isBtnVisible
          strTitle="Morsle"
          strTitle1="Promise"
          onPress={seePromises}
          style={styles.promise}
        />
      )}
      <SaveRestaurant merchantData={item} containerStyle={styles.corner} />
    </>
  );
});

/**
 * Exported for code that must know the width without drawing a card. With a full width of 400 and
 * `fontRatio(40)` at 40 it is 0.45 * 360 = 162.
 */
export const SIMILAR_CARD_WIDTH = 0.45 * (percentOfWidth(100) - fontRatio(40));
const HEIGHT = 1.7 * SIMILAR_CARD_WIDTH;
/**
 * Rounded to whole units, as the overlays are placed from this edge too. A width of 162 gives a
 * height of 275.4, and 0.56 of that is 154.224, so 154.
 */
const PICTURE_HEIGHT = Math.round(0.56 * HEIGHT);
const INSET = fontRatio(8);

/**
 * With a picture height of 154 and an inset of 8, the badge starts at 154 - 8 - 16 = 130, over the
 * picture, and the save button at 162, level with the name. Change `PICTURE_HEIGHT` and both move
 * along.
 */
const styles = StyleSheet.create({
  card: {
    width: SIMILAR_CARD_WIDTH,
    height: HEIGHT,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(12),
    backgroundColor: colorPalette.pureWhite,
  },
  picture: {
    width: SIMILAR_CARD_WIDTH,
    height: PICTURE_HEIGHT,
    backgroundColor: colorPalette.ligthGrey,
  },
  texts: { paddingHorizontal: INSET, paddingTop: INSET },
  /** Beside the wishlist button. What follows stands below both. */
  name: { ...textStyles.label, minHeight: fontRatio(30), paddingRight: fontRatio(32) },
  promise: { position: 'absolute', left: INSET, top: PICTURE_HEIGHT - INSET - fontRatio(16) },
  corner: { position: 'absolute', top: PICTURE_HEIGHT + INSET, right: INSET },
});
