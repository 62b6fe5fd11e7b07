import { within } from '../within';
import {
  OLDEST_MS,
  READ_WITHIN_MS,
  type Position,
  type PositionPermission,
  type PositionService,
} from './types';

/** A browser's question can stay unanswered for ever. */
const ANSWER_WITHIN_MS = 60_000;

const options: PositionOptions = {
  enableHighAccuracy: false,
  timeout: READ_WITHIN_MS,
  maximumAge: OLDEST_MS,
};

function readNow(): Promise<GeolocationPosition> {
  return new Promise((resolve, reject) => {
    if (!navigator.geolocation) throw new Error('This browser knows no positions.');
    navigator.geolocation.getCurrentPosition(resolve, reject, options);
  });
}

const toPosition = ({ coords }: GeolocationPosition): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

/** Older browsers can't tell. */
const status = async (): Promise<PermissionStatus> =>
  navigator.permissions.query({ name: 'geolocation' });

const permissions = { granted: 'granted', denied: 'blocked', prompt: 'denied' } as const;

async function checkPermission(): Promise<PositionPermission> {
  // Pages over plain http never learn it.
  if (window.isSecureContext === false) return 'impossible';
  return status().then(
    ({ state }) => permissions[state],
    () => 'denied',
  );
}

export const position: PositionService = {
  checkPermission,
  async requestPermission() {
    const before = await checkPermission();
    if (before !== 'denied') return before;
    // Browsers ask when a page reads the position. Some call a permission for one visit a question
    // that is still open; others grant it although no position can be had.
    const here = await within(ANSWER_WITHIN_MS, readNow(), null);
    return here ? 'granted' : checkPermission();
  },
  isSwitchedOn: async () => true,
  askToSwitchOn: async () => true,
  read: () => within(READ_WITHIN_MS, readNow().then(toPosition), null),
  onReturn(listener) {
    const whenVisible = () => document.visibilityState === 'visible' && listener();
    document.addEventListener('visibilitychange', whenVisible);
    // The permission is changed beside the page's address, without leaving the page.
    let permission: PermissionStatus | undefined;
    let ended = false;
    void status().then(
      (found) => {
        if (ended) return;
        permission = found;
        permission.addEventListener('change', listener);
      },
      () => undefined,
    );
    return () => {
      ended = true;
      document.removeEventListener('visibilitychange', whenVisible);
      permission?.removeEventListener('change', listener);
    };
  },
};
