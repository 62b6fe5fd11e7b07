/*
 * Checks which texts and ids a row gets, for people in lists and for search hits. The raw fields
 * go through readExploreFriend first, so the cases with null also depend on how that reader treats
 * them.
 */
import { readExploreFriend } from '@/explore/types';

import { personInList, personInSearch } from './shownPerson';

const friend = (fields: object) => readExploreFriend({ id: 5, ...fields })!;
const texts = ({ title, detail }: { title: string; detail: string }) => [title, detail];

/**
 * In the list cases these fields sit under profile, while the search cases spread them over the
 * hit itself, because personInSearch reads them from there.
 */
const profile = { username: 'asha', total_follows: 12, total_been_to_count: 3 };
const asha = { name: 'Asha', mobile: '98', profile };

test.each([
  [asha, 'morsleFriend', ['Asha', '@asha']],
  [asha, 'foodies', ['Asha', '12 followers . 3 restaurants']],
  [asha, 'nonMorsle', ['Asha', '+91 98']],
  [{ ...asha, name: '' }, 'nonMorsle', ['+91 98', '']],
  [{ ...asha, name: null }, 'morsleFriend', ['+91 98', '@asha']],
  [{ ...asha, profile: { ...profile, username: null } }, 'foodies', ['Asha', '']],
] as const)('%j among %s', (fields, userType, shown) => {
  expect(texts(personInList(friend(fields), userType))).toEqual(shown);
});

test.each([
  [{}, 'friend', ['Asha R', '@asha']],
  [{}, 'foodie', ['Asha R', '12 followers . 3 restaurants']],
  [{ display_name: null }, 'friend', ['Asha', '@asha']],
  [{ profile: { username: null } }, 'foodie', ['Asha R', '']],
  [{ profile_configured: false }, 'friend', ['Asha', '+91 98']],
] as const)('a hit with %j among %ss', (fields, kind, shown) => {
  // The case's fields come last and so win: with display_name null, the title falls back from
  // "Asha R" to "Asha".
  const hit = friend({ name: 'Asha', display_name: 'Asha R', mobile: '98', ...profile, ...fields });
  expect(texts(personInSearch(hit, kind))).toEqual(shown);
});

test('a hit has one number as a row, one for follows and one for the profile', () => {
  // Together with the default id of 5, all three numbers differ, so taking the wrong one would
  // show.
  const hit = friend({ user_id: 6, contact_user_id: 7 });
  expect(personInSearch(hit, 'friend')).toMatchObject({ id: 6, profile: 7 });
});
