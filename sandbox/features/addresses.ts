/*
 * Lets a signed-in person list, look up, add, change and delete saved addresses, which live in the
 * array on the person's record. Adding and changing both go through readFields, which refuses bad
 * input before anything is stored, and then work out the locality anew from the pin. Delivery
 * times are never stored: the list computes them when a merchant is named, and the other answers
 * give null.
 */
import type { UserAddress } from '@/core/store/types';
import type { AddedAddress } from '@/location/types';

import { kilometres, nearestLocality, roadKilometres } from '../data/places';
import { findRestaurant } from '../data/restaurants';
import { point, text, type Query } from '../http/query';
import { notFound, Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import type { Person, SavedAddress } from '../records/people';
import { deliveryMinutes } from '../rules/restaurants/merchants';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

type AddressFields = Omit<SavedAddress, 'id' | 'locality'>;

/** A saved address counts as "here" within this many kilometres. */
const NEARBY = 0.3;

/**
 * Builds a new object from known fields, so an id or locality sent in the body is left behind.
 * Expects the whole address; a change must be merged with the old one first.
 */
function readFields(body: Partial<AddressFields>): AddressFields {
  const { pincode = '', house = '', address_type: type = 'Other' } = body;
  const [lat, lon] = [Number(body.lat), Number(body.lon)];
  if (!/^\d{6}$/.test(String(pincode))) throw new Refusal(422, 'Please enter a six-digit pincode.');
  if (!house.trim()) throw new Refusal(422, 'Please enter your house or flat.');
  // A missing coordinate becomes NaN and is refused here.
  if (!Number.isFinite(lat) || !Number.isFinite(lon))
    throw new Refusal(422, 'Please set the pin on the map.');
  return {
    address_name: body.address_name ?? '',
    address_type: type,
    house,
    building_name: body.building_name ?? '',
    delivery_area: body.delivery_area ?? '',
    delivery_instruction: body.delivery_instruction || null,
    pincode: String(pincode),
    lat,
    lon,
  };
}

const confirm = (address: SavedAddress): Sent<AddedAddress> & { message: string } => ({
  address: { ...address, delivery_time: null },
  message: 'The address was saved.',
});

export const addresses: Feature = async (app, { sandbox }) => {
  // Searches only this person's addresses, so the id of somebody else's is answered as not found.
  const own = (person: Person, id: string): number => {
    const index = person.addresses.findIndex((address) => address.id === Number(id));
    if (index < 0) throw notFound('This address');
    return index;
  };

  app.get<{ Querystring: Query }>(
    '/v1/user_address',
    async ({ person, query }): Promise<Sent<UserAddress>[]> => {
      // Without a session the answer is an empty list, not a refusal.
      const saved = person?.addresses ?? [];
      const restaurant = findRestaurant(Number(text(query, 'merchant_id')));
      return saved.map((address) => {
        // Stays undefined when no merchant was named or found, which makes the delivery time null
        // below.
        const minutes =
          restaurant && deliveryMinutes(restaurant, roadKilometres(restaurant, address));
        return { ...address, delivery_time: minutes ? `${minutes} Minutes` : null };
      });
    },
  );

  app.get<{ Querystring: Query }>(
    '/v1/user_address/lookup_address',
    async (request): Promise<Sent<UserAddress>> => {
      const here = point(request.query);
      // Measures every saved address and keeps the closest within the limit, which is inclusive:
      // of 0.1, 0.25 and 0.31 km the last is dropped and the first wins.
      const [nearest] = signedIn(request)
        .addresses.map((address) => ({ address, away: kilometres(address, here) }))
        .filter(({ away }) => away <= NEARBY)
        .sort((a, b) => a.away - b.away);
      if (!nearest) throw notFound('A saved address near here');
      return { ...nearest.address, delivery_time: null };
    },
  );

  app.post<{ Body: Partial<AddressFields> }>('/v1/user_address', async (request, reply) => {
    const person = signedIn(request);
    // Read before an id is drawn, so a refused address uses up no number.
    const fields = readFields(request.body);
    const address = {
      id: sandbox.world.nextId('address'),
      ...fields,
      locality: nearestLocality(fields).locality.name,
    };
    person.addresses.push(address);
    return reply.code(201).send(confirm(address));
  });

  app.put<{ Params: { id: string }; Body: Partial<AddressFields> }>(
    '/v1/user_address/:id(^\\d+$)',
    async (request) => {
      const person = signedIn(request);
      const index = own(person, request.params.id);
      const old = person.addresses[index]!;
      // The old values fill what the body omits, so sending only a new house still passes the
      // pincode and pin checks.
      const fields = readFields({ ...old, ...request.body });
      // The id survives through the old address, as the fields carry none. The locality comes last
      // because the pin may have moved.
      const address = { ...old, ...fields, locality: nearestLocality(fields).locality.name };
      person.addresses[index] = address;
      return confirm(address);
    },
  );

  app.delete<{ Params: { id: string } }>('/v1/user_address/:id(^\\d+$)', async (request) => {
    const person = signedIn(request);
    // The lookup throws when nothing matches; an index of -1 would make splice remove the last
    // address.
    person.addresses.splice(own(person, request.params.id), 1);
    return { message: 'The address was deleted.' };
  });
};
