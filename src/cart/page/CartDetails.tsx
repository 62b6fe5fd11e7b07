/*
 * Lays out the scrolling body of the cart: its lines, further dishes, the note, offers, the bill,
 * the savings and the link to the cancellation policy. Cart, restaurant and token rates come from
 * the store, while the upsells and the means to refresh come from the caller. Changes to the offer
 * go through refreshAfter, so the caller reads the cart again once they succeed; the other presses
 * open a screen or call back.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/store/hooks';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import { applyOffer, removeOffer } from '../cartOffers';
import { CartOfferBox } from '../offers/CartOfferBox';
import { SavingsOnCart } from '../offers/SavingsOnCart';
import { UpsellMenu } from '../upsells/CartUpsells';
import { missingIn, type Upsells } from '../upsells/fetchUpsells';
import { BillRows } from './BillRows';
import { CartItems } from './CartItems';
import { totalSavings } from './cartSums';
import { InstructionRow } from './InstructionRow';
import { removeNote } from './SpecialInstruction';

interface Props {
  navigation: AppNavigation;
  /** Opens the field for a note to the kitchen. */
  setAddInstruction: () => void;
  /**
   * Called only after an offer was applied or removed with success.
   */
  refresh: () => void;
  /** Null while they are on their way. */
  upsells: Upsells | null;
}

/** The dishes of the cart and its bill. */
export function CartDetails({ navigation, setAddInstruction, refresh, upsells }: Props) {
  const { cart, activeRestaurant, staticUrl } = useAppSelector(({ cartReducer }) => cartReducer);
  const { maxRedemptionTokenPercentage, tokenToRupeesConversationInPercentage } = useAppSelector(
    ({ tokenReducer }) => tokenReducer,
  );
  // May be missing, which is why its id and code are read with a question mark below.
  const { offer_suggestion: suggested } = cart;
  const { cancellation_policy_page: policy } = staticUrl;
  // Takes the change already under way and waits for its outcome: true leads to a refresh, false
  // leaves the page as it is.
  const refreshAfter = async (change: Promise<boolean>) => {
    if (await change) refresh();
  };

  // Lines are keyed by their id, so a stepper stays with its line when another line goes. Upsells
  // that are null stay null on the way to the menu, which can thus tell waiting from an empty
  // result; loaded ones are compared with the current cart at each render. The double negation of
  // the policy turns an empty text into false, as a bare string must not stand outside a Text.
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {cart.cart_items?.map((line) => (
        <CartItems key={line.id} item={line} />
      ))}
      <View style={styles.upsells}>
        <UpsellMenu data={upsells && missingIn(cart, upsells)} />
      </View>
      <InstructionRow onEdit={setAddInstruction} onClear={removeNote} />
      <CartOfferBox
        removeCoupon={() => refreshAfter(removeOffer())}
        getApplyCouponCode={() =>
          refreshAfter(applyOffer({ id: suggested?.id, code: suggested?.promotional_code }))
        }
        openCouponScreen={() => navigation.navigate('CouponsList')}
      />
      <BillRows
        openTokenDiscountInfo={({ tokens, rupees }) =>
          navigation.navigate('TokenDiscountInfoPopup', {
            tokens,
            tokensValueInRupees: rupees,
            maxRedemptionTokenPercentage,
            tokenToRupeesConversationInPercentage,
          })
        }
      />
      <SavingsOnCart totalSavings={totalSavings(cart)} activeRestaurant={activeRestaurant} />
      {!!policy && (
        <Press
          accessibilityRole="link"
          hitSlop={8}
          onPress={() => navigation.navigate('MyWebView', { url: policy })}
          style={styles.policy}
        >
          <Text style={textStyles.link}>{strings.lblViewCancellationPolicy}</Text>
          <Image source={imageRegistry.redArrow} style={styles.arrow} contentFit="contain" />
        </Press>
      )}
    </ScrollView>
  );
}

/**
 * The page's side padding of 5 and the strip's margin of -5 cancel each other out, so change them
 * together.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: percentOfWidth(5), paddingBottom: fontRatio(20) },
  // The strip scrolls from edge to edge.
  upsells: { marginHorizontal: percentOfWidth(-5) },
  policy: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: fontRatio(6),
    marginTop: fontRatio(20),
  },
  arrow: { width: fontRatio(12), height: fontRatio(12) },
});
