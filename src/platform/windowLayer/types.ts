import type { ReactNode } from 'react';

export interface WindowLayerProps {
  /** How it comes in; at once when left out. */
  animationType?: 'none' | 'fade' | 'slide';
  /** Android's back button, a browser's Escape key or a screen reader's gesture asks for it. */
  onRequestClose: () => void;
  /** It has come in. */
  onShow?: () => void;
  children: ReactNode;
}
