import type { OnPaste } from './types';

/** Whether people of this device paste pictures. */
export const canPaste = (): boolean => false;

export const onPaste: OnPaste = () => () => {};
