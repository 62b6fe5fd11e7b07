export interface Position {
  latitude: number;
  longitude: number;
}

/**
 * "blocked": the system no longer asks; only its settings can change that. "impossible": nobody can
 * allow it here.
 */
export type PositionPermission = 'granted' | 'denied' | 'blocked' | 'impossible';

/** Where the device is, and what stands in the way of knowing it. Nothing here ever rejects. */
export interface PositionService {
  /** Without asking. "denied" also means that nobody was asked yet. */
  checkPermission(): Promise<PositionPermission>;
  /** Asks the person where the system still allows that. */
  requestPermission(): Promise<PositionPermission>;
  /** Whether the device finds positions at all: its location setting. */
  isSwitchedOn(): Promise<boolean>;
  /** The system's own question whether to switch that on. Resolves to whether it is on now. */
  askToSwitchOn(): Promise<boolean>;
  /** One reading, coarse and up to ten seconds old; null when none comes within five. */
  read(): Promise<Position | null>;
  /** Reports when the person comes back, from wherever permission or setting may have changed. */
  onReturn(listener: () => void): () => void;
}

export const READ_WITHIN_MS = 5000;
export const OLDEST_MS = 10_000;
