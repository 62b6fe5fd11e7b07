/*
 * Checks `obstacle` row by row: the message of the answer has to come through only when the outlet
 * offers a mode but can't take the order as it is.
 */
import { obstacle } from './orderability';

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

// Each row gives a name, the outlet, the answer, whether a slot is chosen, and the expected text.
// A slot helps only with `pre_order`: with it the third row yields '', without it the fourth
// yields the message.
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
