/*
 * Lays out the bill from top to bottom: dishes, charges, taxes, then the payment method with the
 * amount paid. The amounts come ready from the order and from billRows; nothing is added up here.
 * The only state is whether the single taxes are unfolded under their total.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TaxesLabel } from '@/cart/page/TaxesLabel';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { OrderItems } from '../OrderItems';
import type { OrderSummary } from '../summaryTypes';
import { chargeRows, taxRows, type BillRow } from './billRows';

/** What was ordered, and how the total came about. */
export function OrderBill({ order }: { order: OrderSummary }) {
  // Starts folded, so at first only the sum of the taxes is seen. TaxesLabel gets both the value
  // and its setter and does the switching.
  const [showsTaxes, setShowsTaxes] = useState(false);
  // Undefined without tax details. The row with the switch is then left out, so the single taxes
  // can't be unfolded either. A total of 0 is still shown, as ₹0.
  const taxes = order.tax_details?.total;
  // Dishes and taxes are keyed by their place, as a dish may lack an id and tax names may repeat.
  // Charges are keyed by label, so the labels from chargeRows have to differ from each other.
  return (
    <View style={styles.bill}>
      {order.item_details.map((line, place) => (
        <OrderItems key={place} line={line} />
      ))}
      <DashBorder />
      {chargeRows(order).map((row) => (
        <Row key={row.label} row={row} color={row.isSaving ? styles.saving : undefined} />
      ))}
      {taxes !== undefined && (
        <View style={styles.row}>
          <TaxesLabel isOpen={showsTaxes} setIsOpen={setShowsTaxes} />
          <Text style={textStyles.body}>{`₹${taxes}`}</Text>
        </View>
      )}
      {showsTaxes &&
        taxRows(order).map((row, place) => <Row key={place} row={row} color={styles.quiet} />)}
      <DashBorder />
      <View style={styles.row}>
        <Text style={[textStyles.label, styles.text]}>
          {`${strings.lblPaidVia} ${order.payment_method}:`}
        </Text>
        {order.gross_amount !== undefined && (
          <Text style={textStyles.cardTitle}>{`₹${order.gross_amount}`}</Text>
        )}
      </View>
    </View>
  );
}

/**
 * The colour stands last in both style lists and so wins over the body style. Without one, the
 * text keeps its usual colour.
 */
const Row = ({ row, color }: { row: BillRow; color?: { color: string } }) => (
  <View style={styles.row}>
    <Text style={[textStyles.body, styles.text, color]}>{row.label}</Text>
    <Text style={[textStyles.body, color]}>{row.amount}</Text>
  </View>
);

const styles = StyleSheet.create({
  bill: { gap: fontRatio(10) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: fontRatio(10),
  },
  text: { flex: 1 },
  saving: { color: colorPalette.eggPlant },
  quiet: { color: colorPalette.slate },
});
