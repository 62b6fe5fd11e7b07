/*
 * Checks how the address in use keeps in step with the saved addresses, whether news of it comes
 * from the full list, from a restaurant's list or from the person's own change. Each test starts
 * after an ended session with `home` picked, lets a staged backend answer, and reads the outcome
 * from the store. The last one holds replies back, to let a change or another choice overtake
 * them.
 */
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { endSession } from '@/core/session/sessionEnd';
import { store } from '@/core/store/store';
import type { UserAddress } from '@/core/store/types';

import { changeActiveLocation } from './activeLocation';
import { findAddressesFor, refreshSavedAddresses, takeAddressChange } from './savedAddresses';

const home: UserAddress = {
  ...{ id: 3, address_name: 'Home', house: '3B', building_name: '', delivery_area: 'Hill Road' },
  ...{ delivery_instruction: 'Ring twice', pincode: '400050', lat: 19.06, lon: 72.83 },
};
/**
 * `home` without its note. A field that is gone from the entry must also go from the address in
 * use, which merging the two would miss.
 */
const { delivery_instruction: _, ...quiet } = home;
/**
 * Lies at the same point as `home`, so only the id tells the two apart.
 */
const work = { ...home, id: 4, address_name: 'Work' };

const inUse = () => store.getState().addressReducer.activeLocation[0];
const reloads = () => store.getState().addressReducer.placeChanges;
const list = (...addresses: object[]): Answer => ({ status: 200, body: addresses });
/**
 * The token makes the refresh fetch although nobody is signed in after `endSession`.
 */
const refresh = () => refreshSavedAddresses('token');

beforeEach(() => {
  endSession();
  changeActiveLocation({ ...home, serviceable: false }, 'picked', { serviceable: true });
});

test('the address in use follows its entry; restaurants load anew only for another point', async () => {
  const before = reloads();
  // Only the house differs and the point stays, so what is known of the service there still holds.
  answerRequests(() => list(work, { ...quiet, house: '4C' }));
  await refresh();
  expect(inUse()).toMatchObject({ id: 3, house: '4C', serviceable: true, this_update: true });
  expect(inUse()?.delivery_instruction).toBeUndefined();
  expect(reloads()).toBe(before);

  // From 19.06 to 18.91 is another point: whether it is served is open again, and the count of
  // place changes goes up by one.
  answerRequests(() => list({ ...quiet, delivery_area: 'Colaba', lat: 18.91 }));
  await refresh();
  expect(inUse()).toMatchObject({ id: 3, delivery_area: 'Colaba' });
  expect(inUse()?.serviceable).toBeUndefined();
  expect([reloads(), globalSession.latitude]).toEqual([before + 1, 18.91]);
});

test('a deleted address leaves its point; one that a restaurant merely leaves out stays', async () => {
  let all: Answer = list(home);
  // The restaurant's list lacks id 3, so `findAddressesFor` goes on to read the full list and
  // finds the address still there.
  answerRequests(({ query }) => (query.has('merchant_id') ? list(work) : all));
  await findAddressesFor(5);
  expect(inUse()).toMatchObject({ id: 3, house: '3B' });
  // A failed fetch proves nothing about deletion, so the address in use keeps its id.
  all = 'offline';
  expect(await refresh()).toBe(false);
  expect(inUse()).toMatchObject({ id: 3 });
  all = list(work);
  expect(await refresh()).toBe(true);
  // Once a full list lacks the entry, its id and house go, while the point stays with the area as
  // its address.
  expect(inUse()).toMatchObject({ lat: 19.06, lon: 72.83, address: 'Hill Road' });
  expect([inUse()?.id, inUse()?.house]).toEqual([undefined, undefined]);
});

test('a restaurant’s list tells how long it takes to the address in use', async () => {
  const served = { ...home, delivery_time: '35 Minutes' };
  const requests = answerRequests(() => list(work, served));
  expect(await findAddressesFor(5)).toHaveLength(2);
  expect(inUse()).toMatchObject({ id: 3, delivery_time: '35 Minutes' });
  // The entry was in the restaurant's own list, so the full one is not asked for.
  expect(requests).toHaveLength(1);
});

test('a late list undoes neither a change that was made meanwhile nor another choice', async () => {
  const waiting: ((answer: Answer) => void)[] = [];
  answerRequests(() => new Promise<Answer>((resolve) => void waiting.push(resolve)));
  const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
  const release = async () => {
    await settle();
    // Emptying the queue while answering it leaves the next release only the requests made after
    // this one.
    waiting.splice(0).forEach((resolve) => resolve(list(home)));
    await settle();
  };
  void refresh();
  void findAddressesFor(5);
  // Both lists were asked for before this change and still say '3B', so both are dropped. The
  // numeric pincode is stored as text, like those in the lists.
  takeAddressChange(3, { ...quiet, address_type: 'Home', pincode: 400050, house: '4C' });
  expect(inUse()).toMatchObject({ house: '4C', pincode: '400050' });
  await release();
  expect(inUse()).toMatchObject({ house: '4C' });

  void refresh();
  // This time the choice has moved, not an address. The late list has no entry 8, and without the
  // check for a newer choice that address would be taken for deleted.
  changeActiveLocation({ ...home, id: 8 }, 'delivery');
  await release();
  expect(inUse()).toMatchObject({ id: 8 });
});
