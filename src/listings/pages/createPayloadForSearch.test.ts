/*
 * One call covers every way a filter group can count or be left out, together with a sort and the
 * chain ids, since all of them merge into one flat query.
 */
import type { FilterGroup } from '@/core/store/types';

import { createPayloadForSearch } from './createPayloadForSearch';

const option = (id: string, isSelected = false) => ({ id, name: id, isSelected });
const group = (name: string, more: Partial<FilterGroup>): FilterGroup => ({
  id: name,
  name,
  filters: {},
  ...more,
});

test('each kind of filter adds its own fields', () => {
  // Two of three are selected, so the query carries 'thai' and 'parsi' in the order of the
  // options.
  const cuisines = [option('thai', true), option('goan'), option('parsi', true)];
  const groups = [
    group('Cuisines', { filters: { cuisines: [] }, options: cuisines, is_multiselect: true }),
    group('Offers', { filters: { offers: [] }, options: [option('any')], is_multiselect: true }),
    group('Ordering Mode', { filters: { mode: '' }, options: [option('take_away', true)] }),
    group('Rating', { filters: { rating: '' }, options: [option('4', true)] }),
    group('Pure veg', { filters: { is_veg: true }, isSelected: true }),
    group('New', { filters: { is_new: true }, isSelected: false }),
  ];
  // Offers has nothing selected, New is off, and a single choice such as Rating is sent only for
  // the group named 'Ordering Mode'.
  expect(createPayloadForSearch(groups, { sort_by: 'distance' }, null, '', null)).toEqual({
    cuisines: ['thai', 'parsi'],
    mode: 'take_away',
    is_veg: true,
    sort_by: 'distance',
    chain_id: '',
  });
});
