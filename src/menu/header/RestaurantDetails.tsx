/*
 * Draws the card that introduces an outlet: a promise badge if there is one, the name with its
 * icons, the location, the cuisines and the row of facts. Everything shown comes from
 * `restaurantData`. Taps for the info and the other outlets go out through the callbacks, while
 * `ShareRestaurant` deals with sharing by itself. The presence of `openOutlets` decides whether
 * the location is a link with an arrow or plain text.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import type { MerchantDetail } from '@/cart/outletTypes';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { BestOfferView } from '@/ui/widgets/BestOfferView';

import { OutletFacts } from './OutletFacts';
import { ShareRestaurant } from './ShareRestaurant';

interface Props {
  restaurantData: MerchantDetail;
  /**
   * Not read here; `OutletFacts` drops the delivery time when it is 'take_away'.
   */
  deliveryMethod: OrderingType | '';
  /** Left out when there is no other outlet to go to. */
  openOutlets?: () => void;
  /**
   * Can be reached only while the name is not empty, since the info icon is left out otherwise.
   * The share icon is there in both cases.
   */
  openInfo: () => void;
}

/** What there is to know of an outlet at a glance. */
export function RestaurantDetails({
  restaurantData,
  deliveryMethod,
  openOutlets,
  openInfo,
}: Props) {
  // `cuisines` may be missing or empty. Its length is turned into a boolean below, because a bare
  // 0 outside a Text is an error in React Native. A list of "Thai" and "Indian" reads "Thai,
  // Indian".
  const { id, name, location, cuisines, morsle_exclusive: hasPromise } = restaurantData;
  return (
    <View style={styles.card}>
      {hasPromise && (
        <BestOfferView
          dontShowToolTip
          noBorder
          strTitle="Morsle"
          strTitle1="Promise"
          style={styles.promise}
        />
      )}
      <View style={styles.row}>
        <View style={styles.title}>
          <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {name !== '' && (
            <IconButton
              label="Restaurant info"
              icon={imageRegistry.imgInfo}
              size={ICON}
              onPress={openInfo}
            />
          )}
        </View>
        <ShareRestaurant name={name} id={id} />
      </View>
      {openOutlets ? (
        <Press hitSlop={12} style={[styles.place, styles.row]} onPress={openOutlets}>
          <Text numberOfLines={1} style={[textStyles.strongBody, styles.link]}>
            {location}
          </Text>
          <Image
            source={imageRegistry.imgArrow}
            contentFit="contain"
            tintColor={colorPalette.eggPlant}
            style={styles.arrow}
          />
        </Press>
      ) : (
        <Text numberOfLines={1} style={textStyles.strongBody}>
          {location}
        </Text>
      )}
      {!!cuisines?.length && (
        <Text numberOfLines={1} style={[textStyles.strongBody, styles.grey]}>
          {cuisines.join(', ')}
        </Text>
      )}
      <OutletFacts restaurantData={restaurantData} deliveryMethod={deliveryMethod} />
      <View style={styles.rule} />
    </View>
  );
}

/**
 * Goes to the info icon and into the margin of `title`, so the distance between the icons follows
 * its size: an ICON of 20 gives a margin of 44 - 20 = 24.
 */
const ICON = percentOfHeight(2.5);
/**
 * Width and height are equal, so the arrow fills the same box after its quarter turn.
 */
const ARROW = percentOfHeight(1.2);

/**
 * `title` and `name` both need `flexShrink`: only then does a long name give way and get cut to
 * its one line, instead of pushing the icons out of the row. `place` aligns itself to the start,
 * so the link is as wide as its text and arrow and not as the whole card.
 */
const styles = StyleSheet.create({
  card: {
    gap: fontRatio(5),
    paddingTop: percentOfHeight(2),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.white,
  },
  promise: { marginBottom: percentOfHeight(1) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 15,
    // After a long name, both icons have room for a finger.
    marginRight: 44 - ICON,
  },
  name: {
    flexShrink: 1,
    maxWidth: percentOfWidth(73),
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(24),
    lineHeight: fontRatio(30),
    color: colorPalette.black,
  },
  place: { alignSelf: 'flex-start', columnGap: fontRatio(6) },
  link: { color: colorPalette.eggPlant },
  arrow: { width: ARROW, height: ARROW, transform: [{ rotate: '90deg' }] },
  grey: { color: colorPalette.slate },
  rule: {
    height: 2,
    marginVertical: percentOfHeight(2),
    backgroundColor: colorPalette.newLightGrey,
  },
});
