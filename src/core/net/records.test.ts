/*
 * Checks how the readers clean what the backend sends. `readDish` combines them into one record,
 * which the first two tests feed with sound and odd input. Names have a test of their own.
 */
import {
  flag,
  id,
  listOf,
  mapOf,
  needed,
  number,
  oneOf,
  or,
  personName,
  record,
  text,
  wholeListOf,
} from './records';

const readDish = record({
  id: needed(id),
  name: or(text, ''),
  price: number,
  isVeg: flag,
  size: oneOf('small', 'large'),
  tags: listOf(text),
  options: mapOf(record({ id: needed(number) })),
});

test('a record keeps what can be used of it', () => {
  const sound = { id: 'a1', name: 'Idli', price: 40.5, isVeg: true, size: 'small', tags: ['hot'] };
  expect(readDish(sound)).toEqual(sound);
  // `id` leaves 7 a number, while `price` turns '40.50' into 40.5; NaN isn't finite, so entry c
  // goes.
  expect(
    readDish({
      id: 7,
      name: null,
      price: '40.50',
      isVeg: 'yes',
      size: 'huge',
      tags: [null, 'hot', {}, 5],
      options: { a: { id: 1 }, b: null, c: { id: NaN } },
      unknown: 1,
    }),
  ).toEqual({ id: 7, name: '', price: 40.5, tags: ['hot', '5'], options: { a: { id: 1 } } });
  expect(readDish({ id: 7, price: 'cheap', tags: 'hot', options: [] })).toEqual({
    id: 7,
    name: '',
  });
});

test('lists leave out the records that miss what is needed', () => {
  // Six of the seven entries give no usable id, while 0 stays, because readers and lists check for
  // undefined and not for falsy values.
  const sent = [null, 'dish', [], {}, { id: null }, { id: '' }, { id: 0 }];
  expect(listOf(readDish)(sent)).toEqual([{ id: 0, name: '' }]);
  expect(listOf(readDish)({ 0: { id: 1 } })).toBeUndefined();
  expect(wholeListOf(readDish)(sent)).toBeUndefined();
  expect(wholeListOf(readDish)([{ id: 0 }])).toEqual([{ id: 0, name: '' }]);
});

test('a name keeps what its script and emoji need, but turns no text behind it round', () => {
  expect(personName('Priya\u202E Menon\u2066')).toBe('Priya Menon');
  for (const name of ['ക്\u200Dഷ', '\u{1F469}\u200D\u{1F373}', 'علی\u200F'])
    expect(personName(name)).toBe(name);
});
