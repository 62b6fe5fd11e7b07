/*
 * Tests the menu of a restaurant and the cart that is filled from it: as a guest who signs in or
 * signs up, from another phone, by link and by keyboard. Most tests sign in for food first and
 * then open a restaurant by name or by address. Where something must fail or come late, a route
 * sees to it, registered only once the steps that need a real reply are done, or narrow enough to
 * leave them alone. The cart is judged by the count on its button.
 */
import type { Page } from '@playwright/test';

import {
  CODE,
  closeTour,
  enterNumber,
  expect,
  introduceOneself,
  openRestaurant,
  signInForFood,
  skipTour,
  test,
} from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});

/** Fills a cart as a guest, whom only a refused token makes, and goes on to the sign-in. */
async function fillCartAsGuest(page: Page): Promise<void> {
  await closeTour(page);
  await signInForFood(page, '9876543210');
  const forPickup = /v1\/listings\?.*take_away/;
  // A 401 for the pickup listing is how the app learns that its token is refused; that turns the
  // signed-in person into a guest.
  await page.route(forPickup, (route) => route.fulfill({ status: 401, json: {} }));
  await page.getByRole('radio', { name: 'PICKUP' }).click();
  // Gone again as soon as the place is found.
  await expect(page.getByText('Share your location').first()).toBeAttached();
  // The refusal has done its work. Left in place, it would also meet the requests for pickup that
  // follow.
  await page.unroute(forPickup);
  await page.getByRole('button', { name: /^Bellandur Bengali Kitchen/ }).click();

  await page.getByRole('button', { name: 'Search in Bellandur Bengali Kitchen' }).click();
  await page.keyboard.type('kosha mangsho');
  await page.getByRole('button', { name: 'Add Kosha Mangsho' }).last().click();
  // The button has this name only once the dish is in the cart, so the second press makes the two
  // items that the cart button is looked up by.
  await page
    .getByRole('button', { name: /Add one more Kosha/ })
    .last()
    .click();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await page.getByRole('button', { name: /VIEW CART.*2 ITEMS/ }).click();
}

test.beforeEach(({ page }) => skipTour(page));

test('a guest fills a cart, signs in and finds it', async ({ page }) => {
  await fillCartAsGuest(page);
  await enterNumber(page, '9876543210');
  await page.keyboard.type(CODE);
  await page.getByRole('button', { name: 'Verify otp' }).click();
  await expect(page.getByText('Kosha Mangsho').last()).toBeVisible();
});

test('so does a guest who signs up on the way', async ({ page }) => {
  await fillCartAsGuest(page);
  // This number leads through the introduction instead of straight in, and the cart has to outlast
  // that longer way, too.
  await enterNumber(page, '8123456789');
  await page.keyboard.type(CODE);
  await page.getByRole('button', { name: 'Verify otp' }).click();
  await introduceOneself(page);
  await page.getByRole('button', { name: 'Start exploring' }).click();
  await expect(page.getByText('Kosha Mangsho').last()).toBeVisible();
});

test('dishes that wait from another phone show in a menu that a link opens', async ({ page }) => {
  await signInForFood(page, '9876543210');
  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  await page.getByRole('button', { name: 'Add Kosha Mangsho' }).first().click();
  await expect(page.getByRole('button', { name: /VIEW CART.*1 ITEM/ })).toBeVisible();

  // What this phone knows of the cart is all that the other one lacks.
  await page.evaluate(() => localStorage.removeItem('merchant_cart_map'));
  await page.goto('/restaurants/x-1335?merchant_id=1335');
  await page.getByRole('button', { name: 'CONTINUE' }).click();
  // "Add one more" is offered only for a dish that is in the cart already. That it can be pressed
  // shows that the first one has come back, and 1 and 1 make the 2 items below.
  await page.getByRole('button', { name: 'Add one more Kosha Mangsho' }).first().click();
  await expect(page.getByRole('button', { name: /VIEW CART.*2 ITEMS/ })).toBeVisible();
});

