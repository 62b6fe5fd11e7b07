import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { textStyles } from '@/core/tables/textStyles';

const rupees = (amount: number): string => `₹${amount.toFixed(2)}`;

interface Props {
  price?: number;
  /** What is left of it after an offer: a lower price, or a word. Missing when no offer touches it. */
  reduced?: number | string;
  style?: StyleProp<TextStyle>;
}

/** What a dish or an option costs and, struck, what it cost before. */
export const DishPrice = ({ price = 0, reduced, style }: Props) => (
  <Text style={[textStyles.strongBody, style]}>
    <Text style={reduced !== undefined && styles.before}>{rupees(price)}</Text>
    {reduced !== undefined && (
      <Text style={styles.reduced}> {typeof reduced === 'number' ? rupees(reduced) : reduced}</Text>
    )}
  </Text>
);

const styles = StyleSheet.create({
  before: { color: colorPalette.slate, textDecorationLine: 'line-through' },
  reduced: { color: colorPalette.green },
});
