import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { useEscapeKey } from '@/platform/escapeKey';
import { IconButton } from '@/ui/buttons/IconButton';

interface Props {
  onClose: () => void;
  closesOnTouchBeside?: boolean;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** For a route of its own that lies over another page: a card at the foot, and a way to close it. */
export function CardOverPage({ onClose, closesOnTouchBeside = false, style, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const isInFront = useIsFocused();
  useEscapeKey(() => {
    if (isInFront) onClose();
  });

  return (
    <View accessibilityViewIsModal style={[styles.page, { paddingTop: top + fontRatio(20) }]}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        disabled={!closesOnTouchBeside}
        style={styles.outside}
        onPress={onClose}
      />
      <View style={[styles.card, { paddingBottom: bottom || percentOfWidth(5) }, style]}>
        {children}
        <IconButton
          label="Close"
          icon={imageRegistry.imgRoundClose}
          size={CLOSE}
          onPress={onClose}
          style={styles.close}
        />
      </View>
    </View>
  );
}

const CLOSE = fontRatio(30);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorPalette.modalBackground },
  outside: { flex: 1 },
  card: {
    flexShrink: 1,
    paddingTop: fontRatio(22),
    paddingHorizontal: percentOfWidth(5),
    borderTopLeftRadius: fontRatio(16),
    borderTopRightRadius: fontRatio(16),
    backgroundColor: colorPalette.pureWhite,
  },
  close: {
    position: 'absolute',
    top: -CLOSE / 2,
    right: percentOfWidth(5),
  },
});
