/*
 * Puts a profile and a support address into the store, starts a chat about an order and compares
 * the whole list of calls that the chat service gets. The visitor's name, number and order come
 * first and the opening message last. Then it presses the page's own button and checks that it
 * opens the support address.
 */
import { setStaticUrl, setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { listenToServices } from '@/platform/services/testCalls';

import { startZohoChat } from './startZohoChat';

test('support hears who asks about which order; a browser shows another way to it', async () => {
  // Stubs, so that a dialog can be shown and closed whatever the test's DOM offers.
  Object.assign(HTMLDialogElement.prototype, { showModal: jest.fn(), close: jest.fn() });
  store.dispatch(setStaticUrl({ support_url: 'https://wa.me/910000000000' }));
  const heard = listenToServices();
  const asha = { id: 7, name: 'Asha', country_code: '+91', mobile: '9876543210' };
  store.dispatch(setUserProfile(asha));

  startZohoChat({ order_id: 71, order_status: 'Delivered' }, 'I need help with my order 71');

  expect(await heard()).toEqual([
    ['Zoho SalesIQ setVisitorName', 'Asha'],
    ['Zoho SalesIQ setVisitorContactNumber', '+919876543210'],
    ['Zoho SalesIQ setVisitorAddInfo', 'user_id', '7'],
    ['Zoho SalesIQ setVisitorAddInfo', 'order_status', 'Delivered'],
    ['Zoho SalesIQ setVisitorAddInfo', 'order_id', '71'],
    ['Zoho SalesIQ startChat', 'I need help with my order 71'],
  ]);
  // Keeps the press from opening a window; only the address it was given counts.
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  [...document.querySelectorAll('button')]
    .find((one) => one.textContent === 'Write to us')!
    .click();
  expect(open.mock.calls[0]![0]).toBe('https://wa.me/910000000000');
});
