/*
 * Three journeys in which the token is refused at the moment somebody changes something: the cart,
 * an address, a like. Each brings the page to a certain state, makes the change inside
 * `withVoidToken`, signs in again from where the app then is, and repeats the press. What counts
 * is that the state from before the refusal is still there and that the change happens once.
 */
import type { Page } from '@playwright/test';

import {
  CODE,
  enterNumber,
  expect,
  openRestaurant,
  signIn,
  signInForFood,
  skipTour,
  test,
} from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});
test.beforeEach(({ page }) => skipTour(page));

const PRIYA = '9876543210';

/**
 * Changes something with a token that the backend no longer accepts. It answers guests as ever. Reading goes
 * on, or what the page asks for by itself could be refused before the press.
 */
async function withVoidToken(page: Page, act: () => Promise<unknown>): Promise<void> {
  // Two conditions must meet for a 401: the request is no GET, and it carries a token. `fallback`
  // hands on the rest, so signed-out requests still get a real answer.
  await page.route(/\/v[12]\//, async (route, request) =>
    request.method() !== 'GET' && (await request.headerValue('authorization'))
      ? route.fulfill({ status: 401, json: {} })
      : route.fallback(),
  );
  await act();
  await expect(page.getByText('You have been signed out. Please sign in again.')).toBeVisible();
  // Waits for handlers that are still running. The refusals must have ended before the next
  // sign-in, or its new token would be turned down as well.
  await page.unrouteAll({ behavior: 'wait' });
}

/**
 * Unlike `signIn` it doesn't load the start page, which would throw away the very state that the
 * tests look at afterwards.
 */
async function signInAgain(page: Page): Promise<void> {
  await enterNumber(page, PRIYA);
  await page.keyboard.type(CODE);
  await page.getByRole('button', { name: 'Verify otp' }).click();
}

test('tokens that somebody saves for later stay unspent', async ({ page }) => {
  await signInForFood(page, PRIYA);
  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  await page.getByRole('button', { name: 'Add Kosha Mangsho' }).first().click();
  await page.getByRole('button', { name: /VIEW CART.*1 ITEM/ }).click();
  const tokens = page.getByRole('checkbox', { name: /tokens for/ });
  // The box starts out ticked, so one click takes the tokens out of the order.
  await tokens.click();
  await expect(tokens).not.toBeChecked();
  const more = page.getByRole('button', { name: 'Add one more Kosha Mangsho' }).last();
  await withVoidToken(page, () => more.click());

  await signInAgain(page);
  await more.click();
  // Two portions at ₹419 make ₹838: the refused press added nothing, the repeated one added one,
  // and no tokens were taken off.
  await expect(page.getByText('₹838', { exact: true }).first()).toBeVisible();
  await expect(tokens).not.toBeChecked();
  await expect(page.getByRole('button', { name: /Token discount/ })).toHaveCount(0);
});

test('an address that is being changed is changed, and doesn’t become a second one', async ({
  page,
}) => {
  await signInForFood(page, PRIYA);
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Saved address' }).click();
  const edit = page.getByRole('button', { name: / EDIT$/ });
  await expect(edit).toHaveCount(2);
  await edit.first().click();
  await page.getByRole('textbox', { name: /^House No/ }).fill('Flat 99');
  const save = page.getByRole('button', { name: 'SAVE CHANGES' });
  await withVoidToken(page, () => save.click());

  await signInAgain(page);
  // The field isn't filled again, so "Flat 99" can only come from the form as it was before the
  // sign-in.
  await save.click();
  await expect(page.getByRole('button', { name: /Flat 99, / })).toBeVisible();
  // Still two addresses. Had the form forgotten which one it was editing, saving would have made a
  // third.
  await expect(edit).toHaveCount(2);
});

test('one’s own lists are all there, and a like leads to the feed with them one step back', async ({
  page,
}) => {
  await signIn(page, PRIYA);
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await page.getByRole('button', { name: /^Curated list/ }).click();
  const lists = page.getByRole('heading', { name: 'Curated List (3)' });
  await expect(lists).toBeVisible();
  const like = page.getByRole('button', { name: 'Like', exact: true }).first();
  await withVoidToken(page, () => like.click());
  await expect(lists).toBeVisible();

  // By now the person is a guest, and the press on Like opens the sign-in, which ends at the feed
  // instead of the lists.
  await like.click();
  await signInAgain(page);
  await expect(page.getByRole('heading', { name: 'Feed' })).toBeVisible();
  await page.goBack();
  await expect(lists).toBeVisible();
  // The like is pressed once more after the return; only this press is expected to show as set.
  await like.click();
  await expect(like).toHaveAttribute('aria-pressed', 'true');
});
