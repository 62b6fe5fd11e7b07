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

/**
 * The markers for what the map shows. They are asked for once for each move, after a change of the
 * filters, and when the person comes back to the screen, as friends may have been pinned meanwhile.
 */
export function useExploreMapData({ selectedFilters, setZeroStateData }: Props) {
  const requests = useLatestOnly();
  const [exploreData, setExploreData] = useState<readonly PlacedMarker[]>([]);
  const asked = useRef<Question>(undefined);
  const answered = useRef<Question>(undefined);
  const [failed, setFailed] = useState(false);

  async function fetchExploreData(region: MapRegion): Promise<void> {
    asked.current = { region, selectedFilters };
    setFailed(false);
    const signal = requests.next();
    const reply = await fetchExploreMarkers(selectedFilters, region, signal);
    if (signal.aborted) return;
    if (!reply) {
      // What is there stays. It may still be right.
      const { current: last } = answered;
      return setFailed(last?.region !== region || last.selectedFilters !== selectedFilters);
    }
    answered.current = { region, selectedFilters };
    const found = reply.zeroState ? [] : reply.found;
    const isWishlist = restaurantTypeOf(selectedFilters) === 'wishlist';
    setExploreData((before) => markersOnMap(found, region, isWishlist, before));
    setZeroStateData(reply.zeroState ?? {});
  }

  const askAgain = () => {
    if (asked.current) void fetchExploreData(asked.current.region);
  };
  const followFilters = useEffectEvent(() => {
    if (asked.current?.selectedFilters !== selectedFilters) askAgain();
  });
  useEffect(() => followFilters(), [selectedFilters]);
  useReconnection(() => {
    if (failed) askAgain();
  });
  useReturn(useIsFocused(), askAgain);

  return {
    exploreData,
    fetchExploreData,
    /** The markers aren't those of what the map shows, as the backend gave no answer. */
    failed,
    tryAgain: askAgain,
    /** What the map showed last; undefined until it has said so. */
    lastRegion: () => asked.current?.region,
  };
}
