import { useEffect, useId, useRef } from 'react';
import { Modal } from 'react-native';

import type { WindowLayerProps } from './types';

export function WindowLayer(props: WindowLayerProps) {
  const id = useId();
  const layer = useRef<Modal>(null);

  // Screen readers call the pop-up by its heading, or by its first words.
  useEffect(() => {
    const dialog = layer.current as unknown as HTMLElement | null;
    const heading = dialog?.querySelector('h1, h2') ?? dialog?.querySelector('[dir="auto"]');
    if (!heading) return;
    heading.id ||= id;
    dialog?.setAttribute('aria-labelledby', heading.id);
  }, [id]);

  return <Modal ref={layer} transparent {...props} />;
}
