/*
 * Draws a bar with a message and a refresh button at the bottom edge of its parent. It keeps no
 * state: the caller decides when it is mounted and what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { AlertText } from '@/ui/frame/AlertText';

/** Stands where the cart bar would, while nobody can say whether the outlet takes the order. */
export function CheckAgainBar({ onPress }: { onPress: () => void }) {
  // The inset goes into the padding, not the position, so the white background reaches the edge
  // while the text and the button stay above the system's area.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + percentOfHeight(1.5) }]}>
      <AlertText style={styles.text}>We couldn’t check whether they can take your order.</AlertText>
      <PrimaryButton
        label={strings.lblRefresh.toUpperCase()}
        width={percentOfWidth(30)}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * The text has flex: 1 and takes the width that the button leaves, wrapping when it is too long.
 * The negative offset throws the shadow upwards, onto the list.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(4),
    paddingTop: percentOfHeight(1.5),
    paddingHorizontal: percentOfWidth(5),
    borderTopLeftRadius: percentOfWidth(4),
    borderTopRightRadius: percentOfWidth(4),
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 -2px 10px rgba(0, 0, 0, 0.15)',
  },
  text: { ...textStyles.body, flex: 1 },
});
