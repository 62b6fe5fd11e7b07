/*
 * Plays the map service out of the sandbox's own localities and streets. The table of places is
 * built once on loading; the search gives out ids from it, and the route for one place looks the
 * same ids up again. Reverse geocoding goes the other way, from a point to the nearest locality
 * and its nearest street.
 */
import type { GeocodedPlace, PlaceLocation, PlacePredictions } from '@/location/types';

import { kilometres, localities, nearestLocality, type Locality, type Point } from '../data/places';
import { streetSpot } from '../data/streetSpots';
import { point, text, type Query } from '../http/query';
import { notFound } from '../http/refusal';
import { hash, Random } from '../random';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

interface Place extends Point {
  id: string;
  description: string;
  locality: Locality;
}

const SHOWN = 6;
/** Further than this many kilometres from every known locality, a point has no address. */
const FAR = 60;

/**
 * The id depends on the names alone and not on a position in the table, so adding a street leaves
 * the ids of the others as they were.
 */
const streetPlace = (locality: Locality, street: string): Place => ({
  id: `place-${hash(`${street}/${locality.name}/${locality.city}`).toString(36)}`,
  description: `${street}, ${locality.name}, ${locality.city}, ${locality.state}, India`,
  ...streetSpot(street, locality),
  locality,
});

const places: readonly Place[] = localities.flatMap((locality) => [
  {
    id: `place-${hash(`${locality.name}/${locality.city}`).toString(36)}`,
    description: `${locality.name}, ${locality.city}, ${locality.state}, India`,
    lat: locality.lat,
    lon: locality.lon,
    locality,
  },
  ...locality.streets.map((street) => streetPlace(locality, street)),
]);

/** Places with every word of the text, the ones that begin with it first. */
function search(input: string): Place[] {
  const wanted = input.trim().toLowerCase();
  // "MG Road, Pune" becomes "mg", "road" and "pune". Each word may stand anywhere in the
  // description, also inside a longer word.
  const words = wanted.split(/[\s,]+/).filter(Boolean);
  // Without this, `every` would be true of an empty list of words and any place would match.
  if (words.length === 0) return [];
  // 0 for a description that begins with the text and 1 for others, so the former sort to the
  // front. The sort is stable, and ties keep the order of the table.
  const starts = (place: Place) => Number(!place.description.toLowerCase().startsWith(wanted));
  return places
    .filter((place) => words.every((word) => place.description.toLowerCase().includes(word)))
    .sort((a, b) => starts(a) - starts(b))
    .slice(0, SHOWN);
}

export const maps: Feature = async (app, { sandbox }) => {
  app.get<{ Querystring: Query }>(
    '/v1/maps/reverse_geocode',
    async ({ query }): Promise<Sent<GeocodedPlace>> => {
      const here = point(query);
      const { locality, distance } = nearestLocality(here);
      // Exactly 60 kilometres still has an address.
      if (distance > FAR) throw notFound('An address for this point');
      // The same street as on the map, with a number that changes from house to house.
      const [street] = locality.streets
        .map((name) => ({ name, away: kilometres(streetSpot(name, locality), here) }))
        .sort((a, b) => a.away - b.away);
      // The point itself seeds the number, so asking again gives the same house. Four decimals are
      // about eleven metres of latitude: 12.97161 and 12.97163 both read 12.9716 and share a
      // number.
      const house = new Random(`${here.lat.toFixed(4)} ${here.lon.toFixed(4)}`).whole(1, 180);
      // The `!` relies on every locality having at least one street.
      const line = `${house}, ${street!.name}`;
      const { name, city, state, pincode } = locality;
      return {
        address: `${line}, ${name}, ${city}, ${state} ${pincode}, India`,
        locality: name,
        city,
        state,
        pincode,
      };
    },
  );

  app.get<{ Querystring: Query }>(
    '/v1/maps',
    async ({ query }): Promise<Sent<PlacePredictions>> => ({
      predictions: search(text(query, 'input')).map(({ id, description }) => ({
        place_id: id,
        description,
      })),
      session_token: text(query, 'session_token') || `search-${sandbox.world.nextId('search')}`,
    }),
  );

  // Fastify prefers a fixed path to a parameter, so reverse_geocode isn't read as a placeId.
  app.get<{ Params: { placeId: string } }>(
    '/v1/maps/:placeId',
    async ({ params }): Promise<Sent<PlaceLocation>> => {
      const place = places.find(({ id }) => id === params.placeId);
      if (!place) throw notFound('This place');
      return { lat: place.lat, lon: place.lon, Locality: place.locality.name };
    },
  );
};
