/*
 * Draws one coupon of a list and opens its details on demand. The sub-total in the store is held
 * against the coupon's minimum, which decides whether the card and its APPLY link can be pressed.
 * A press on the card, on that link or in the details ends in the same `applyFilter` of the
 * parent; only whether the details are open is kept here.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { rupees } from '@/core/text/rupees';
import { Press } from '@/ui/buttons/Press';
import { DashBorder } from '@/ui/widgets/DashBorder';

import type { Offer } from '../offerTypes';
import { OfferDetail } from './OfferDetail';
import { OfferLink } from './OfferLink';

/**
 * The type is asked first, so a referral coupon keeps its own icon even when its category is
 * 'Rupees Off'. A missing or unknown category gets the percentage icon.
 */
function iconOf({ type, category }: Offer) {
  if (type === 'app_referral_offers') return imageRegistry.referralIcon;
  if (category === 'Rupees Off') return imageRegistry.couponAmountApplied;
  return imageRegistry.couponPercentage;
}

/** A coupon that a press anywhere applies, once the cart is worth enough. */
export function CouponItem({ item, applyFilter }: { item: Offer; applyFilter: () => void }) {
  const [isOpen, setIsOpen] = useState(false);
  const total = useAppSelector(({ cartReducer }) => cartReducer.cart.sub_total);
  const { promotional_code: code, title, savings, minimum_order_value: minimum } = item;
  // With a minimum of 200, a total of 199 is too small and 200 is enough. When either number is
  // missing the coupon stays open to a press, since nothing can be compared.
  const isTooSmall = total !== undefined && minimum !== undefined && total < minimum;

  const openDetails = () => {
    setIsOpen(true);
    // Not awaited: the details open without waiting for the event.
    void combinedEvents('pop_up_shown', {
      Pop_up_type: 'Offer details - popup',
      Pop_up_page: 'Coupon List Screen',
    });
  };

  // The card is hidden from screen readers as a button, because an accessible parent would swallow
  // the links inside it; those carry the code in their names instead. VIEW DETAILS isn't disabled
  // with the rest, so the terms can be read while the cart is too small. Savings of 0 draw no
  // line.
  return (
    <Press
      accessibilityRole="none"
      accessible={false}
      tabIndex={-1}
      disabled={isTooSmall}
      onPress={applyFilter}
      style={styles.card}
    >
      <View style={isTooSmall && styles.faint}>
        <View style={styles.row}>
          <Image source={iconOf(item)} contentFit="contain" style={styles.icon} />
          <Text numberOfLines={1} style={styles.code}>
            {code}
          </Text>
          <OfferLink
            label="APPLY"
            name={`Apply ${code}`}
            isDisabled={isTooSmall}
            onPress={applyFilter}
          />
        </View>
        <Text style={styles.title}>{title}</Text>
      </View>
      <DashBorder styles={styles.rule} />
      <View style={styles.row}>
        {savings > 0 && (
          <Text style={styles.savings}>{`Save ${rupees(savings)} using this coupon.`}</Text>
        )}
        <OfferLink label="VIEW DETAILS" name={`View details of ${code}`} onPress={openDetails} />
      </View>
      {isOpen && (
        <OfferDetail
          apply
          data={item}
          onClose={() => setIsOpen(false)}
          applyFilter={() => {
            // Closes the details before applying, so they don't stay open over whatever the parent
            // does next.
            setIsOpen(false);
            applyFilter();
          }}
        />
      )}
    </Press>
  );
}

/**
 * The title's left margin of 30 is the icon's 22 plus the gap of 8, which lines it up with the
 * code above.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: percentOfWidth(5),
    marginBottom: percentOfHeight(1.5),
    padding: fontRatio(12),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  faint: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(8) },
  icon: { width: fontRatio(22), height: fontRatio(22) },
  code: { ...textStyles.cardTitle, flex: 1 },
  title: { ...textStyles.detail, marginTop: fontRatio(4), marginLeft: fontRatio(30) },
  rule: { marginVertical: fontRatio(10) },
  // Small enough for three digits beside the link.
  savings: {
    ...textStyles.strongBody,
    flex: 1,
    fontSize: fontRatio(11),
    color: colorPalette.green,
  },
});
