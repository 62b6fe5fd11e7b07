import type { Page } from '@playwright/test';

import { CODE, enterNumber, expect, signIn, skipTour, test } from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});

/** Fills a cart as a guest, whom only a refused token makes, and goes on to the sign-in. */
async function fillCartAsGuest(page: Page): Promise<void> {
  await signIn(page, '9876543210');
  await expect(page.getByRole('tab', { name: 'FOOD' })).toBeVisible();
  await page.route('**/v1/**', (route) => route.fulfill({ status: 401, json: {} }));
  await page.getByRole('radio', { name: 'PICKUP' }).click();
  const detect = page.getByRole('button', { name: 'Detect my location' });
  await expect(detect).toBeVisible();
  await page.unroute('**/v1/**');
  // With the session, the browser has forgotten that the tour was over.
  await page.evaluate(() => localStorage.setItem('coachmark_showed', 'showed'));
  await detect.click();
  await page.getByRole('button', { name: /Bellandur Bengali Kitchen/ }).click();

  await page.getByRole('button', { name: 'Search in Bellandur Bengali Kitchen' }).click();
  await page.keyboard.type('kosha mangsho');
  await page.getByRole('button', { name: 'Add Kosha Mangsho' }).last().click();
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
