import { useRef, useState } from 'react';

import { CTLocationNameUpdate } from '@/core/analytics/profiles';
import { useLatestOnly } from '@/core/paging/latestOnly';

import { reverseGeocode } from '../api';
import type { GeocodedPlace, Point } from '../types';

export type PinnedPlace = GeocodedPlace & Point;

/** What came of asking whether the pin may stand at a point; "unknown" when no answer came. */
export type Verdict = 'accepted' | 'refused' | 'unknown';

interface Lookup {
  point: Point;
  /** The place under the pin in the end, or null when nobody can tell what stands there. */
  result: Promise<PinnedPlace | null>;
}

/** About a metre: maps report their centre a little beside where they were sent. */
const SAME = 1e-5;

const isSame = (a: Point, b: Point) =>
  Math.abs(a.lat - b.lat) < SAME && Math.abs(a.lon - b.lon) < SAME;

/**
 * The place under the pin. Point and address always belong together, and only the latest look-up
 * counts; until it answers, and when it fails, the place before stays.
 */
export function useMapPinPlace(judge?: (point: Point, signal: AbortSignal) => Promise<Verdict>) {
  const turns = useLatestOnly();
  const latest = useRef<Lookup>(undefined);
  const known = useRef<PinnedPlace>(undefined);
  const [place, setPlace] = useState<PinnedPlace>();
  const [state, setState] = useState<'waiting' | 'looking' | 'known' | 'failed'>('waiting');

  async function find(point: Point, isAccepted: boolean): Promise<PinnedPlace | null> {
    const signal = turns.next();
    setState('looking');
    const verdict = judge && !isAccepted ? await judge(point, signal) : 'accepted';
    if (!signal.aborted && verdict !== 'accepted') {
      // The pin still stands for the last point that was accepted.
      setState(known.current ? 'known' : 'failed');
      return known.current ?? null;
    }
    const found = signal.aborted ? null : await reverseGeocode(point, { signal });
    // Whoever waits for an older answer gets the newest. Without a newer one the screen is gone.
    if (signal.aborted) return latest.current!.point === point ? null : latest.current!.result;
    // In the middle of the sea there is an answer, but no address.
    const hasAddress = Boolean(found?.address);
    setState(hasAddress ? 'known' : 'failed');
    if (!found || !hasAddress) return null;
    CTLocationNameUpdate({ locationData: found });
    known.current = { ...found, ...point };
    setPlace(known.current);
    return known.current;
  }

  /** Puts the pin there. `isAccepted`: that point has been judged already. */
  function pinTo(point: Point, { isAccepted = false } = {}): void {
    latest.current = { point, result: find(point, isAccepted) };
  }

  return {
    place,
    state,
    pinTo,
    /** The map has come to rest. It also says so where it was sent, or only laid out anew. */
    follow(point: Point): void {
      if (!latest.current || !isSame(point, latest.current.point)) pinTo(point);
    },
    /** Waits for a look-up under way; one that failed is tried once more. */
    async settled(): Promise<PinnedPlace | null> {
      const lookup = latest.current;
      if (!lookup) return null;
      const found = await lookup.result;
      if (found) return found;
      if (latest.current === lookup) pinTo(lookup.point);
      return latest.current!.result;
    },
  };
}
