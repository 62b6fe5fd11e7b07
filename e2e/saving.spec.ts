/*
 * Two journeys to the wishlist button of a restaurant, once signed in and once as a guest. Both
 * begin with the sign-in in `beforeEach`; the second then loses its session on purpose. The first
 * compares the card on Home with the menu, the second checks that the sign-in leads back to the
 * same menu.
 */
import { CODE, enterNumber, expect, inMumbai, loseSession, openFood, openRestaurant, scrollToRestaurants, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);
test.beforeEach(async ({ page }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  // The sign-in is complete only when the hub shows; what follows relies on a session being there.
  await expect(page.getByRole('tab', { name: 'FOOD' })).toBeVisible();
});

test('a restaurant saved on Home with a list is saved on its menu, too', async ({ page }) => {
  await openFood(page);
  await scrollToRestaurants(page);
  const card = page.getByRole('button', { name: /^Kosha Quarter/ }).last();
  // Goes up to the card's parent and searches there, so that the same restaurant in another
  // section of Home isn't pressed by mistake.
  const beside = (name: string) =>
    card.locator('..').getByRole('button', { name: `${name} Kosha Quarter` });
  await beside('Wishlist').click();
  await page.getByRole('checkbox', { name: /^Almost home 6/ }).click();
  await page.getByRole('button', { name: 'CONFIRM' }).click();
  await expect(page.getByText('Kosha Quarter added to wishlist!').first()).toBeVisible();
  await expect(beside('Wishlisted')).toBeVisible();

  await card.getByText('Kosha Quarter').click();
  await expect(page.getByText('Kosha Mangsho').first()).toBeVisible();
  await page.getByRole('button', { name: 'Wishlisted' }).click();
  await expect(page.getByText('Remove from wishlist')).toBeVisible();
  // The list had 6 restaurants when it was ticked on Home; 7 here shows that the menu knows of the
  // new one.
  await expect(page.getByRole('checkbox', { name: 'Almost home 7 restaurants' })).toBeVisible();
});

test('a guest who wants to save a restaurant signs in, and is back at the button', async ({
  page,
}) => {
  await loseSession(page);
  // A touch beside the tour for new people ends it.
  await page.getByRole('button', { name: 'Close' }).click({ position: { x: 10, y: 700 } });
  await openRestaurant(page, 'Kosha Quarter');
  const save = page.getByRole('button', { name: 'Wishlist Kosha Quarter' });
  await save.click();
  await enterNumber(page, '9876543210');
  await page.keyboard.type(CODE);
  await page.getByRole('button', { name: 'Verify otp' }).click();
  // The button still says "Wishlist": the guest's press saved nothing and has to be repeated.
  await save.click();
  await expect(page.getByText('Save to wishlist')).toBeVisible();
});
