/*
 * Shows the strings in turn with a CSS animation that covers one whole turn, while an interval of
 * the same length raises the counter. The counter is also the key of the text, so a new element
 * mounts and its animation starts from the beginning. Out of focus both stop, and the current text
 * stands still, fully visible.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View, type TextStyle } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { memo } from '@/platform/memo';

import { FADE_MS, HOLD_MS, type AnimatedTextProps } from './animatedTextProps';

const NONE: readonly string[] = [];
const TURN_MS = 2 * FADE_MS + HOLD_MS;

/** The browser moves the text by itself: script runs only when the next one comes. */
export const AnimatedText = memo(function AnimatedText({
  strings = NONE,
  textStyles,
  height = fontRatio(18),
}: AnimatedTextProps) {
  const isInView = useIsFocused();
  const [turn, setTurn] = useState(0);
  const isMoving = isInView && strings.length > 0;

  useEffect(() => {
    if (!isMoving) return;
    const timer = setInterval(() => setTurn((last) => last + 1), TURN_MS);
    return () => clearInterval(timer);
  }, [isMoving]);

  return (
    <View style={[styles.line, { height }]}>
      {strings.length > 0 && (
        <Text key={turn} numberOfLines={1} style={[textStyles, isMoving && passing]}>
          {strings[turn % strings.length]}
        </Text>
      )}
    </View>
  );
});

/**
 * Turns a moment within the turn into a keyframe position: of 4000 ms, 500 gives 12.5% and 3500
 * gives 87.5%. Between these two the text does not move.
 */
const percent = (ms: number) => `${(ms / TURN_MS) * 100}%`;
const inPlace = { opacity: 1, transform: 'none' };

const passing = {
  animationKeyframes: [
    {
      from: { opacity: 0, transform: 'translateY(10px)' },
      [percent(FADE_MS)]: inPlace,
      [percent(FADE_MS + HOLD_MS)]: inPlace,
      to: { opacity: 0, transform: 'translateY(-10px)' },
    },
  ],
  animationDuration: `${TURN_MS}ms`,
  animationFillMode: 'both',
} as TextStyle;

const styles = StyleSheet.create({ line: { flexShrink: 1 } });
