/*
 * Draws one transaction as a row, with its message, date and time on the left and a TokenPill on
 * the right. The transaction type decides the sign, the background and whether the coin is grey,
 * while the number is passed on as it came.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';

import type { TokenTransaction } from '../types';
import { TokenPill } from './TokenPill';

/**
 * The keys are the three types that the reader of transactions names. Redeemed and expired tokens
 * share the minus, so the colour and the grey coin tell them apart.
 */
const SIGNS = {
  earn: { sign: '+', color: colorPalette.accentGreen },
  redeem: { sign: '-', color: colorPalette.accentRed },
  expire: { sign: '-', color: colorPalette.newLightGrey },
};

/** What came or went, and for what. */
export function TransactionItem({ transaction }: { transaction: TokenTransaction }) {
  const { message, created_date: date, created_time: time, transaction_type: type } = transaction;
  // A transaction without a type falls back to the empty object: sign becomes '' and color stays
  // undefined, so 20 tokens show as a plain "20" on no background.
  const { sign = '', color } = (type && SIGNS[type]) ?? {};
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={textStyles.strongBody}>
          {message}
        </Text>
        <Text style={textStyles.detail}>{`${date} • ${time}`}</Text>
      </View>
      <TokenPill
        tokens={transaction.no_of_tokens}
        sign={sign}
        color={color}
        isGrey={type === 'expire'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    marginHorizontal: percentOfWidth(5),
    paddingVertical: fontRatio(12),
    borderBottomWidth: 1,
    borderBottomColor: colorPalette.borderSilver,
  },
  texts: { flex: 1, gap: fontRatio(2) },
});
