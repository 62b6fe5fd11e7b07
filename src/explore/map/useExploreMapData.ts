import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import type { MapRegion } from '@/platform/map/types';
import { useReconnection } from '@/platform/reachability/useReconnection';
import { useReturn } from '@/ui/frame/useReturn';

import { fetchExploreMarkers } from './api';
import { restaurantTypeOf, type ExploreFilterSelection } from './exploreSelection';
import { markersOnMap, type PlacedMarker } from './markersOnMap';
import type { ExploreZeroState } from './types';

interface Props {
  selectedFilters: ExploreFilterSelection;
  setZeroStateData: (zeroState: ExploreZeroState) => void;
}

interface Question {
  region: MapRegion;
  selectedFilters: ExploreFilterSelection;
}

interface Answer extends Question {
  markers: readonly PlacedMarker[];
}

const NO_MARKERS: readonly PlacedMarker[] = [];

/**
 * The markers for what the map shows. They are asked for once for each move, after a change of the
 * filters, and when the person comes back to the screen, as friends may have been pinned meanwhile.
 */
export function useExploreMapData({ selectedFilters, setZeroStateData }: Props) {
  const requests = useLatestOnly();
  const asked = useRef<Question>(undefined);
  const [answer, setAnswer] = useState<Answer>();
  const [state, setState] = useState<'asking' | 'failed' | null>(null);
  // Markers of other filters would tell something else than the filters.
  const markers = answer?.selectedFilters === selectedFilters ? answer.markers : NO_MARKERS;

  async function fetchExploreData(region: MapRegion): Promise<void> {
    asked.current = { region, selectedFilters };
    setState('asking');
    const signal = requests.next();
    const reply = await fetchExploreMarkers(selectedFilters, region, signal);
    if (signal.aborted) return;
    // What is there stays. It may still be right.
    const isRight = answer?.region === region && answer.selectedFilters === selectedFilters;
    setState(reply || isRight ? null : 'failed');
    if (!reply) return;
    const found = reply.zeroState ? [] : reply.found;
    const isWishlist = restaurantTypeOf(selectedFilters) === 'wishlist';
    setAnswer((before) => ({
      ...{ region, selectedFilters },
      markers: markersOnMap(found, region, isWishlist, before?.markers ?? []),
    }));
    setZeroStateData(reply.zeroState ?? {});
  }

  const askAgain = () => {
    if (asked.current) void fetchExploreData(asked.current.region);
  };
  const followFilters = useEffectEvent(() => {
    if (!asked.current || asked.current.selectedFilters === selectedFilters) return;
    setZeroStateData({});
    askAgain();
  });
  useEffect(() => followFilters(), [selectedFilters]);
  useReconnection(() => {
    if (state === 'failed') askAgain();
  });
  useReturn(useIsFocused(), askAgain);

  return {
    exploreData: markers,
    fetchExploreData,
    /** Nothing of what was chosen shows yet. */
    isAwaited: state === 'asking' && answer?.selectedFilters !== selectedFilters,
    /** The markers aren't those of what the map shows, as the backend gave no answer. */
    failed: state === 'failed',
    tryAgain: askAgain,
    /** What the map showed last; undefined until it has said so. */
    lastRegion: () => asked.current?.region,
  };
}
