/*
 * Lists the coupons for the cart and applies one, either picked from the list or typed as a code.
 * Both ways run through `apply`, which hands the work to `applyCoupon` and acts on its outcome: go
 * back to the page before, open a sheet for a missing gift, or show a refusal at the input field.
 * When the gift has been added, the same coupon goes through `apply` again. While an attempt runs,
 * a loader is drawn and further attempts are dropped.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { usePagedList } from '@/core/paging/usePagedList';
import { store } from '@/core/store/store';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { ListFoot } from '@/ui/loader/ListFoot';
import { Loader } from '@/ui/loader/Loader';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import type { MenuItem } from '../itemTypes';
import type { Offer } from '../offerTypes';
import { ItemDetails } from '../options/ItemDetails';
import { applyCoupon, fetchCoupons } from './applyCoupon';
import { CouponInputBox } from './CouponInputBox';
import { CouponItem } from './CouponItem';

/**
 * A typed code has no offer, so its id and type are reported as empty text and the code comes from
 * what was typed. An offer with an empty code falls back to the typed text too.
 */
function reportApplied(offer: Offer | null, typed: string, saved: number | undefined): void {
  const { activeRestaurant, cartId } = store.getState().cartReducer;
  void combinedEvents('apply_offer', {
    Offer_ID: offer?.id ?? '',
    Offer_type: offer?.category ?? '',
    Promo_code: offer?.promotional_code || typed,
    Discount_amount: saved,
    Discount_value: saved,
    Merchant_ID: activeRestaurant.id,
    Merchant_name: activeRestaurant.name,
    Chain_ID: activeRestaurant.chain_id,
    Cart_ID: cartId,
    currency: 'INR',
    Status: 'Success',
  });
}

/** A dish that a coupon gives, being chosen. It stays drawn while its sheet slides out. */
interface Gift {
  item: MenuItem;
  offer: Offer | null;
  /**
   * Kept apart from the gift itself, so that closing can start while the dish is still there to
   * draw.
   */
  isOpen: boolean;
}

/** The coupons for the open cart, and a field for those that came another way. */
export default function CouponListScreen({ navigation }: ScreenProps<'CouponsList'>) {
  const coupons = usePagedList<Offer>({
    load: async (_, signal) => {
      const items = await fetchCoupons(signal);
      // The coupons come as a single page. A missing result is passed on as it is, not turned into
      // an empty page, so that a failed load isn't taken for having no coupons.
      return items && { items, hasNextPage: false };
    },
  });
  const [isApplying, setIsApplying] = useState(false);
  const [code, setCode] = useState('');
  /** Null while nothing is wrong with the field. */
  const [refusal, setRefusal] = useState<string | null>(null);
  const [gift, setGift] = useState<Gift | null>(null);

  // Null stands for the typed code.
  async function apply(offer: Offer | null): Promise<void> {
    if (isApplying) return;
    setIsApplying(true);
    const outcome = await applyCoupon(offer, code);
    setIsApplying(false);
    switch (outcome.kind) {
      case 'applied':
        reportApplied(offer, code, outcome.saved);
        // The person may have left while the request ran. Going back then would close some other
        // page.
        if (navigation.isFocused()) navigation.goBack();
        return;
      case 'giftMissing':
        return setGift({ item: outcome.gift, offer, isOpen: true });
      case 'refused':
        // A refused coupon from the list lands here as well, so its message also appears at the
        // input field.
        setRefusal(outcome.message);
    }
  }

  const closeGift = (isAdded?: boolean) => {
    // Only the flag changes, and the dish stays for the closing animation. With no gift the state
    // remains null.
    setGift((now) => now && { ...now, isOpen: false });
    // `gift` is still the value from this render, so its offer can be read after the update above.
    // For a typed code that offer is null, and the text in the field is sent again.
    if (isAdded && gift) void apply(gift.offer);
  };

  return (
    <Page>
      <NewCommonHeader title={strings.btnApplyCoupon} backButton={() => navigation.goBack()} />
      <KeyboardAvoidingView
        stickyFooter={
          <CouponInputBox
            couponCode={code}
            errorMsg={refusal}
            setCouponCode={(text) => {
              setCode(text);
              setRefusal(null);
            }}
            applyCoupon={() => void apply(null)}
          />
        }
      >
        {coupons.items.map((coupon) => (
          <CouponItem key={coupon.id} item={coupon} applyFilter={() => void apply(coupon)} />
        ))}
        <ListFoot
          list={coupons}
          skeleton={<View style={[skeletonStyles.block, styles.skeleton]} />}
          empty={<Text style={styles.empty}>{strings.lblCouponNotAvailableMessage}</Text>}
        />
      </KeyboardAvoidingView>
      {isApplying && <Loader loading />}
      {gift && (
        <ItemDetails freeItem visible={gift.isOpen} itemDetails={gift.item} onClose={closeGift} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  skeleton: { height: fontRatio(114), borderRadius: fontRatio(8) },
  empty: { ...textStyles.body, marginTop: percentOfHeight(30), textAlign: 'center' },
});
