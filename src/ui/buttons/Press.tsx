import { Pressable, StyleSheet } from 'react-native';

import { markDisabled } from './markDisabled';
import { notePress } from './presses';
import type { PressProps } from './pressProps';
import { touchReach } from './touchReach';
import { useRunning } from './useRunning';

/** A finger that begins to scroll presses nothing. Browsers wait by themselves. */
const RESTS_AFTER_MS = 100;

/**
 * What can be pressed: a button, unless it has another role. It fades while a finger rests on it. A
 * `style` that is a function says itself how that looks. `hitSlop` also works in a browser. While what it
 * began runs, or it is `disabled` because it is busy (`aria-busy`), it takes no press and keeps the focus.
 */
export function Press({ style, 'aria-pressed': isOn, onPress, ...props }: PressProps) {
  const reach = touchReach(props.hitSlop);
  const [isRunning, run] = useRunning();
  const isHeld = isRunning || (!!props.disabled && !!props['aria-busy']);
  return (
    <Pressable
      accessibilityRole="button"
      unstable_pressDelay={RESTS_AFTER_MS}
      {...(reach && marked)}
      aria-pressed={isOn}
      // Phones know no pressed buttons, only selected ones.
      accessibilityState={isOn === undefined ? undefined : { selected: isOn }}
      {...props}
      onPress={
        onPress &&
        ((event) => {
          notePress();
          run(() => onPress(event));
        })
      }
      {...(isRunning && { 'aria-busy': true })}
      {...(isHeld && { ...held, ...markDisabled(props.ref) })}
      style={(state) => {
        const pressed = state.pressed && !isHeld;
        return [
          reach,
          typeof style === 'function' ? style({ pressed }) : [style, pressed && styles.pressed],
          isRunning && styles.running,
        ];
      }}
    />
  );
}

/** Takes presses and does nothing with them: those on what is `disabled` go to whatever lies below. */
const held: PressProps = {
  disabled: undefined,
  onPress: () => undefined,
  onPressIn: undefined,
  onLongPress: undefined,
};

const marked: object = { dataSet: { reach: 'wide' } };

const styles = StyleSheet.create({ pressed: { opacity: 0.7 }, running: { opacity: 0.4 } });
