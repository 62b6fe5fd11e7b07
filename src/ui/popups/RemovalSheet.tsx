import type { ReactNode } from 'react';

import type { Action } from '../buttons/formPresses';
import { PopupButton } from './PopupButton';
import { PopupCard } from './PopupCard';
import { SlidingSheet } from './SlidingSheet';

interface Props {
  isVisible: boolean;
  heading: string;
  /** On the button that removes it. */
  label: string;
  /** Until its promise has settled, the button turns, and no other press counts. */
  onRemove: Action;
  onClose: () => void;
  /** Only the close button leaves it without an answer. */
  wantsAnswer?: boolean;
  /** What else goes with it. */
  children?: ReactNode;
}

/** Asks before something goes for good. */
export const RemovalSheet = ({
  isVisible,
  heading,
  label,
  onRemove,
  onClose,
  wantsAnswer = false,
  children,
}: Props) => (
  <SlidingSheet isVisible={isVisible} onDismiss={wantsAnswer ? () => {} : onClose}>
    <PopupCard heading={heading} onClose={onClose}>
      {children}
      <PopupButton noDebounce type="delete" label={label} onPress={onRemove} />
    </PopupCard>
  </SlidingSheet>
);
