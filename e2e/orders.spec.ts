/*
 * Follows a delivered order from the history to its details, opens its invoice and puts its dishes
 * into the cart again. The location is granted beforehand, and the tour is skipped before the test
 * signs in.
 */
import { expect, signInForFood, skipTour, test } from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});
test.beforeEach(({ page }) => skipTour(page));

test('an old order shows its bill and invoice, and lands in the cart again', async ({ page }) => {
  await signInForFood(page, '9876543210');
  // A finger may miss the icon a little.
  await page.getByRole('button', { name: 'Menu' }).click({ position: { x: -3, y: 18 } });
  await page.getByRole('button', { name: 'Order history' }).click();
  await page.getByRole('radio', { name: 'Delivered' }).click();
  // This waits until the filter has taken effect. Without it, `first()` below could still pick an
  // order that is under way.
  await expect(page.getByRole('button', { name: 'TRACK ORDER' })).toHaveCount(0);
  await page.getByRole('button', { name: 'VIEW DETAILS' }).first().click();

  await expect(page.getByRole('heading', { name: /^Delivery order #\d+$/ })).toBeVisible();
  await expect(page.getByText('Mutton Dhansak x 2').last()).toBeVisible();
  // The popup is awaited before the press that opens it, or the event could be missed.
  const invoice = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Download Invoice' }).click();
  expect((await invoice).url()).toMatch(/^blob:/);

  await page.getByRole('button', { name: 'REPEAT THIS ORDER' }).click();
  await page.getByRole('button', { name: /VIEW CART.*3 ITEMS/ }).click();
  await expect(page.getByRole('button', { name: 'Add one more Mutton Dhansak' })).toBeVisible();
});
