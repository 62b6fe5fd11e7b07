/*
 * Draws a close button across the whole upper edge of its parent. It holds no state; the press
 * goes to the caller, without the event.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { Press } from '../buttons/Press';
import { SmallPicture } from '../images/SmallPicture';

/** Leaves a page of photos and videos on a black ground, with a press anywhere along its upper edge. */
export function CloseMedia({ onPress }: { onPress: () => void }) {
  // The inset is added as padding, not as an offset, so the icon stays clear of the status bar
  // while the pressable area still begins at the very top.
  const { top } = useSafeAreaInsets();
  return (
    <Press
      accessibilityLabel="Close"
      onPress={() => onPress()}
      style={[styles.edge, { paddingTop: top + GAP }]}
    >
      <SmallPicture source={imageRegistry.closePopupProfile} style={styles.icon} />
    </Press>
  );
}

/**
 * Used above and below the icon; must be set before the styles that read it.
 */
const GAP = percentOfHeight(1);
const ICON = fontRatio(32);

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    alignItems: 'flex-end',
    paddingRight: percentOfWidth(4),
    paddingBottom: GAP,
  },
  icon: { width: ICON, height: ICON },
});
