import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Modal, type ModalProps } from 'react-native';

import { onBackButton } from '@/platform/backButton/backButton';
import { ToastHost } from '@/ui/toast/ToastHost';

interface Props extends Pick<ModalProps, 'animationType'> {
  /** The back button asks for it. */
  onClose: () => void;
  children: ReactNode;
}

/** Lies over every screen and the system's bars, for as long as it is mounted. */
export function ModalLayer({ animationType, onClose, children }: Props) {
  const close = useEffectEvent(onClose);
  useEffect(
    () =>
      onBackButton(() => {
        close();
        return true;
      }),
    [],
  );

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={animationType}
      onRequestClose={onClose}
    >
      {children}
      <ToastHost />
    </Modal>
  );
}
