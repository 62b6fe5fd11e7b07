/*
 * Draws the offer part of the cart from the cart in the store. `offerCard` turns that cart into a
 * card with title, icon, description and action, or into nothing, and this decides between the two
 * layouts. Changes go out through the callbacks of the parent; the box keeps no state and follows
 * the store.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { makeTextBoldDynamically } from '@/core/text/makeTextBoldDynamically';
import { Press } from '@/ui/buttons/Press';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { offerCard } from './offerCard';
import { LinkArrow, OfferLink } from './OfferLink';
import { RedeemTokensSwitch } from './RedeemTokensSwitch';

interface Props {
  /**
   * Runs from the card's link when its action is 'remove'; any other action that is set runs
   * `getApplyCouponCode` instead.
   */
  removeCoupon: () => Promise<void>;
  /** Takes the offer that the cart suggests. */
  getApplyCouponCode: () => Promise<void>;
  /**
   * Reached from both layouts: from the link under a card, and from the whole row when there is no
   * card.
   */
  openCouponScreen: () => void;
}

/** The offer of the cart, or the way to one, and what the tokens take off. */
export function CartOfferBox({ removeCoupon, getApplyCouponCode, openCouponScreen }: Props) {
  const cart = useAppSelector(({ cartReducer }) => cartReducer.cart);
  // Worked out anew at each render, so a cart that replaces the one in the store changes the card
  // at once.
  const card = offerCard(cart);

  // A card without an action shows no link beside its title, and an empty description leaves out
  // its text. The tokens switch stands outside the choice, so it is there with or without a card;
  // a missing `token_amount` reaches it as 0.
  return (
    <View style={styles.section}>
      {card ? (
        <View style={styles.box}>
          <View style={styles.row}>
            <Image source={card.image} style={styles.icon} contentFit="contain" />
            <Text numberOfLines={1} style={[styles.title, card.isWon && styles.won]}>
              {card.title}
            </Text>
            {card.action && (
              <OfferLink
                label={
                  card.action === 'remove' ? strings.btnRemove.toUpperCase() : strings.btnApply
                }
                onPress={card.action === 'remove' ? removeCoupon : getApplyCouponCode}
              />
            )}
          </View>
          {card.description !== '' && (
            <Text style={styles.description}>{makeTextBoldDynamically(card.description)}</Text>
          )}
          <DashBorder styles={styles.line} />
          <OfferLink label={strings.linkViewAllCoupons} onPress={openCouponScreen} />
        </View>
      ) : (
        <Press onPress={openCouponScreen} style={[styles.box, styles.row]}>
          <Image source={imageRegistry.couponPercentage} style={styles.icon} contentFit="contain" />
          <Text style={styles.title}>{strings.btnApplyCoupon}</Text>
          <LinkArrow />
        </Press>
      )}
      <RedeemTokensSwitch tokensValueInRupees={cart.token_amount ?? 0} />
    </View>
  );
}

/**
 * The description's left margin of 30 is the icon's 22 plus the row's gap of 8, which puts it
 * under the title. Change the three together.
 */
const styles = StyleSheet.create({
  section: { gap: fontRatio(10), marginVertical: fontRatio(14) },
  box: {
    padding: fontRatio(12),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(8) },
  icon: { width: fontRatio(22), height: fontRatio(22) },
  title: { ...textStyles.label, flex: 1 },
  won: { color: colorPalette.green },
  description: { marginTop: fontRatio(4), marginLeft: fontRatio(30) },
  line: { marginVertical: fontRatio(10) },
});
