/*
 * Draws the bill from the cart in the store: the rows of billRows, the single taxes if they are
 * unfolded, a dashed line and the total. The amounts come ready from cartSums, and the total is
 * the cart's own gross_amount, not a sum made here. The only local state is whether the taxes are
 * unfolded. A press on the token row hands the redeemed tokens to the caller, who explains them.
 */
import { Image } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { rupees } from '@/core/text/rupees';
import { Press } from '@/ui/buttons/Press';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { FreeDeliveryNudge } from '../offers/FreeDeliveryNudge';
import { billRows, taxRows, tokensFor, type BillRow, type RedeemedTokens } from './cartSums';
import { TaxesLabel } from './TaxesLabel';

interface Props {
  /** Explains what the tokens take off. */
  openTokenDiscountInfo: (redeemed: RedeemedTokens) => void;
}

/** How the total comes about. */
export function BillRows({ openTokenDiscountInfo }: Props) {
  // Shared by two places: TaxesLabel gets it with its setter, and the rows of single taxes below
  // the others depend on it.
  const [showsTaxes, setShowsTaxes] = useState(false);
  const cart = useAppSelector(({ cartReducer }) => cartReducer.cart);
  const tokensPerRupee = useAppSelector(
    ({ tokenReducer }) => tokenReducer.tokenToRupeesConversationInPercentage,
  );
  // A cart without token_amount counts as one with 0 tokens' worth. The result serves both the
  // label and the press, so the explanation speaks of the same tokens as the row.
  const redeemed = tokensFor(cart.token_amount ?? 0, tokensPerRupee);

  // Only rows that need more than plain text have an entry here. Any other name finds undefined
  // and falls back to row.label, so a new kind of row needs no change here.
  const labels: { [Name in BillRow['name']]?: ReactNode } = {
    tokens: (
      <Press
        accessibilityLabel={`Token discount, ${redeemed.shown} tokens`}
        hitSlop={8}
        style={styles.label}
        onPress={() => openTokenDiscountInfo(redeemed)}
      >
        <Text style={textStyles.body}>{'Token discount ('}</Text>
        <Image source={imageRegistry.coinIcon} style={styles.coin} contentFit="contain" />
        <Text style={textStyles.body}>{`${redeemed.shown}) `}</Text>
        <Image source={imageRegistry.imgInfo} style={styles.coin} contentFit="contain" />
      </Press>
    ),
    taxes: <TaxesLabel isOpen={showsTaxes} setIsOpen={setShowsTaxes} />,
  };

  // The nudge stands in the group of the delivery row, so it keeps closer to it (a gap of 4) than
  // the next row does (8). A row with a former amount shows that first, struck through, and then
  // the current one. The tax rows follow after all the others, keyed by place, so two taxes may
  // have the same label.
  return (
    <View style={styles.bill}>
      {billRows(cart).map((row) => (
        <View key={row.name} style={styles.group}>
          <View style={styles.row}>
            {labels[row.name] ?? (
              <Text style={[styles.text, row.isSaving && styles.saving]}>{row.label}</Text>
            )}
            <Text style={[styles.amount, row.isSaving && styles.saving]}>
              {row.before !== undefined && (
                <>
                  <Text style={styles.before}>{row.before}</Text>{' '}
                </>
              )}
              {row.amount}
            </Text>
          </View>
          {row.name === 'delivery' && <FreeDeliveryNudge />}
        </View>
      ))}
      {showsTaxes &&
        taxRows(cart).map(({ label, amount }, place) => (
          <View key={place} style={styles.row}>
            <Text style={[styles.text, styles.quiet]}>{label}</Text>
            <Text style={[styles.amount, styles.quiet]}>{amount}</Text>
          </View>
        ))}
      <DashBorder />
      <View style={styles.row}>
        <Text style={textStyles.cardTitle}>{strings.lblTotal}</Text>
        <Text style={textStyles.cardTitle}>{rupees(cart.gross_amount)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bill: { gap: fontRatio(8) },
  group: { gap: fontRatio(4) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: fontRatio(10),
  },
  label: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    alignItems: 'center',
    gap: fontRatio(3),
  },
  text: { ...textStyles.body, flexShrink: 1 },
  // In a narrow column its minus would stand alone above it.
  amount: { ...textStyles.body, flexShrink: 0 },
  saving: { color: colorPalette.green },
  before: { textDecorationLine: 'line-through', color: colorPalette.slate },
  quiet: { color: colorPalette.slate },
  coin: { width: fontRatio(12), height: fontRatio(12) },
});
