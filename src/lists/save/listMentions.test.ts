/*
 * Checks that joining a list and leaving it undo each other, that whatever else the list holds
 * stays whole, and that a change with nothing to do gives undefined.
 */
import { mentionsWithout, mentionsWith } from './listMentions';

/**
 * Its key is 905 and its merchant is 5, so it can be found by either. The extra fields would show
 * if a change dropped details.
 */
const dosa = {
  id: 905,
  type: 'Restaurant',
  merchant_id: 5,
  custom_items: [{ id: 1 }],
  notes: 'Crisp',
};
const held = { Restaurant: { 905: dosa }, Merchant: { 6: { id: 6 } }, Tag: { 3: { id: 3 } } };

// A bare `id` is taken for a merchant's, but for a restaurant's when the type is `list`.
test.each([
  ['a restaurant', { id: 7, name: 'Idli', type: 'list' }, 'Restaurant', 7],
  ['one known by its restaurant', { id: 1, restaurant_id: 7, name: 'Idli' }, 'Restaurant', 7],
  ['one known by its merchant', { id: 7, name: 'Idli' }, 'Merchant', 7],
])('%s joins what a list holds', (_, target, kind, id) => {
  const joined = mentionsWith(held, target);
  const others = held[kind as keyof typeof held];
  expect(joined).toEqual({
    ...held,
    [kind]: { ...others, [id]: { id, type: kind, name: 'Idli' } },
  });
  expect(mentionsWithout(joined!, target)).toEqual(held);
});

test.each([
  ['its restaurant', { id: 1, restaurant_id: '905' }],
  ['its merchant', { id: 5 }],
])('one that is there, found by %s, can only leave', (_, target) => {
  expect(mentionsWith(held, target)).toBeUndefined();
  // The emptied kind stays as an empty object.
  expect(mentionsWithout(held, target)).toEqual({ ...held, Restaurant: {} });
});

test('one that isn’t there can’t leave', () => {
  // 905 is read as a merchant's id here, and the entry's merchant is 5.
  expect(mentionsWithout(held, { id: 905 })).toBeUndefined();
  expect(
    mentionsWithout({ Restaurant: { 1: { id: 1 } } }, { id: 2, type: 'list' }),
  ).toBeUndefined();
});
