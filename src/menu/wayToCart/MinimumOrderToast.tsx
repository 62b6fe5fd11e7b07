/*
 * Shows the minimum order value and the amount still missing, worked out anew when the subtotal in
 * the store changes. The caller decides when it appears, and touches pass through it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

/** Says how much is missing before the outlet takes the order. */
export function MinimumOrderToast({ minimum }: { minimum: number }) {
  const subTotal = useAppSelector(({ cartReducer }) => cartReducer.cart.sub_total);
  // A minimum of 200 and a subtotal of 149.5 give 50.50. Without a subtotal the whole minimum is
  // missing and is shown as it came, without decimals being added.
  const missing = subTotal === undefined ? minimum : (minimum - subTotal).toFixed(2);
  return (
    <View pointerEvents="none" style={styles.box}>
      <Text accessibilityRole="alert" style={styles.text}>
        {`${strings.lblMinOrderValue} ₹${minimum}. ${strings.lblPleaseAddAdditional}${missing}${strings.lblPleaseAddAdditionalRest}`}
      </Text>
    </View>
  );
}

/**
 * Centred by alignSelf, the box is as wide as its text, and the margins keep a long text off the
 * window's edges.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    bottom: percentOfHeight(6),
    alignSelf: 'center',
    marginHorizontal: percentOfWidth(5),
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: percentOfHeight(0.5),
    borderRadius: percentOfWidth(1),
    backgroundColor: colorPalette.darkBlack,
  },
  text: {
    textAlign: 'center',
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: percentOfHeight(1.5),
    lineHeight: percentOfHeight(2.2),
    color: colorPalette.white,
  },
});
