import type { MapMarker, MapRegion } from '@/platform/map/types';

import { CustomMarkerIcon, dotOf } from './CustomMarkerIcon';
import type { ExploreMapMarker } from './types';

/** A marker as the map draws it, with what the backend said of it. */
export interface PlacedMarker extends MapMarker {
  data: ExploreMapMarker;
  isWishlist: boolean;
}

const labelOf = ({ is_cluster, highlight, restaurant_count, name }: ExploreMapMarker): string =>
  is_cluster && !highlight ? `${restaurant_count} restaurants` : name || 'Restaurant';

/** Faces stand on the side where there is more room for the name. */
const sideOf = ({ lon }: ExploreMapMarker, { longitude, longitudeDelta }: MapRegion) =>
  lon > longitude - longitudeDelta / 2 + longitudeDelta / 3 ? 'right' : 'left';

/**
 * The markers that have arrived for a region. Those that looked the same before keep their records, so
 * that nothing about them is drawn again.
 */
export function markersOnMap(
  arrived: readonly ExploreMapMarker[],
  region: MapRegion,
  isWishlist: boolean,
  before: readonly PlacedMarker[],
): PlacedMarker[] {
  const known = new Map(before.map((marker) => [marker.id, marker]));
  const fresh = new Map(arrived.map((data) => [String(data.id), data]));
  return [...fresh].map(([id, data]) => {
    const same = known.get(id);
    if (same?.isWishlist === isWishlist && JSON.stringify(same.data) === JSON.stringify(data)) {
      return same;
    }
    return {
      id,
      data,
      isWishlist,
      latitude: data.lat,
      longitude: data.lon,
      anchor: 'center',
      label: labelOf(data),
      dot: data.highlight || data.is_cluster ? undefined : dotOf(data, isWishlist),
      view: (
        <CustomMarkerIcon
          markerData={data}
          wishlistSelected={isWishlist}
          profilePosition={sideOf(data, region)}
        />
      ),
    };
  });
}
