import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { touchReach } from './touchReach';

export type PressProps = ComponentProps<typeof Pressable> & {
  /** Of a button that stays pressed. */
  'aria-pressed'?: boolean;
};

/** A finger that begins to scroll presses nothing. Browsers wait by themselves. */
const RESTS_AFTER_MS = 100;

/**
 * What can be pressed: a button, unless it has another role. It fades while a finger rests on it. A
 * `style` that is a function says itself how that looks. `hitSlop` also works in a browser.
 */
export function Press({ style, 'aria-pressed': isOn, ...props }: PressProps) {
  const reach = touchReach(props.hitSlop);
  return (
    <Pressable
      accessibilityRole="button"
      unstable_pressDelay={RESTS_AFTER_MS}
      {...(reach && marked)}
      aria-pressed={isOn}
      // Phones know no pressed buttons, only selected ones.
      accessibilityState={isOn === undefined ? undefined : { selected: isOn }}
      {...props}
      style={(state) => [
        reach,
        typeof style === 'function' ? style(state) : [style, state.pressed && styles.pressed],
      ]}
    />
  );
}

const marked: object = { dataSet: { reach: 'wide' } };

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
