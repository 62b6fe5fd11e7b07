/*
 * Drives the app in a browser and checks what has to survive a change of screen, window or
 * connection: the place of a list, scrolling by keys, the phone frame in a wide window, and the
 * focus beneath the page that appears offline. The tests share only the settings from `inMumbai`.
 * Three of them skip the tour and sign in first, while the one for the wide window opens its
 * address directly.
 */
import { expect, inMumbai, signIn, signInForFood, skipTour, test, wayIn } from './sandbox';

test.use(inMumbai);

test('a list stands where it was left, after another screen and another tab', async ({ page }) => {
  await skipTour(page);
  let last = '';
  // One page of restaurants: the end is soon reached.
  await page.route(/\/v1\/listings\?.*ask_recco_nudge/, async (route) => {
    // The real answer is fetched and only `has_next_page` is replaced, so the restaurants stay
    // those that the server sent.
    const response = await route.fetch();
    const listing = await response.json();
    // `last` stays empty until a listing has passed through here, which is why `card` is a
    // function that reads the name at each call.
    last = listing.merchants.at(-1).name;
    await route.fulfill({ response, json: { ...listing, has_next_page: false } });
  });
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FOOD' }).click();
  await expect(page.getByRole('button', { name: 'Track order' })).toBeVisible();
  const card = () => page.getByRole('button', { name: last }).last();
  // One press of End may come before the list has its full height, so press and check repeat
  // together until the whole card is visible.
  await expect(async () => {
    await page.keyboard.press('End');
    await expect(card()).toBeInViewport({ ratio: 1, timeout: 1000 });
  }).toPass();
  // The distance is measured from the top of the viewport, so a list that was scrolled differently
  // gives another number even if the same card is visible.
  const height = async () => (await card().boundingBox())!.y;
  const place = await height();
  /** But for the last pixel of the scroll, which may still have been under way. */
  const expectSamePlace = async () =>
    expect(Math.abs((await height()) - place)).toBeLessThanOrEqual(2);

  // Pages without the tab bar, and without the strip of orders, are higher.
  await page.getByRole('button', { name: 'Create' }).click();
  await page.getByRole('button', { name: 'Create a post' }).click();
  await expect(page.getByRole('tab', { name: 'FOOD' })).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'FOOD', selected: true })).toBeVisible();
  await expectSamePlace();

  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await expect(page.getByRole('tab', { name: 'PROFILE', selected: true })).toBeVisible();
  await page.getByRole('tab', { name: 'FOOD' }).click();
  await expect(page.getByRole('tab', { name: 'FOOD', selected: true })).toBeVisible();
  await expectSamePlace();
});

test('keys scroll a screen that nobody has clicked in', async ({ page }) => {
  await skipTour(page);
  await signInForFood(page, '9876543210');
  const first = page.getByText('What’s on your mind?');
  await expect(first).toBeInViewport();
  await page.keyboard.press('PageDown');
  await expect(first).not.toBeInViewport();
  await page.keyboard.press('Home');
  await expect(first).toBeInViewport();
});

test('a wide window shows the app in a phone, also when its path looks like another host', async ({
  page,
  baseURL,
}) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  // The doubled slash matters: resolved as a relative address, `//other.host/page` names a host
  // and not a path. The frame must still load the app itself.
  await page.goto(`${baseURL}//other.host/page`);
  const app = page.frameLocator('iframe');
  await expect(wayIn(app)).toBeVisible();
});

test('without a connection one page covers all others, also for keys, and leaves them as they were', async ({
  page,
  context,
}) => {
  await skipTour(page);
  await signInForFood(page, '9876543210');
  await page.getByRole('button', { name: 'Sort', exact: true }).click();
  const choice = page.getByRole('radio', { name: 'Delivery time' });
  // The focus is set by hand here, so that the last line can tell whether it came back to the same
  // control.
  await choice.focus();
  await context.setOffline(true);
  const cover = page.getByRole('dialog', { name: 'No internet!' });
  const refresh = cover.getByRole('button', { name: 'Refresh' });
  // Nothing lies over it.
  await refresh.click();
  // The button has to go through both states in this order, first `aria-busy` "true" and then
  // "false", and keep the focus in each.
  for (const state of ['busy', 'ready again']) {
    await expect(refresh, state).toHaveAttribute('aria-busy', String(state === 'busy'));
    await expect(refresh).toBeFocused();
  }
  // After every Tab exactly one focused element must be inside the cover; a count of 0 would mean
  // that the focus had slipped to the page beneath.
  for (let turn = 0; turn < 4; turn++) {
    await page.keyboard.press('Tab');
    await expect(cover.locator(':focus')).toHaveCount(1);
  }
  await page.keyboard.press('Escape');

  await context.setOffline(false);
  await expect(cover).toBeHidden();
  await expect(choice).toBeFocused();
});
