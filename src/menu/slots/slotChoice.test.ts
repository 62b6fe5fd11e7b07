/*
 * Checks which day and slot a picker begins with after an earlier choice, and that slots of a day
 * no longer in front are dropped. The functions are pure, so the steps of the picker are simply
 * called in turn.
 */
import type { PreOrderSelection } from '@/core/store/types';

import { openChoice, receiveSlots, showDay } from './slotChoice';

const days = ['March 14 (Sunday)', 'March 15 (Monday)', 'March 16 (Tuesday)'].map((id) => ({ id }));
const slots = ['12:00 PM', '12:30 PM'].map((id) => ({ id, name: id }));
const chosen = (strDate: string, id = '12:30 PM') => ({ strDate, strTime: { id } });

// A day that is gone falls back to index 0 but keeps 12:30 PM, because receiveSlots compares slot
// ids alone. The slot of a cart has no strDate, so neither its day nor its time is matched.
test.each<[string, PreOrderSelection | null, number, string | undefined]>([
  ['nothing', null, 0, undefined],
  ['a slot that is still there', chosen('March 16 (Tuesday)'), 2, '12:30 PM'],
  ['a slot that is gone', chosen('March 16 (Tuesday)', '11:00 AM'), 2, undefined],
  ['a day that is gone', chosen('March 13 (Saturday)'), 0, '12:30 PM'],
  ['the slot of a cart', { order_day: '16 March' } as PreOrderSelection, 0, undefined],
])('after %s was chosen', (_, selected, index, slotId) => {
  const choice = openChoice(days, selected);
  expect(receiveSlots(choice, days[index]!, slots, selected)).toEqual({
    days,
    index,
    slots,
    slotId,
  });
});

test('no slot of one day can be ordered for another', () => {
  const first = { ...openChoice(days, null), slots, slotId: '12:00 PM' };
  const second = showDay(first, 1);
  expect(second).toEqual({ days, index: 1 });
  // The very same object has to come back, which toEqual would not prove.
  expect(receiveSlots(second, days[0]!, slots, null)).toBe(second);
});
