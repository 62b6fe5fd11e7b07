/*
 * Shows one coupon as a card with an icon, its title and its code, and opens the details when
 * pressed. Whether it is applied is read from the cart in the store, so the card turns green or
 * back without its parent doing anything. Whether the details are open is the card's own state.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { OfferDetail } from '@/cart/offers/OfferDetail';
import type { Offer } from '@/cart/offerTypes';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { DashedDivider } from '@/ui/widgets/DashedDivider';

/** A coupon of the outlet; green once it is on the cart. */
export function ItemOfferCell({ item, index }: { item: Offer; index: number }) {
  // Kept per card. The details are mounted only while this is true, so they start afresh each time
  // they are opened.
  const [isOpen, setIsOpen] = useState(false);
  // The code is what links a coupon to the cart's reward. As the selector returns a boolean, a
  // card renders again for a cart change only when its own answer flips.
  const isApplied = useAppSelector(
    ({ cartReducer }) =>
      cartReducer.cart.reward_applied?.promotional_code === item.promotional_code,
  );
  // The plain icon comes first and the green one second, and isApplied picks the place. Every
  // category but 'Rupees Off' gets the percentage pair.
  const icons =
    item.category === 'Rupees Off'
      ? [imageRegistry.amountOff, imageRegistry.amountOffGreen]
      : [imageRegistry.percentageOff, imageRegistry.percentageOffGreen];

  // The event is sent from the press and not from the render, so that drawing the card again
  // doesn't count as another view. Nothing waits for it: the details open at once.
  const open = () => {
    setIsOpen(true);
    void combinedEvents('pop_up_shown', {
      Pop_up_type: 'Offer details - popup',
      Pop_up_page: 'Restaurant Screen',
    });
  };

  // A coupon that isn't enabled is drawn faint but can still be pressed, so its details remain
  // readable.
  return (
    <Press
      onPress={open}
      style={[styles.card, index === 0 && styles.first, !item.is_enabled && styles.faint]}
    >
      <View style={[styles.box, isApplied && styles.applied]}>
        <Image source={icons[isApplied ? 1 : 0]} contentFit="contain" style={styles.icon} />
        <DashedDivider style={styles.cut} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {item.title}
          </Text>
          <Text numberOfLines={1} style={[styles.code, isApplied && styles.green]}>
            {strings.lblCode}: {item.promotional_code}
          </Text>
        </View>
      </View>
      {isOpen && <OfferDetail data={item} onClose={() => setIsOpen(false)} />}
    </Press>
  );
}

const ICON = percentOfHeight(4);

/**
 * In the style lists above, later entries win, so applied has to follow box to replace its border
 * and background, and green has to follow code. The first card alone has a left margin; the gap
 * between cards comes from the right margin of each.
 */
const styles = StyleSheet.create({
  card: { width: percentOfWidth(70), marginRight: percentOfWidth(3) },
  first: { marginLeft: percentOfWidth(6) },
  faint: { opacity: 0.5 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    paddingHorizontal: percentOfWidth(2),
    borderWidth: 1,
    borderColor: 'rgba(27, 27, 27, 0.35)',
    borderRadius: 5,
    backgroundColor: colorPalette.white,
  },
  applied: { borderColor: colorPalette.green, backgroundColor: colorPalette.lightGreen },
  icon: { width: ICON, height: ICON, margin: percentOfWidth(2) },
  cut: { height: percentOfHeight(8), marginRight: percentOfWidth(2.5) },
  texts: { flex: 1, minWidth: percentOfWidth(30), paddingVertical: percentOfHeight(1) },
  title: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(16),
    lineHeight: percentOfHeight(3),
    color: colorPalette.black,
  },
  code: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.slate,
  },
  green: { color: colorPalette.green },
});
