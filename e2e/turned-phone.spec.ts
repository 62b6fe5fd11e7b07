/*
 * Runs the app on a phone held sideways, 844 by 390 pixels, and checks that what matters at each
 * step can still be seen and pressed. The tests share small helpers that turn the phone upright,
 * open the tracking list and drag with a finger. Where a keyboard would take room, a test shrinks
 * the viewport instead. Most steps tap rather than click, so the browser has to offer touch.
 */
import type { Page } from '@playwright/test';

import {
  expect,
  inMumbai,
  introduceOneself,
  openFood,
  openRestaurant,
  signIn,
  skipTour,
  test,
} from './sandbox';

test.use({
  viewport: { width: 844, height: 390 },
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});

const turnUpright = (page: Page) => page.setViewportSize({ width: 390, height: 844 });

/**
 * Serves both ways of holding the phone. It returns only once the first row is visible, so a check
 * right after it, such as that no tour is open, doesn't run against a page that is still loading.
 */
async function openTracking(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Create', exact: true }).tap();
  await page.getByRole('button', { name: 'Track restaurants' }).tap();
  await expect(page.getByRole('button', { name: /^Been to / }).first()).toBeVisible();
}

/** With a finger that rests before it lets go: otherwise the page would go on, and miss the next tap. */
async function dragUp(page: Page, { x, from, to }: Record<'x' | 'from' | 'to', number>) {
  // Playwright's own touchscreen only taps, so the drag is sent through the DevTools protocol,
  // which ties this helper to Chromium.
  const finger = await page.context().newCDPSession(page);
  // Without a y the list of touch points is empty, which is what the protocol expects of touchEnd:
  // no finger is left on the glass.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number, timestamp?: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x, y }],
      timestamp,
    });
  await touch('touchStart', from);
  // Moves in steps of 10 pixels, both ends included: from 360 to 200 makes 17 moves. The loop only
  // counts down, so a "to" below "from" on the screen would send no move at all.
  for (let y = from; y >= to; y -= 10) await touch('touchMove', y);
  // The protocol counts time in seconds, hence the division by 1000. The second added on top is
  // the rest of the finger, without the test having to wait for it.
  await touch('touchEnd', undefined, Date.now() / 1000 + 1);
}

test('a newcomer signs up on a turned phone, is welcomed, and gets the tours once it is upright', async ({
  page,
  sandbox,
}) => {
  await signIn(page, '8123456789');
  await introduceOneself(page);
  await page.getByRole('button', { name: 'Start exploring' }).tap();

  await page.getByRole('tab', { name: 'FEED' }).tap();
  const welcome = page.getByRole('heading', { name: 'Welcome to Morsle!' });
  await expect(welcome).toBeInViewport();
  await page.getByRole('button', { name: 'START EXPLORING' }).tap();
  await expect(welcome).toBeHidden();

  await openTracking(page);
  const close = page.getByRole('button', { name: 'Close' });
  await expect(close).toBeHidden();
  // Counts the recorded calls that mention the tour's event anywhere in their arguments. It asks
  // the sandbox anew each time, so it can be polled.
  const tours = async () =>
    (await sandbox.serviceCalls()).filter(({ args }) =>
      JSON.stringify(args).includes('track_restaurants_onboarding_viewed'),
    ).length;
  // Sideways the tour must be neither shown nor reported as seen; otherwise the newcomer would
  // miss it after turning the phone.
  expect(await tours()).toBe(0);

  await turnUpright(page);
  await openTracking(page);
  await close.tap();
  await expect(close).toBeHidden();
  // Polled, since the report may reach the sandbox later than the tour closes on the screen.
  await expect.poll(tours).toBeGreaterThan(0);
});

test('an order is followed, and the next one scheduled and chosen, on a turned phone', async ({
  page,
}) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await openFood(page);
  await page.getByRole('button', { name: /TRACK ORDER/ }).tap();
  const map = page.getByRole('button', { name: 'Show the whole way' });
  await expect(map).toBeVisible();
  // The button on the map stands in for the map itself. The drag covers 160 pixels, and the button
  // must rise by more than 100 of them, which leaves room for the distance a browser takes to
  // recognise a scroll.
  const before = (await map.boundingBox())!.y;
  // A finger on the map scrolls the page.
  await dragUp(page, { x: 300, from: 360, to: 200 });
  await expect.poll(async () => (await map.boundingBox())!.y).toBeLessThan(before - 100);

  await page.getByRole('button', { name: 'Go back' }).last().tap();
  await page.getByRole('button', { name: 'Schedule your order' }).tap();
  await page.getByRole('radio', { name: '08:00 PM' }).tap();
  await page.getByRole('button', { name: 'PROCEED WITH SLOT' }).tap();
  await expect(page.getByRole('button', { name: 'PROCEED WITH SLOT' })).toBeHidden();

  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  await page.getByRole('button', { name: /^Search in / }).tap();
  await page.getByRole('textbox').last().fill('chicken dum biryani');
  await page.getByRole('button', { name: 'Add Chicken Dum Biryani' }).last().tap();
  await page.getByRole('radio', { name: /For two/ }).tap();
  await page.getByRole('button', { name: /^ADD ITEM/ }).tap();
  await expect(page.getByRole('button', { name: /VIEW CART.*1 ITEM/i }).last()).toBeInViewport();
});

