/*
 * Draws a white card at the foot of a dimmed page, for a route that lies over another. Upright, a
 * `Veil` fills the room above the card; turned, it covers the whole page behind it. The veil (if
 * enabled), the round button and Escape all end in the same `onClose`. The component keeps no
 * state of its own and leaves the actual closing to its caller.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { percentOfWidth } from '@/core/tables/windowShare';
import { useEscapeKey } from '@/platform/escapeKey';
import { IconButton } from '@/ui/buttons/IconButton';
import { TurnedScroll } from '@/ui/frame/TurnedScroll';

import { turnedStyles } from './turnedStyles';
import { Veil } from './Veil';

interface Props {
  onClose: () => void;
  /**
   * Left out, the veil is still drawn but disabled, which leaves the button and Escape as ways
   * out.
   */
  closesOnTouchBeside?: boolean;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  /** As in `PopupCard`. */
  hasList?: boolean;
  children: ReactNode;
}

/** For a route of its own that lies over another page: a card at the foot, and a way to close it. */
export function CardOverPage({
  onClose,
  closesOnTouchBeside = false,
  style,
  hasList = false,
  children,
}: Props) {
  const { isTurned } = useRoom();
  // On a turned screen `TurnedScroll` stands between the card and its children, so the card's
  // `alignItems` has to be handed on to it. Without a `style`, `flatten` gives undefined, hence
  // the empty object.
  const { alignItems } = StyleSheet.flatten(style) ?? {};
  // Where `bottom` is 0, the card falls back on `percentOfWidth(5)`, the same as at its sides.
  const { top, bottom } = useSafeAreaInsets();
  const isInFront = useIsFocused();
  // Cards can be stacked, and those behind stay mounted with this hook in place. Only the focused
  // one answers, so that one press closes one card.
  useEscapeKey(() => {
    if (isInFront) onClose();
  });

  return (
    <View accessibilityViewIsModal style={[styles.page, { paddingTop: top + fontRatio(20) }]}>
      <Veil
        disabled={!closesOnTouchBeside}
        style={isTurned ? StyleSheet.absoluteFill : styles.outside}
        onPress={onClose}
      />
      <View
        style={[
          styles.card,
          isTurned && [turnedStyles.card, styles.low],
          { paddingBottom: bottom || percentOfWidth(5) },
          style,
        ]}
      >
        {isTurned && !hasList ? (
          <TurnedScroll style={{ alignItems }}>{children}</TurnedScroll>
        ) : (
          children
        )}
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

/**
 * Upright, `outside` takes the free room and so pushes the card down. Turned, the veil is absolute
 * and takes none, so `low` does the pushing with its auto margin.
 */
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
  low: { marginTop: 'auto' },
  close: {
    position: 'absolute',
    top: -CLOSE / 2,
    right: percentOfWidth(5),
  },
});
