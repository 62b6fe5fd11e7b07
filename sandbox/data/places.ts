import type { City } from './city';
import { bengaluru } from './places-bengaluru';
import { mumbai } from './places-mumbai';
import { otherCities } from './places-others';

export interface Locality {
  name: string;
  city: string;
  state: string;
  pincode: string;
  lat: number;
  lon: number;
  /** Streets and landmarks that people search for. */
  streets: readonly string[];
}

export const cities: readonly City[] = [bengaluru, mumbai, ...otherCities];

export const localities: readonly Locality[] = cities.flatMap((city) =>
  city.localities.map(([name, pincode, lat, lon, streets]) => ({
    name,
    city: city.name,
    state: city.state,
    pincode,
    lat,
    lon,
    streets: streets.split('; '),
  })),
);

export interface Point {
  lat: number;
  lon: number;
}

/** Of the largest city that the app serves: where people are who don't tell. */
export const CENTRE: Point = { lat: 12.9716, lon: 77.5946 };

/** Kilometres as the crow flies. */
export function kilometres(a: Point, b: Point): number {
  const rad = Math.PI / 180;
  const x = (b.lon - a.lon) * rad * Math.cos(((a.lat + b.lat) / 2) * rad);
  const y = (b.lat - a.lat) * rad;
  return Math.hypot(x, y) * 6371;
}

/** As people are told: roads are longer than the line on the map. */
export const roadKilometres = (a: Point, b: Point): number =>
  Math.round(kilometres(a, b) * 13) / 10;

export function nearestLocality(point: Point): { locality: Locality; distance: number } {
  let best = localities[0]!;
  let distance = Infinity;
  for (const locality of localities) {
    const away = kilometres(point, locality);
    if (away < distance) [best, distance] = [locality, away];
  }
  return { locality: best, distance };
}
