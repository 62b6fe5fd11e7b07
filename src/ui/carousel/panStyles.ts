import { browserStyle } from '@/platform/browserStyle';

/** Browsers scroll the page by the other axis only, and never this window to a focused link. */
const pan = (touchAction: string) =>
  browserStyle({ touchAction, userSelect: 'none', overflow: 'clip' });

/** For what is dragged along the x axis. */
export const panX = pan('pan-y');
export const panY = pan('pan-x');
