import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { browserStyle } from '@/platform/browserStyle';
import { isTyping } from '@/platform/keyboard/keyboard';
import { onKey } from '@/platform/keyboard/keys';
import { Press } from '@/ui/buttons/Press';
import { panY } from '@/ui/carousel/panStyles';
import { useAxisDrag } from '@/ui/carousel/useAxisDrag';
import { OnBackPress } from '@/ui/frame/OnBackPress';
import { useEver } from '@/ui/frame/useEver';
import { useKeyboardVisibility } from '@/ui/inputs/useKeyboardVisibility';

import type { Sheet } from './useDraggedSheet';

interface Props {
  sheet: Sheet;
  /** Drawn before anybody has opened it, for a picture of the page. */
  isNeeded?: boolean;
  /** A list that scrolls by itself. It gets all the room between the handle and the footer. */
  children: ReactNode;
  /** Stays in sight wherever the sheet stands. */
  footer?: ReactNode;
}

/**
 * Slides up over a part of its page and follows the finger. The page below stays in use. It is drawn
 * once somebody wants to see it. Its handle, the page, Escape and the back button close it.
 */
export function DraggedSheet({ sheet, isNeeded = false, children, footer }: Props) {
  const insets = useSafeAreaInsets();
  const { isKeyboardVisible } = useKeyboardVisibility();
  const [footerHeight, setFooterHeight] = useState(0);
  const { point, isStill, isVisible, top, tops } = sheet;
  const isClosed = point === 'closed' && isStill;
  const isLeaving = point === 'closed';
  const canRise = tops.full < tops.open;
  const isDrawn = useEver(!isClosed || isNeeded);
  const dragHandlers = useAxisDrag({
    horizontal: false,
    onDrag: sheet.drag,
    onRelease: sheet.release,
  });
  useEscape(isVisible && !isLeaving, () => sheet.moveTo('closed'));
  if (!isDrawn) return null;

  /** So much of the open sheet lies below the screen. */
  const below = tops.open - tops.full;
  const press = () => {
    if (canRise) sheet.moveTo(point === 'full' ? 'open' : 'full');
    else sheet.moveTo('closed');
  };
  const between = (inputRange: number[], outputRange: number[]) =>
    top.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isVisible}
      // Or a phone would take everything out of it and back as it opens and closes.
      collapsable={false}
      aria-hidden={isClosed}
      importantForAccessibility={isClosed ? 'no-hide-descendants' : 'auto'}
      style={[styles.layer, isClosed && styles.unseen]}
    >
      <Animated.View
        style={[styles.backdrop, { opacity: between([tops.open, tops.closed], [1, 0]) }]}
      >
        <Pressable
          aria-hidden
          tabIndex={-1}
          style={styles.fill}
          onPress={() => sheet.moveTo('closed')}
        />
      </Animated.View>
      <Animated.View
        onFocus={() => {
          if (isTyping()) sheet.extend();
        }}
        style={[
          styles.sheet,
          {
            marginTop: tops.full,
            transform: [{ translateY: Animated.subtract(top, tops.full) }],
          },
        ]}
      >
        <View {...dragHandlers} style={panY}>
          <Press
            accessibilityLabel={!canRise ? 'Close' : point === 'full' ? 'Show less' : 'Show more'}
            onPress={press}
            style={styles.handle}
          >
            <View style={styles.grip} />
          </Press>
        </View>
        <View
          style={[
            styles.fill,
            { marginBottom: footerHeight + (isStill && point === 'open' ? below : 0) },
          ]}
        >
          {children}
        </View>
        <Animated.View
          onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
          style={[
            styles.footer,
            {
              paddingBottom: isKeyboardVisible ? 0 : insets.bottom,
              transform: [{ translateY: between([tops.full, tops.open], [0, -below]) }],
            },
          ]}
        >
          {footer}
        </Animated.View>
      </Animated.View>
      {isVisible && !isLeaving && <OnBackPress goBack={() => sheet.moveTo('closed')} />}
    </KeyboardAvoidingView>
  );
}

/** Also from the fields in the sheet, which let no key out. */
function useEscape(isOn: boolean, close: () => void): void {
  const press = useEffectEvent((key: string) => {
    if (key === 'Escape') close();
    return key === 'Escape';
  });
  useEffect(() => (isOn ? onKey((key) => press(key)) : undefined), [isOn]);
}

const ROUND = fontRatio(16);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'box-none',
    // A browser would scroll the page up to a field that gets the cursor while the sheet is still below.
    ...browserStyle({ overflow: 'clip' }),
  },
  // The Tab key would lead into it.
  unseen: browserStyle({ visibility: 'hidden' }) ?? {
    // Some phones are higher than their window says, and touches find what is transparent.
    top: 200,
    bottom: -200,
    pointerEvents: 'none',
  },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#00000033' },
  fill: { flex: 1 },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: ROUND,
    borderTopRightRadius: ROUND,
    backgroundColor: colorPalette.pureWhite,
    // Some photos are as white as the sheet.
    boxShadow: '0 -2px 12px #00000040',
  },
  handle: { height: fontRatio(30), alignItems: 'center', justifyContent: 'center' },
  grip: {
    width: percentOfWidth(12),
    height: 4,
    borderRadius: 2,
    backgroundColor: colorPalette.textPlaceHolderColor,
  },
  footer: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: colorPalette.pureWhite,
  },
});
