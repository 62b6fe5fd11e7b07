/*
 * Announces an automatic change of outlet in a popup whose close gesture and button both call the
 * same `onClose`, so the owner can't tell which of them was used.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { AutoChangedOutlet } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { BottomPopup } from '@/ui/popups/BottomPopup';

interface Props {
  /**
   * Only `new_cart` is read from it: when truthy, the text gains a last sentence that asks to fill
   * the cart again.
   */
  autoChangedOutlet: AutoChangedOutlet;
  onClose: () => void;
}

/** Tells that another outlet has taken the place of the one that was chosen. */
export const OutletChanged = ({ autoChangedOutlet, onClose }: Props) => (
  <BottomPopup heading="Outlet updated" onClose={onClose}>
    <Text style={styles.text}>
      We have auto selected the <Text style={styles.nearest}>nearest outlet</Text> for you based on
      your location.
      {autoChangedOutlet.new_cart && ' Please add items to your cart again.'}
    </Text>
    <View style={styles.foot}>
      <PrimaryButton label="OK, GOT IT!" width={percentOfWidth(86)} onPress={onClose} />
    </View>
  </BottomPopup>
);

/**
 * Order counts in `text`: `color` follows the spread and so wins over a colour in `strongBody`,
 * while `marginVertical` comes before it and would give way.
 */
const styles = StyleSheet.create({
  text: {
    marginVertical: percentOfHeight(2),
    ...textStyles.strongBody,
    color: colorPalette.silver,
  },
  nearest: { color: colorPalette.green },
  foot: { alignItems: 'center' },
});
