import { useEffect, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { appVersion } from '@/platform/device';

import { fetchLatestBuild } from './api';
import { neededUpdate, type AppUpdate } from './neededUpdate';

/** Nobody is held up by a slow answer. One that comes later still counts. */
const PATIENCE_MS = 5000;

/** The pop-up is gone before the screen under it moves. */
const CLOSES_IN_MS = 200;

interface UpdateCheck {
  /** The update to offer now. */
  update: AppUpdate | null;
  /** The person may go on: the app is new enough, or the offer was declined. */
  isPassed: boolean;
  decline: () => void;
}

/** Asks once whether a newer app is to be had. Without an answer the present one will do. */
export function useAppUpdate(): UpdateCheck {
  const [state, setState] = useState<'asking' | AppUpdate | 'closing' | 'passed'>('asking');

  useEffect(() => {
    let isGone = false;
    const patience = setTimeout(() => setState('passed'), PATIENCE_MS);
    void fetchLatestBuild().then((latest) => {
      clearTimeout(patience);
      if (isGone) return;
      const update = neededUpdate(appVersion, latest);
      setState(update ?? 'passed');
      if (update !== 'forced') return;
      void combinedEvents('force_update_shown', {
        Current_version: latest?.current_version,
        Minimum_version: latest?.minimum_supported_version,
        Latest_version: latest?.current_version,
      });
    });
    return () => {
      isGone = true;
      clearTimeout(patience);
    };
  }, []);

  useEffect(() => {
    if (state !== 'closing') return;
    const timer = setTimeout(() => setState('passed'), CLOSES_IN_MS);
    return () => clearTimeout(timer);
  }, [state]);

  return {
    update: state === 'forced' || state === 'optional' ? state : null,
    isPassed: state === 'passed',
    decline: () => setState('closing'),
  };
}
