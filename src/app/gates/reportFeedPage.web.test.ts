/*
 * Reports a stage and a badge, then compares all that the services heard: Mixpanel first, then
 * CleverTap, both with the same properties.
 */
import { listenToServices } from '@/platform/services/testCalls';

import { reportFeedPage } from './reportFeedPage';

const heard = listenToServices();

test.each([
  ['guest', null, 'Login', undefined],
  ['unknown', null, 'Profile Update', undefined],
  ['complete', { count: 3, dot: false }, 'Social Feed', true],
  ['complete', { count: 0, dot: true }, 'Social Feed', true],
  ['complete', { count: 0, dot: false, new_user: true }, 'Social Feed', true],
  ['unfinished', { count: 0, dot: false, new_user: false }, 'Profile Update', false],
] as const)(
  '%s with the badge %j is the page %s, led to by one: %s',
  async (stage, nudge, page, badge) => {
    reportFeedPage(stage, nudge);
    const details = { Page_name: page, Page_source: 'direct', bottom_nav_badge: badge };
    // JSON drops keys that are undefined. So without a nudge no bottom_nav_badge is expected,
    // while a nudge with nothing in it still sends false.
    const sent = JSON.parse(JSON.stringify(details));
    expect(await heard()).toEqual([
      ['Mixpanel track', 'Page Viewed', sent],
      ['CleverTap recordEvent', 'Page Viewed', sent],
    ]);
  },
);
