import { useState, type ReactNode } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Platform,
  Pressable,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isTyping } from '@/platform/keyboard/keyboard';
import { Press } from '@/ui/buttons/Press';
import { panY } from '@/ui/carousel/panStyles';
import { useAxisDrag } from '@/ui/carousel/useAxisDrag';
import { useKeyboardVisibility } from '@/ui/inputs/useKeyboardVisibility';

import { CLOSED_TOP, HALF_TOP } from './sheetPoints';
import type { Sheet } from './useCommentsSheet';

interface Props {
  sheet: Sheet;
  /** Of a page in view: the others leave the keyboard alone. */
  isVisible: boolean;
  /** A shared story is a picture of the post as it stands here, seen or not. */
  isNeeded: boolean;
  /** Somebody writes in the sheet. */
  onTyping: () => void;
  /** A list that scrolls by itself. It gets all the room between the handle and the footer. */
  children: ReactNode;
  footer: ReactNode;
}

/** The comments of a post over its photos. They are drawn once somebody wants to see them. */
export function CommentsSheet({ sheet, isVisible, isNeeded, onTyping, children, footer }: Props) {
  const insets = useSafeAreaInsets();
  const { isKeyboardVisible } = useKeyboardVisibility();
  const [footerHeight, setFooterHeight] = useState(0);
  const { point, isStill, top } = sheet;
  const isClosed = point === 'closed' && isStill;
  const [wasOpened, setWasOpened] = useState(false);
  if ((!isClosed || isNeeded) && !wasOpened) setWasOpened(true);
  const dragHandlers = useAxisDrag({
    horizontal: false,
    onDrag: sheet.drag,
    onRelease: sheet.release,
  });
  if (!wasOpened) return null;

  /** So much of the resting sheet lies below the screen. */
  const below = HALF_TOP - insets.top;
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
        style={[styles.backdrop, { opacity: between([HALF_TOP, CLOSED_TOP], [1, 0]) }]}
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
          if (isTyping()) onTyping();
        }}
        style={[
          styles.sheet,
          {
            marginTop: insets.top,
            transform: [{ translateY: Animated.subtract(top, insets.top) }],
          },
        ]}
      >
        <View {...dragHandlers} style={panY}>
          <Press
            accessibilityLabel={point === 'full' ? 'Show less' : 'Show more'}
            onPress={() => sheet.moveTo(point === 'full' ? 'half' : 'full')}
            style={styles.handle}
          >
            <View style={styles.grip} />
          </Press>
        </View>
        <View
          style={[
            styles.fill,
            { marginBottom: footerHeight + (isStill && point === 'half' ? below : 0) },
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
              transform: [{ translateY: between([insets.top, HALF_TOP], [0, -below]) }],
            },
          ]}
        >
          {footer}
        </Animated.View>
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

const ROUND = fontRatio(16);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  unseen:
    Platform.OS === 'web'
      ? // The Tab key would lead into it.
        ({ visibility: 'hidden' } as unknown as ViewStyle)
      : // Some phones are higher than their window says, and touches find what is transparent.
        { top: 200, bottom: -200, pointerEvents: 'none' },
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
