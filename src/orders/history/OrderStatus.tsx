/*
 * Turns the status word of an order into a coloured label, with an icon where the table has one. A
 * word that isn't in the table draws nothing.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';

interface Look {
  label: string;
  color: string;
  /**
   * A function, so the image is looked up when the label is drawn and not when the table is built.
   */
  icon?: () => number;
}

/**
 * The keys are compared with the backend's words letter for letter, so "delivered" would find
 * nothing.
 */
const LOOKS: Record<string, Look> = {
  PROORDER: { label: strings.lblPreOrder, color: colorPalette.pureWhite },
  Delivered: {
    label: strings.lblDelivered,
    color: colorPalette.green,
    icon: () => imageRegistry.orderCheckCircleGreen,
  },
  Cancelled: {
    label: strings.lblCancelled,
    color: colorPalette.meatRed,
    icon: () => imageRegistry.orderCancelCircleRed,
  },
  Processing: { label: strings.lblProcessing, color: colorPalette.slate },
};

/** How far an order is, where there is a word for it. */
export function OrderStatus({ status = '' }: { status?: string }) {
  // A plain lookup would also find inherited names: "constructor" would yield a function instead
  // of a look.
  const look = Object.hasOwn(LOOKS, status) ? LOOKS[status] : undefined;
  if (!look) return null;
  // The pre-order label is white and would vanish on the white card, hence its black box.
  return (
    <View style={[styles.row, status === 'PROORDER' && styles.box]}>
      {look.icon && <Image source={look.icon()} style={styles.icon} contentFit="contain" />}
      <Text style={[textStyles.strongBody, { color: look.color }]}>{look.label}</Text>
    </View>
  );
}

const ICON = fontRatio(14);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(4) },
  box: {
    paddingHorizontal: fontRatio(6),
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.black,
  },
  icon: { width: ICON, height: ICON },
});
