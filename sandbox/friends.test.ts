/*
 * Follows one member from sharing an address book to following and pinning a contact. The steps
 * build on each other, since each expectation reads the state that the calls before it left.
 */
import type { ExploreFriend } from '@/explore/types';

import { openSandbox } from './testing';

interface Contacts {
  shared_contact: boolean;
  morsle_users: ExploreFriend[];
  non_morsle_users: ExploreFriend[];
}

test('contacts that are members can be followed and pinned, the others invited', async () => {
  const { call, get, signIn } = await openSandbox();
  const token = await signIn('9123456780');
  const list = (kind: string) => get<Contacts>(`/v1/feed/explore_foodies/${kind}`, token);
  // Cuts each member down to name, following and pin, with 0 and 1 for the last two.
  const friends = async () =>
    (await list('morsle_user_contacts')).morsle_users.map((one) => [
      one.name,
      one.is_following,
      one.is_pin,
    ]);
  expect(await list('morsle_user_contacts')).toMatchObject({ shared_contact: false });

  // One number carries the country code 91 and must still match a member. The last is the number
  // that signed in, which is expected in neither list.
  const contacts = [
    { name: 'Priya Office', phone_number: '919876543210' },
    { name: 'Ananya Rao', phone_number: '9811111111' },
    { name: 'Amma', phone_number: '9822222222' },
    { name: 'Me', phone_number: '9123456780' },
  ];
  await call('POST', '/v1/users/bulk_upload_contacts', { contacts }, token);
  expect(await friends()).toEqual([
    ['Priya Office', 0, 0],
    ['Ananya Rao', 0, 0],
  ]);
  expect((await list('non_morsle_user_contacts')).non_morsle_users).toMatchObject([
    { name: 'Amma', mobile: '9822222222' },
  ]);

  const pin = (action: string, id: number) =>
    call('POST', `/v1/feed/explore_foodies/${action}`, { id }, token);
  // Pinning needs a follow first, so this is refused. The follow itself then sets the pin, and
  // unpinning leaves the follow in place.
  expect((await pin('pin', 11)).status).toBe(422);
  await call('POST', '/v1/feed/profiles/11/follow', { follow_type: 'friend' }, token);
  expect((await friends())[1]).toEqual(['Ananya Rao', 1, 1]);
  await pin('unpin', 11);
  expect((await friends())[1]).toEqual(['Ananya Rao', 1, 0]);
});