test('the full menu leads to a category far below, whose name then stays in sight', async ({
  page,
}) => {
  await signInForFood(page, '9876543210');
  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  await page.getByRole('button', { name: 'Full menu' }).click();
  await page.getByRole('button', { name: /^Kathi Rolls/ }).click();
  const title = page.getByRole('button', { name: /^Kathi Rolls/ });
  await expect(title).toBeInViewport();
  // In view isn't enough: the category has to be at the top, less than 100 pixels down, and not
  // somewhere at the lower edge.
  expect((await title.boundingBox())!.y).toBeLessThan(100);

  await title.click();
  await expect(title).toHaveAttribute('aria-expanded', 'false');
  await title.click();
  await expect(title).toHaveAttribute('aria-expanded', 'true');

  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 500);
  // The title itself has scrolled away, so the name found on the next line must come from another
  // element that stays.
  await expect(title).not.toBeInViewport();
  await expect(page.getByText(/^Kathi Rolls/).first()).toBeInViewport();
});

test('a restaurant that is gone leaves a way back', async ({ page }) => {
  await signInForFood(page, '9876543210');
  // The pattern asks for digits after the slash, so only a single restaurant is gone; the listing
  // that leads to it, with its question mark, still answers.
  await page.route(/v1\/listings\/\d+/, (route) => route.fulfill({ status: 404, json: {} }));
  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  await expect(page.getByText('This restaurant is gone.')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await expect(page.getByRole('textbox', { name: /^Search for/ })).toBeVisible();
});

test('a better outlet that is suggested halfway down the menu begins at the top', async ({
  context,
  page,
}) => {
  let suggest = () => {};
  const isRead = new Promise<void>((resolve) => {
    suggest = resolve;
  });
  // The suggestion is held back until the person has read on. Otherwise it could be there from the
  // start, and nothing would show that the new menu begins at the top.
  await page.route(/sibling_outlets\?id=1203/, async (route) => {
    await isRead;
    await route.continue();
  });
  await signInForFood(page, '9876543210');
  await expect(page.getByRole('radio', { name: 'PICKUP' })).toBeVisible();
  // Where the app can't find the person, it asks whether the place of the last run still holds.
  await context.clearPermissions();
  await page.goto('/restaurants/x-1203?merchant_id=1203');
  await page.getByRole('button', { name: 'CONTINUE' }).click();
  await expect(page.getByRole('button', { name: /^Bestsellers/ })).toBeVisible();
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 1500);
  const info = page.getByRole('button', { name: 'Restaurant info' });
  // Proof that the page really has scrolled, without which finding the info button in view
  // afterwards would mean nothing.
  await expect(info).not.toBeInViewport();

  suggest();
  await page.getByText('minutes faster').click();
  await expect(info).toBeInViewport();
  await expect(page.getByRole('button', { name: 'Indiranagar' })).toBeInViewport();
});

test('keys bring a dish into the cart, and lead there past all the other dishes', async ({
  page,
}) => {
  /** Goes from one control to the next until it is there, and presses it. */
  const press = async (name: string | RegExp, key: 'Tab' | 'Shift+Tab') => {
    const button = page.getByRole('button', { name }).first();
    await expect(button).toBeVisible();
    const hasFocus = () => button.evaluate((element) => element === document.activeElement);
    // Stops after 30 steps, so a control that can't be reached by keys fails at the check for the
    // focus instead of going round for ever.
    for (let steps = 0; steps < 30 && !(await hasFocus()); steps++) await page.keyboard.press(key);
    await expect(button).toBeFocused();
    await page.keyboard.press('Enter');
  };
  await signInForFood(page, '9876543210');
  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  await press('Add Kosha Mangsho', 'Tab');
  // Goes backwards from the dish: the cart button has to come before it in the order of the keys,
  // within 30 steps, or the whole menu would lie in between.
  await press(/^VIEW CART/, 'Shift+Tab');
  await expect(page.getByRole('heading', { name: 'Your cart' })).toBeVisible();
});
