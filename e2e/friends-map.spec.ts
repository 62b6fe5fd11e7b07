/*
 * Tests the map of friends' restaurants: what pins change on it, how it recovers from code that
 * failed to load, and how it copes with answers in the wrong order. Each test starts signed in on
 * Home and opens the map itself, so that its routes and listeners are in place before the first
 * request for markers.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, skipTour, test } from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6411 },
});

/**
 * Compares the path alone, as the query changes with the region of the map.
 */
const isMarkers = (url: URL) => url.pathname.endsWith('/explore_friends');

test.beforeEach(async ({ page }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'HOME' }).click();
});

const openMap = (page: Page) => page.getByRole('button', { name: 'Explore with friends' }).click();

test('whom somebody pins shows them where to eat', async ({ page }) => {
  let asked = 0;
  // Number turns true into 1 and false into 0, so asked counts the requests for markers.
  page.on('request', (request) => (asked += Number(isMarkers(new URL(request.url())))));
  await openMap(page);
  await page.getByRole('button', { name: 'Add friends' }).click();
  await page.getByRole('tab', { name: 'Morsle Foodies' }).click();
  const pinned = page.getByRole('button', { name: /^Unpin/ });
  await expect(pinned).toHaveCount(3);
  // Waiting for each count before the next click keeps first() from hitting a button that is about
  // to go.
  for (const left of [2, 1, 0]) {
    await pinned.first().click();
    await expect(pinned).toHaveCount(left);
  }
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Pin your friends on map' }).click();
  await page.getByRole('tab', { name: 'Morsle Foodies' }).click();
  await page.getByRole('button', { name: 'Pin Kabir Malhotra' }).click();
  await expect(pinned).toHaveCount(1);
  // Two requests for one opening of the map and three pins removed: not every pin costs a request
  // of its own.
  expect(asked).toBe(2);

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Two Hands Burger' }).click();
  const friends = page.getByText(/Kabir Malhotra .*had a/);
  await expect(friends).toBeVisible();
  await page.getByRole('button', { name: 'Open the restaurant’s page' }).click();
  await expect(page.getByRole('heading', { name: 'Two Hands Burger', exact: true })).toBeVisible();
  expect(asked).toBe(3);

  await page.getByRole('button', { name: 'Back' }).click();
  await expect(friends).toBeHidden();
  await page
    .getByRole('button', { name: /^\d+ restaurants$/ })
    .last()
    .click();
  await expect(page.getByRole('button', { name: /^\d+ restaurants$/ })).toHaveCount(0);
  // Two more since the restaurant's page was opened. They are polled, as the last may leave after
  // the buttons are gone.
  await expect.poll(() => asked).toBe(5);
});

test('a map whose code was lost comes with the next try, and finds the device once it may', async ({
  page,
  context,
}) => {
  // Without the permission the button for one's own place is disabled; granting it later must
  // enable it with no reload.
  await context.clearPermissions();
  // The app asks for it once more by itself.
  await page.route(/MapCanvas.*\.js/, (route) => route.abort(), { times: 2 });
  await openMap(page);
  await expect(page.getByText('Something went wrong.')).toBeVisible();
  await page.getByRole('button', { name: 'REFRESH' }).click();
  await expect(page.getByRole('region', { name: 'Map' })).toBeVisible();
  await expect(page.getByText('Something went wrong.')).toBeHidden();

  const locate = page.getByRole('button', { name: 'Show where I am' });
  await expect(locate).toBeDisabled();
  await context.grantPermissions(['geolocation']);
  await expect(locate).toBeEnabled();
});

test('a map full of restaurants follows the finger and ends with those of its last region', async ({
  page,
}) => {
  const dot = { is_cluster: false, highlight: false, color_code: '#19A427' };
  let replies = 0;
  let answerFirst = () => {};
  // The function given to a Promise runs at once, so answerFirst is the real resolver before any
  // request can come.
  const isLastAnswered = new Promise<void>((resolve) => (answerFirst = resolve));
  await page.route(isMarkers, async (route) => {
    const { searchParams } = new URL(route.request().url());
    const at = (corner: string, axis: string) =>
      Number(searchParams.get(`map_view[${corner}][${axis}]`));
    const [top, bottom] = [at('top_left', 'lat'), at('bottom_left', 'lat')];
    const [left, right] = [at('top_left', 'lon'), at('top_right', 'lon')];
    // down and across are shares of the region asked for, counted from its top left corner. With
    // top 13.0 and bottom 12.8, a down of 0.5 gives a latitude of 12.9.
    const place = (id: number, down: number, across: number) => ({
      ...{ ...dot, id, name: `Place ${id}` },
      lat: top - (top - bottom) * down,
      lon: left + (right - left) * across,
    });
    // Counted before anything is awaited, so the number follows the order of the requests and not
    // of the answers: the middle places get 71001, then 71002.
    replies += 1;
    // Each region has a restaurant of its own in the middle, and the first answer comes last.
    const middle = place(71000 + replies, 0.5, 0.5);
    if (replies === 1) await isLastAnswered;
    // These 1999 make 2000 with the middle one. Their down runs from 0 to 0.39, so they fill the
    // upper part and leave the middle at 0.5 free for the click.
    const others = Array.from({ length: 1999 }, (_, id) => place(id, (id % 40) / 100, id / 1999));
    // By now the page may have given up the request of the old region; that is no failure here.
    await route.fulfill({ json: [middle, ...others] }).catch(() => undefined);
  });
  await openMap(page);
  await expect.poll(() => replies).toBe(1);
  // A drag of 100 pixels upwards moves the map to a second region, while the first is still
  // unanswered.
  await page.mouse.move(200, 600);
  await page.mouse.down();
  await page.mouse.move(200, 500, { steps: 5 });
  await page.mouse.up();
  await expect.poll(() => replies).toBe(2);
  await expect(page.locator('.map-dots')).toBeVisible();
  answerFirst();
  const details = page.waitForRequest(/restaurant_details/);
  // A click on the restaurant in the middle tells whose markers are drawn: had the late first
  // answer replaced the second, the request would name 71001.
  await page.mouse.click(195, 422);
  expect((await details).url()).toContain('id=71002');
});
