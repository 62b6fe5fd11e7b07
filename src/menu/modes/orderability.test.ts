import type { PreOrderSelection } from '@/core/store/types';

import { isScheduled, obstacle } from './orderability';

const message = 'We are closed';
const outlet = (
  on_demand: boolean,
  pre_order: boolean,
  ordering_types = ['delivery' as const],
) => ({
  on_demand,
  pre_order,
  ordering_types,
});

test.each([
  ['delivers now', outlet(true, true), { is_serviceable: true, message }, false, ''],
  ['is too far away', outlet(true, false), { is_serviceable: false, message }, false, message],
  ['takes the order for later', outlet(true, true), { is_serviceable: false, message }, true, ''],
  [
    'has a slot from before',
    outlet(true, false),
    { is_serviceable: false, message },
    true,
    message,
  ],
  ['only takes pre-orders', outlet(false, true), { is_serviceable: true, message }, false, message],
  ['offers nothing', outlet(false, false, []), { is_serviceable: false, message }, false, ''],
  ['gives no reason', outlet(true, false), { is_serviceable: false, message: '' }, false, ''],
  ['has not been asked yet', outlet(true, false), null, false, ''],
])('an outlet that %s', (_, restaurant, answer, hasSlot, shown) => {
  expect(obstacle(restaurant, answer, hasSlot)).toBe(shown);
});

test('a slot that was read from the cart counts for as long as the cart has it', () => {
  const chosen = { strDate: 'March 14 (Sunday)', strTime: { id: '7' } };
  const ofCart = { merchant_id: 5 } as PreOrderSelection;
  expect(isScheduled(chosen, {})).toBe(true);
  expect(isScheduled(ofCart, { schedule_time: '2027-03-14T19:30:00+05:30' })).toBe(true);
  expect(isScheduled(ofCart, {})).toBe(false);
});
