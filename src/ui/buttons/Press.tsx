import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';

export type PressProps = ComponentProps<typeof Pressable>;

/**
 * Browsers know no `hitSlop`: there the page's styles (scripts/web/index.html) let what is marked
 * like this take touches on 44 points. Phones ignore it.
 */
const reach: object = { dataSet: { reach: 'wide' } };

/**
 * What can be pressed: a button, unless it has another role. It fades while a finger rests on it. A
 * `style` that is a function says itself how that looks.
 */
export const Press = ({ style, ...props }: PressProps) => (
  <Pressable
    accessibilityRole="button"
    {...(props.hitSlop ? reach : undefined)}
    {...props}
    style={
      typeof style === 'function' ? style : ({ pressed }) => [style, pressed && styles.pressed]
    }
  />
);

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
