import type { ComponentProps } from 'react';
import type { GestureResponderEvent, Pressable } from 'react-native';

/** What `Press` takes. */
export type PressProps = Omit<ComponentProps<typeof Pressable>, 'onPress'> & {
  /** Of a button that stays pressed. */
  'aria-pressed'?: boolean;
  /**
   * Give back a promise, and the button is faint and takes no press until it is settled. In a row of a long
   * list that needs a `key`, or the next row drawn in its place would look so.
   */
  onPress?: ((event: GestureResponderEvent) => unknown) | null;
};
