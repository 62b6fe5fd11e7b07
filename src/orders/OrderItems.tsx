/*
 * Draws one row of an order: the food mark, the name with its quantity, the chosen options and the
 * price. Everything but the name and quantity depends on what the line carries, so the same row
 * serves the bare list of orders and the full bill.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { FoodItemTypeImage } from '@/menu/list/FoodItemTypeImage';

import type { OrderHistoryItem } from './historyTypes';
import type { OrderLine } from './summaryTypes';

interface Props {
  /** In the list of all orders a dish has neither options nor a price. */
  line: OrderHistoryItem['item_details'][number] & Partial<OrderLine>;
}

/** A dish of an order, and how many of it. */
export function OrderItems({ line }: Props) {
  // Missing and empty parts are dropped before joining, so no stray comma is left: 'Large' without
  // addons gives 'Large', and neither gives '', which draws no second text.
  const options = [line.variation, line.addons].filter(Boolean).join(', ');
  return (
    <View style={styles.row}>
      {line.item_attribute !== '' && (
        <View style={styles.mark}>
          <FoodItemTypeImage itemAttribute={line.item_attribute} />
        </View>
      )}
      <View style={styles.texts}>
        <Text style={textStyles.strongBody}>{`${line.item_name} x\u00a0${line.quantity}`}</Text>
        {!!options && <Text style={textStyles.detail}>{options}</Text>}
      </View>
      {line.total_price !== undefined && (
        <Text style={textStyles.strongBody}>{`₹${line.total_price}`}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: fontRatio(8) },
  mark: { height: textStyles.strongBody.lineHeight, justifyContent: 'center' },
  texts: { flex: 1 },
});
