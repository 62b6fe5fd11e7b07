/*
 * Wraps react-native's `Modal` so that its dialog gets an accessible name from the text inside it
 * as soon as it is shown, before the caller's `onShow` runs.
 */
import { useId, useRef } from 'react';
import { Modal } from 'react-native';

import type { WindowLayerProps } from './types';

export function WindowLayer({ onShow, ...props }: WindowLayerProps) {
  const id = useId();
  const layer = useRef<Modal>(null);

  /** Screen readers call the pop-up by its heading, or by its first words. */
  const name = () => {
    const dialog = layer.current as unknown as HTMLElement | null;
    const words = dialog?.querySelector('h1, h2') ?? dialog?.querySelector('[dir="auto"]');
    if (!words) return;
    // An id that the element already has is kept.
    words.id ||= id;
    dialog?.setAttribute('aria-labelledby', words.id);
  };

  return (
    <Modal
      ref={layer}
      transparent
      {...props}
      onShow={() => {
        name();
        onShow?.();
      }}
    />
  );
}
