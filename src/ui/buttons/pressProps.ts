import type { ComponentProps } from 'react';
import type { Pressable } from 'react-native';

/** What `Press` takes. */
export type PressProps = ComponentProps<typeof Pressable> & {
  /** Of a button that stays pressed. */
  'aria-pressed'?: boolean;
};
