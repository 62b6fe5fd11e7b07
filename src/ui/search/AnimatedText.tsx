/*
 * Fades a text in from below, holds it, fades it out upward and goes on to the next string,
 * starting over after the last. A single animated value drives both opacity and offset. The end of
 * a turn raises a counter, which picks the string and reruns the effect. Losing focus breaks this
 * chain but keeps the counter, so the same text is there on return.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { hasNativeDriver } from '@/platform/hasNativeDriver';
import { memo } from '@/platform/memo';

import { FADE_MS, HOLD_MS, type AnimatedTextProps } from './animatedTextProps';

/** Where a text stands: about to come in from below, in its place, gone upward. */
const BELOW = 0;
const IN_PLACE = 1;
const ABOVE = 2;
const PLACES = [BELOW, IN_PLACE, ABOVE];

const NONE: readonly string[] = [];

/** Shows one text after another in a single line, while its screen is in view. */
export const AnimatedText = memo(function AnimatedText({
  strings = NONE,
  textStyles,
  height = fontRatio(18),
}: AnimatedTextProps) {
  const isInView = useIsFocused();
  const [turn, setTurn] = useState(0);
  const [place] = useState(() => new Animated.Value(BELOW));
  // The effect depends on this flag, not on the array: a caller that passes a new array at each
  // render does not restart the hold.
  const isEmpty = strings.length === 0;

  useEffect(() => {
    if (!isInView || isEmpty) return;
    let isActive = true;
    let hold: ReturnType<typeof setTimeout> | undefined;

    const moveTo = (toValue: number, then: () => void) =>
      Animated.timing(place, {
        toValue,
        duration: FADE_MS,
        isInteraction: false,
        useNativeDriver: hasNativeDriver,
      }).start(() => isActive && then());

    moveTo(IN_PLACE, () => {
      hold = setTimeout(() => {
        moveTo(ABOVE, () => {
          // Must come before the next turn starts, or the new text would slide in from above. The
          // jump is not seen, as opacity is 0 at both ends.
          place.setValue(BELOW);
          setTurn((last) => last + 1);
        });
      }, HOLD_MS);
    });
    return () => {
      isActive = false;
      clearTimeout(hold);
    };
  }, [turn, isInView, isEmpty, place]);

  return (
    <View style={[styles.line, { height }]}>
      {!isEmpty && (
        <Animated.Text
          numberOfLines={1}
          style={[
            textStyles,
            {
              opacity: place.interpolate({ inputRange: PLACES, outputRange: [0, 1, 0] }),
              transform: [
                {
                  translateY: place.interpolate({ inputRange: PLACES, outputRange: [10, 0, -10] }),
                },
              ],
            },
          ]}
        >
          {strings[turn % strings.length]}
        </Animated.Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ line: { flexShrink: 1 } });
