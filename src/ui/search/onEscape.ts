import type { TextInputProps } from 'react-native';

/** The Escape key empties a search field, and leaves the page of an empty one. */
export const onEscape =
  (
    value: string,
    change: ((text: string) => void) | undefined,
    leave: (() => void) | undefined,
  ): TextInputProps['onKeyPress'] =>
  ({ nativeEvent }) => {
    if (nativeEvent.key !== 'Escape') return;
    if (value) change?.('');
    else leave?.();
  };
