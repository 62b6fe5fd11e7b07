/*
 * Shows an address search in a sheet whose visibility is up to the caller. Dismissing the sheet,
 * going back, picking an address and the close button all end in the same `onClose`, while `onMap`
 * is passed through as it is. The inner `Sheet` follows the keyboard and sizes itself by it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { SearchAddress } from '@/location/placeSearch/SearchAddress';
import type { MapCoordinates } from '@/location/types';
import { onKeyboardChange } from '@/platform/keyboard/keyboard';
import { IconButton } from '@/ui/buttons/IconButton';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

interface Props {
  isVisible: boolean;
  /** An address was picked, or nothing is to change. */
  onClose: () => void;
  /** The pin comes next, at a place that was found or where the device is. */
  onMap: (coordinates?: MapCoordinates) => void;
}

/** Lets the person look around another address without leaving the map. */
export function AddressSheet({ isVisible, onClose, onMap }: Props) {
  return (
    <SlidingSheet toTheEdge isTall isVisible={isVisible} onDismiss={onClose}>
      <Sheet onClose={onClose} onMap={onMap} />
    </SlidingSheet>
  );
}

/**
 * Keeps the keyboard's height in here, so that a change of it renders the content anew and not the
 * `SlidingSheet` around it.
 */
function Sheet({ onClose, onMap }: Omit<Props, 'isVisible'>) {
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  // What `onKeyboardChange` returns serves React as the effect's cleanup, and the empty
  // dependencies keep it to one subscription per mount.
  useEffect(() => onKeyboardChange(({ height }) => setKeyboardHeight(height)), []);
  // While the keyboard is up the sheet grows from 60 to 90 percent of the height and pads its foot
  // by the keyboard's height, so that the content ends above the keys. A height of 0 undoes both.
  return (
    <View
      style={[
        styles.sheet,
        { height: percentOfHeight(keyboardHeight > 0 ? 90 : 60), paddingBottom: keyboardHeight },
      ]}
    >
      <View style={styles.content}>
        <SearchAddress isInSheet onBack={onClose} onPicked={onClose} onMap={onMap} />
      </View>
      <IconButton
        label="Close"
        icon={imageRegistry.popupClose}
        size={fontRatio(24)}
        onPress={onClose}
        style={styles.close}
      />
    </View>
  );
}

const CORNER = fontRatio(10);

/**
 * The close button sticks out above the sheet's top edge. That is why `content`, which lies beside
 * the button, does the clipping to the round corners: `overflow: 'hidden'` on `sheet` would cut
 * the button off.
 */
const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: colorPalette.white,
  },
  content: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
  },
  close: { position: 'absolute', top: -fontRatio(12), right: percentOfWidth(5) },
});
