/*
 * Flattens a small menu with `listMenu` and compares the rows as short strings, then checks on its
 * own the grouping that `filterItems` does for it.
 */
import { filterItems } from './attributes';
import { listMenu, type MenuRow } from './menuRows';

const dish = (pos_item_id: string, item_attribute = 'veg') => ({ pos_item_id, item_attribute });
const part = (name: string, ...items: ReturnType<typeof dish>[]) => ({
  id: name,
  name,
  category_name: undefined,
  items,
});
const categories = {
  starters: {
    items: [dish('soup'), dish('wings', 'non-veg'), dish('salad')],
    sub_category: [part('Rolls', dish('spring roll')), part('Eggs', dish('omelette', 'egg'))],
  },
  grill: { items: [dish('kebab', 'non-veg')], sub_category: [] },
  mains: { items: [dish('dal')], sub_category: [part('Breads', dish('naan'))] },
};
/**
 * "lost" has no record in `categories`, so it counts as empty and is skipped, like `grill`, whose
 * only dish the filter removes.
 */
const order = ['starters', 'grill', 'lost', 'mains'].map((id) => ({
  pos_category_id: id,
  name: id,
  category_id: 1,
  item_count: 9,
}));

const write = (row: MenuRow): string => {
  if (row.type === undefined) return row.pos_item_id;
  if (row.type === 'category') return `${row.item.name} ${row.items.length}`;
  return row.type === 'sub_category' ? `${row.name} ${row.items.length}` : `(${row.type})`;
};

test('a narrowed menu with a closed category', () => {
  const { recyclerData, categoriesIndexes, keys } = listMenu(
    order,
    categories,
    ['Vegetarian'],
    new Set(['mains']),
  );
  expect(recyclerData.map(write)).toEqual([
    ...['(header)', '(space)'],
    ...['starters 2', 'soup', 'salad', 'Rolls 1', 'spring roll', '(space)'],
    ...['mains 1', 'Breads 1', '(space)'],
  ]);
  // Header and space take rows 0 and 1; starters fills 2 to 7 with its closing space, so mains
  // begins at 8.
  expect(categoriesIndexes).toEqual([2, 8]);
  expect(new Set(keys).size).toBe(recyclerData.length);
  // A row of the list before is known by its record.
  expect(recyclerData[3]).toBe(categories.starters.items[0]);
});

// Groups follow the attribute table, not the order of the labels: veg gives b and 2, then egg a
// and 1. The dish without an attribute stays only when there are no labels; an unknown label
// leaves nothing.
test.each([
  [[], 'ab12x'],
  [['Includes Egg', 'Vegetarian'], 'b2a1'],
  [['Vegetarian', 'Non-vegetarian', 'Includes Egg'], 'b2a1'],
  [['Vegan'], ''],
])('with the filters %j the dishes are grouped', (labels, left) => {
  const dishes = [
    dish('a', 'egg'),
    dish('b', 'veg'),
    dish('1', 'egg'),
    dish('2', 'veg'),
    { pos_item_id: 'x', item_attribute: undefined },
  ];
  expect(
    filterItems(dishes, labels)
      .map((one) => one.pos_item_id)
      .join(''),
  ).toBe(left);
});