test.describe('far from a kitchen', () => {
  test.use(inMumbai);

  test('a menu says why nobody delivers, and can be read after that', async ({ page }) => {
    await skipTour(page);
    await signIn(page, '9876543210');
    await openFood(page);
    await openRestaurant(page, 'Dum & Degh');
    const notice = page.getByText(/delivers only close by/).last();
    const beside = page.getByRole('button', { name: 'Close' }).last();
    await expect(beside).toBeVisible();
    await expect(notice).toBeInViewport();
    // A tap goes to the middle of a button by default, where anything lying over it would catch
    // the tap. This one lands 5 pixels inside the top left corner.
    await beside.tap({ position: { x: 5, y: 5 } });
    await expect(beside).toBeHidden();
  });
});

test('the cards of the daily game fit beside their buttons', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().tap();
  await skipTour(page);
  await signIn(page, '9876543210');
  await openFood(page);
  await press(/TRACK ORDER/);
  await press('Play & win');
  // Keeps the full label of the card's button, so that the next lines can tell this card from the
  // one that follows: the old label has to go, and a button with another label has to stand wholly
  // in view.
  const first = (await page.getByRole('button', { name: /^Upvote/ }).getAttribute('aria-label'))!;
  await press(first);
  await expect(page.getByRole('button', { name: first })).toBeHidden();
  await expect(page.getByRole('button', { name: /^Upvote/ })).toBeInViewport({ ratio: 1 });
});

test('friends’ places and the photos of a post leave room for what they ask', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().tap();
  await skipTour(page);
  await signIn(page, '9876543210');
  await press('Explore with friends');
  await press(/^Filter/);
  await press('Cuisines');
  await page.getByRole('checkbox', { name: 'Biryani' }).tap();
  await press('APPLY FILTERS');
  await press(/^Change the address/);
  await press(/^Work/);
  await expect(page.getByRole('button', { name: 'Change the address: Work' })).toBeInViewport();
  await press('Back');

  await page.getByRole('tab', { name: 'FEED' }).tap();
  await page
    .getByRole('link', { name: /^Photo 1/ })
    .first()
    .tap();
  await press(/^Comment/);
  const field = page.getByRole('textbox', { name: 'Add a comment' });
  await field.tap();
  // Takes 200 of the 390 pixels away, as an open keyboard would. The suggestion and the field have
  // to share what is left.
  await page.setViewportSize({ width: 844, height: 190 });
  // Typed key by key, unlike fill, so that the field sees the "@" and the letters after it arrive
  // as from a keyboard.
  await field.pressSequentially('As good as @Bellandur');
  const suggestion = page.getByRole('button', { name: /^Bellandur Bengali Kitchen/ });
  await expect(suggestion).toBeVisible();
  await expect(field).toBeInViewport({ ratio: 1 });
  await suggestion.tap();
  // Gives the height back before posting, as when the keyboard closes.
  await page.setViewportSize({ width: 844, height: 390 });
  await press('POST');
  await expect(page.getByText('As good as').last()).toBeInViewport();
});

test('who asks something can name a restaurant above the keyboard', async ({ page }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('button', { name: 'Create', exact: true }).tap();
  await page.getByRole('button', { name: 'Ask a recco' }).tap();
  await page.getByRole('button', { name: 'ASK FOR YOUR FIRST RECCO' }).tap();
  const field = page.getByRole('textbox', { name: 'Type your post here...' });
  await expect(field).toBeFocused();
  await page.setViewportSize({ width: 844, height: 190 });
  await field.pressSequentially('As good as @Bellandur Bengali');
  const suggestion = page.getByRole('button', { name: /^Bellandur Bengali Kitchen/ });
  // A ratio of 1 asks for the whole element: a suggestion or field cut off at the edge fails.
  await expect(suggestion).toBeInViewport({ ratio: 1 });
  await expect(field).toBeInViewport({ ratio: 1 });
  await suggestion.tap();
  await expect(field).toHaveText(/^As good as @Bellandur Bengali Kitchen/);
});

test('what is half-written outlasts a turn of the phone, with its photo', async ({ page }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  // Used before and after the turn, as the test goes through Create again to get back to what was
  // written.
  const write = async () => {
    await page.getByRole('button', { name: 'Create', exact: true }).tap();
    await page.getByRole('button', { name: 'Create a post' }).tap();
  };
  await write();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'View Gallery' }).tap();
  await (await chooser).setFiles('assets/images/coin_big.webp');
  const field = page.getByRole('textbox', { name: 'Type your post here...' });
  await field.fill('Warm croissants');
  const photo = page.getByRole('button', { name: /photo/i }).first();
  await expect(photo).toBeVisible();

  // Nothing is filled in or picked after this point, so text and photo can only come from what the
  // app has kept. Both locators are looked up afresh on the new layout.
  await turnUpright(page);
  await write();
  await expect(field).toHaveValue('Warm croissants');
  await expect(photo).toBeVisible();
});
