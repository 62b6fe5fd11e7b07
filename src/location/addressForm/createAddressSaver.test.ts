/*
 * Tests that one form leads to one address, even when replies get lost, the list can't be had or
 * the address has vanished. A fake backend answers by request method, and the tests read the
 * recorded requests to see whether an address was created, changed or merely looked up. Presses on
 * the same saver or writer share its memory, so their order matters.
 */
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { sessionEnded } from '@/core/store/sessionEnded';
import { store } from '@/core/store/store';

import type { AddressFields } from '../types';
import { createAddressSaver } from './createAddressSaver';
import { createAddressWriter } from './createAddressWriter';

const fields: AddressFields = {
  address_type: 'Home',
  address_name: 'Home',
  house: 'Flat 3B',
  building_name: 'Sea Breeze',
  delivery_area: 'Hill Road',
  pincode: '400050',
  lat: 19.06,
  lon: 72.83,
};

test('an address is created once, however often its list has to be asked for', async () => {
  // Starts from a store after logout, so that the check for an empty active location below isn't
  // met by leftovers.
  store.dispatch(sessionEnded('logout'));
  // Read anew at each request, so reassigning it later changes what the backend answers from then
  // on.
  let list: Answer = 'offline';
  const requests = answerRequests(({ method, body }) => {
    if (method === 'post')
      return { status: 201, body: { address: { id: 8, ...(body as object) } } };
    return method === 'put' ? { status: 200 } : list;
  });
  // Empties the record as it reads, so each check sees just the requests since the one before.
  const newRequests = () => requests.splice(0).map(({ method, path }) => `${method} ${path}`);
  const save = createAddressSaver();

  expect(await save(fields)).toBe(false);
  expect(newRequests()).toEqual(['post v1/user_address', 'get v1/user_address']);
  expect(await save(fields)).toBe(false);
  // The fields are the same as before, so the writer returns id 8 without a request and just the
  // list is asked for again.
  expect(newRequests()).toEqual(['get v1/user_address']);
  expect(store.getState().addressReducer.activeLocation).toEqual([]);

  // Changed meanwhile, it is still the same address.
  list = {
    status: 200,
    body: [{ ...fields, id: 8, house: 'Flat 4C', delivery_time: '35 Minutes' }],
  };
  expect(await save({ ...fields, house: 'Flat 4C' })).toBe(true);
  expect(newRequests()).toEqual(['put v1/user_address/8', 'get v1/user_address']);
  const { activeLocation, selectedAddress } = store.getState().addressReducer;
  expect(activeLocation).toMatchObject([{ id: 8, house: 'Flat 4C', delivery_time: '35 Minutes' }]);
  expect(selectedAddress).toMatchObject([{ id: 8 }]);
});

test('an address whose reply got lost is found in the list, not created again', async () => {
  const list: object[] = [];
  const requests = answerRequests(({ method, body }) => {
    if (method !== 'post') return { status: 200, body: method === 'get' ? list : undefined };
    // The backend keeps the address although its reply never arrives, which is the case the writer
    // has to recognise.
    list.push({ ...(body as object), id: 9 });
    return 'timeout';
  });
  const save = createAddressSaver();
  expect(await save(fields)).toBe(false);
  // The list is searched for the fields of the first try, "Flat 3B". That finds id 9, which is
  // then changed to "Flat 4C".
  expect(await save({ ...fields, house: 'Flat 4C' })).toBe(true);
  expect(requests.filter(({ method }) => method === 'post')).toHaveLength(1);
  expect(requests.find(({ method }) => method === 'put')).toMatchObject({
    path: 'v1/user_address/9',
    body: { house: 'Flat 4C' },
  });
});

test('an address that was deleted elsewhere is created anew, but not for any other refusal', async () => {
  let list: object[] = [{ ...fields, id: 62 }];
  const requests = answerRequests(({ method, body }) => {
    if (method === 'put') return { status: 404 };
    if (method === 'get') return { status: 200, body: list };
    return { status: 201, body: { address: { id: 63, ...(body as object) } } };
  });
  const write = createAddressWriter(62);
  // The change is refused, but 62 is still in the list, so it counts as a failure and nothing is
  // created.
  expect(await write(fields)).toBeNull();
  // With 62 gone from the list, the same refusal now means deleted, and the address is created as
  // 63.
  list = [];
  expect(await write(fields)).toBe(63);
  expect(requests.filter(({ method }) => method === 'post')).toHaveLength(1);
});
