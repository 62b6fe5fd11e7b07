import { useEffect, useEffectEvent, useInsertionEffect, type ReactNode } from 'react';

import { onBackButton, pressBackButton } from '@/platform/backButton/backButton';
import { holdFocus } from '@/platform/keyboard/holdFocus';
import { useReducedMotion } from '@/platform/reducedMotion';
import type { WindowLayerProps } from '@/platform/windowLayer/types';
import { WindowLayer } from '@/platform/windowLayer/WindowLayer';
import { ToastHost } from '@/ui/toast/ToastHost';

import { addLayer, layersShown } from './layers';

interface Props extends Pick<WindowLayerProps, 'animationType'> {
  /** The back button asks for it. */
  onClose: () => void;
  /** It is being left already: the back button is meant for what lies beneath. */
  isLeaving?: boolean;
  children: ReactNode;
}

/** Lies over every screen and the system's bars, for as long as it is mounted. */
export function ModalLayer({ animationType, onClose, isLeaving = false, children }: Props) {
  const isStill = useReducedMotion();

  // Before a field in here takes the focus.
  useInsertionEffect(() => holdFocus(), []);

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isLeaving) return;
    const removeLayer = addLayer(() => close());
    const stopListening = onBackButton(() => {
      close();
      return true;
    });
    return () => {
      removeLayer();
      stopListening();
    };
  }, [isLeaving]);

  return (
    <WindowLayer
      animationType={isStill && animationType === 'slide' ? 'fade' : animationType}
      onRequestClose={isLeaving ? pressBackButton : onClose}
      onShow={() => layersShown.put(layersShown.current() + 1)}
    >
      {children}
      <ToastHost />
    </WindowLayer>
  );
}
