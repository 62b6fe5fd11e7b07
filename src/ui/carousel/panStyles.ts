import { Platform, type ViewStyle } from 'react-native';

/** Browsers scroll the page by the other axis only, and never this window to a focused link. */
const inBrowser = (touchAction: string) =>
  Platform.OS === 'web'
    ? ({ touchAction, userSelect: 'none', overflow: 'clip' } as unknown as ViewStyle)
    : undefined;

/** For what is dragged along the x axis. */
export const panX = inBrowser('pan-y');
export const panY = inBrowser('pan-x');
