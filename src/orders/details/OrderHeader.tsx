/*
 * Draws the top row of the order page: the back arrow, two lines that identify the order, and the
 * support button. It decides nothing about either press and passes both to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { IconButton } from '@/ui/buttons/IconButton';

import type { OrderSummary } from '../summaryTypes';

interface Props {
  order: OrderSummary;
  /**
   * The parent gives the same function to its own handling of back, so the arrow shouldn't get a
   * behaviour of its own.
   */
  onBack: () => void;
  onSupport: () => void;
}

/** Which order this is, between the ways back and to support. */
export function OrderHeader({ order, onBack, onSupport }: Props) {
  // Whatever isn't exactly 'delivery' is worded as a pickup, 'take_away' among them.
  const kind = order.visit_type === 'delivery' ? 'Delivery' : 'Pick up';
  // The word follows the number of lines, while the number shown beside it is items_count. One
  // dish ordered three times reads '3 item', two different dishes get the plural.
  const items = order.item_details.length > 1 ? strings.lblItems.toLowerCase() : 'item';
  return (
    <View style={styles.row}>
      <BackArrow size={fontRatio(26)} onPress={onBack} />
      <View style={styles.texts}>
        <Text accessibilityRole="header" numberOfLines={1} style={textStyles.heading}>
          {`${kind} ${strings.lblOrder.toLowerCase()} #${order.id}`}
        </Text>
        <Text numberOfLines={1} style={textStyles.detail}>
          {`${order.placed_time} | ${order.items_count} ${items}`}
        </Text>
      </View>
      <IconButton
        label={strings.lblSupport}
        icon={imageRegistry.orderSupport}
        size={ICON}
        onPress={onSupport}
      />
    </View>
  );
}

/**
 * May stand below the component, which reads it only when it renders.
 */
const ICON = fontRatio(32);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: fontRatio(10),
    borderBottomWidth: 1,
    borderBottomColor: colorPalette.borderSilver,
  },
  texts: { flex: 1 },
});
