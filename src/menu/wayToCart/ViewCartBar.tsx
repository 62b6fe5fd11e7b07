/*
 * Draws a bar with a single button that leads to the cart. It reads nothing from the store itself
 * and leaves the way there to onCartClick.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

/** The plain cart bar, as the search for a dish has it. */
export function ViewCartBar({ onCartClick }: { onCartClick: () => Promise<void> }) {
  // Where the inset is 0, the padding below the button equals the one above it.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + percentOfHeight(2) }]}>
      <PrimaryButton
        next
        item_count
        label={strings.lblViewCart.toUpperCase()}
        onPress={onCartClick}
      />
    </View>
  );
}

/**
 * There is no absolute position here: the bar takes up room in its parent's layout, and the parent
 * has to place it at the foot.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    paddingTop: percentOfHeight(2),
    borderTopLeftRadius: fontRatio(16),
    borderTopRightRadius: fontRatio(16),
    backgroundColor: colorPalette.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.15)',
  },
});
