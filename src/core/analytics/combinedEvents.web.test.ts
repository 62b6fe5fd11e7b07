/*
 * Sends events through `combinedEvents` and compares what the four services heard: the order of
 * the calls, the name each one gets, the effect of `AllowTracking`, and that a token is held back.
 * The session is shared by the tests, so its switch is reset after each.
 */
import { listenToServices } from '@/platform/services/testCalls';

import { globalSession } from '../session/globalSession';
import { combinedEvents } from './combinedEvents';

const heard = listenToServices();

// Done here and not at the end of the test that turns it off, so that it also happens when that
// test fails.
afterEach(() => {
  globalSession.AllowTracking = true;
});

test('one event reaches all four services in order, each under its own name', async () => {
  await combinedEvents('add', { Item_ID: 7 });

  expect(await heard()).toEqual([
    ['Mixpanel track', 'Add to Cart', { Item_ID: 7 }],
    ['CleverTap recordEvent', 'Add to Cart', { Item_ID: 7 }],
    ['Firebase Analytics logEvent', 'add_to_cart', { Item_ID: 7 }],
    ['Singular eventWithArgs', 'sng_add_to_cart', { Item_ID: 7 }],
  ]);
});

// Each row holds the event's key, its name in app analytics, and the attribution call without its
// properties. 'Item Liked' shows blanks turned into underscores; the notification event has no
// name in app analytics and falls back to its key.
test.each([
  ['item_liked', 'Item_Liked', ['Singular eventWithArgs', 'Item Liked']],
  ['login', 'Login', ['Singular eventWithArgs', 'sng_login']],
  [
    'purchase',
    'Purchase',
    ['Singular customRevenueWithArgs', 'sng_ecommerce_purchase', 'INR', 450],
  ],
  [
    'in_app_notification_clicked',
    'in_app_notification_clicked',
    ['Singular eventWithArgs', 'In App Notification Clicked'],
  ],
] as const)('%s is %s in app analytics', async (event, appAnalyticsName, attribution) => {
  // All rows send the amount, but only a purchase passes it on as revenue, as the number before
  // the properties.
  const properties = { Gross_amount: 450 };
  await combinedEvents(event, properties);

  // The first two calls are Mixpanel's and CleverTap's; what is left is app analytics, then
  // attribution.
  expect((await heard()).slice(2)).toEqual([
    ['Firebase Analytics logEvent', appAnalyticsName, properties],
    [...attribution, properties],
  ]);
});

test('without leave to track, app analytics and attribution hear nothing', async () => {
  globalSession.AllowTracking = false;
  await combinedEvents('add');

  expect((await heard()).map(([call]) => call)).toEqual([
    'Mixpanel track',
    'CleverTap recordEvent',
  ]);
});

test('the session token of a user record stays here', async () => {
  await combinedEvents('login', { id: 1, token: 'secret' });

  // Searching the whole record as text finds the token in any call and at any depth.
  expect(JSON.stringify(await heard())).not.toContain('secret');
});
