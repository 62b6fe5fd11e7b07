/*
 * Turns one referral record into at most two blocks: a line of totals for rewards already
 * redeemed, and a strip of coupon cards in which locked places follow the usable ones. It keeps no
 * state and fetches nothing, so what it shows is worked out from `user_details` at each render.
 * With nothing redeemed and no coupon, usable or locked, it draws nothing.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { rupees } from '@/core/text/rupees';
import { CardStrip } from '@/listings/cards/CardStrip';

import { ReferCouponCard } from '../ReferCouponCard';
import type { UserReferral } from '../types';

/** What the invited friends have brought: coupons that were used, can be used, or are on their way. */
export function ReferCouponsView({ referralData }: { referralData: UserReferral }) {
  const {
    referred_friends: friends,
    available_coupons: available,
    available_coupons_savings: worth,
    rewards_redeemed: redeemed,
    total_saved: saved,
  } = referralData.user_details;
  // Each friend counts for one coupon, and what is neither redeemed nor available is still locked:
  // 5 friends, 1 redeemed and 2 available leave 2. The floor of zero is needed because 1 friend
  // with 2 redeemed would give -1, and `Array(-1)` throws.
  const locked = Math.max(0, friends.length - redeemed - available.length);
  // A null stands for a locked coupon. Its card gets an empty code and title, and its key falls
  // back to its index because it has no promo code. The length of this list is also the number on
  // display and decides whether there is a slider: 2 usable and 2 locked show 4.
  const coupons = [...available, ...Array<null>(locked).fill(null)];

  return (
    <>
      {redeemed > 0 && (
        <View style={styles.row}>
          <View style={styles.texts}>
            <Text style={textStyles.cardTitle}>Your rewards redeemed</Text>
            <Text style={textStyles.body}>
              Yay! You’ve <Text style={styles.saved}>saved {rupees(saved)}</Text> in through
              referrals till now.
            </Text>
          </View>
          <Text style={styles.count}>{redeemed}</Text>
        </View>
      )}
      {coupons.length > 0 && (
        <>
          <View style={styles.band} />
          <View style={styles.row}>
            <View style={styles.texts}>
              <Text style={textStyles.cardTitle}>Coupons available to redeem</Text>
              {worth > 0 && (
                <Text style={textStyles.body}>
                  Coupons worth {rupees(worth)} available to redeem.
                </Text>
              )}
            </View>
            <Text style={styles.count}>{coupons.length}</Text>
          </View>
          <View style={styles.strip}>
            <CardStrip
              data={coupons}
              keyOf={(coupon, index) => coupon?.promo_code ?? index}
              itemWidth={percentOfWidth(90)}
              gap={fontRatio(8)}
              hasSlider={coupons.length > 1}
              renderItem={(coupon) => (
                <ReferCouponCard
                  couponCode={coupon?.promo_code ?? ''}
                  offerSavingTitle={
                    coupon ? `${coupon.savings_title}.Valid till ${coupon.expiry_date}.` : ''
                  }
                  isLocked={!coupon}
                />
              )}
            />
          </View>
        </>
      )}
    </>
  );
}

/**
 * `texts` takes the width that the count leaves, so long sentences wrap instead of pushing the
 * number out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: fontRatio(14),
  },
  texts: { flex: 1, gap: fontRatio(2) },
  saved: { fontFamily: fontFamilies.secondarySemiBold, color: colorPalette.green },
  count: {
    fontFamily: fontFamilies.sofiaExtraBold,
    fontSize: fontRatio(34),
    lineHeight: fontRatio(40),
    color: colorPalette.eggPlant,
  },
  band: { height: fontRatio(8), backgroundColor: colorPalette.ligthGrey },
  strip: { paddingBottom: fontRatio(16) },
});
