import { Random } from '../random';
import type { Locality, Point } from './places';

/** Streets lie around the centre of their locality, each always in the same spot. */
export function streetSpot(street: string, locality: Locality): Point {
  const spot = new Random(`${street} ${locality.name}`);
  return {
    lat: Number((locality.lat + spot.between(-0.005, 0.005)).toFixed(6)),
    lon: Number((locality.lon + spot.between(-0.005, 0.005)).toFixed(6)),
  };
}
