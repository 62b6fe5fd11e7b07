import type { SessionRecorder } from './types';

/** The recorder's package runs on no current React Native: phones record nothing. */
export const sessionRecorder: SessionRecorder = {
  start: () => undefined,
  startScreen: () => undefined,
  setUser: () => undefined,
};
