import type { PressProps } from './pressProps';

/** Tells screen readers that a button takes no press. */
export const markDisabled = (_ref: PressProps['ref']): Partial<PressProps> => ({
  'aria-disabled': true,
});
