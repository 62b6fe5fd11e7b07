import type { Page } from '@playwright/test';

import { expect, openRestaurant, signIn, skipTour, test } from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});
test.beforeEach(({ page }) => skipTour(page));

/** The page with all ways to pay, for one dish that goes home. */
async function openPayment(page: Page): Promise<void> {
  await signIn(page, '9876543210');
  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  await page.getByRole('button', { name: 'Add Kosha Mangsho' }).first().click();
  await page.getByRole('button', { name: /VIEW CART/ }).click();
  const home = page.getByRole('button', { name: /^Home/ });
  // Right after the press before it, one in the same place doesn't count.
  await expect(async () => {
    await page.getByRole('button', { name: 'SELECT OR ADD ADDRESS' }).click();
    await expect(home).toBeVisible({ timeout: 2000 });
  }).toPass();
  await home.click();
  await page.getByRole('button', { name: /^PAY ₹/ }).click();
}

async function payByCard(page: Page, number: string): Promise<void> {
  await page.getByRole('button', { name: 'ADD CREDIT / DEBIT CARD' }).click();
  // The fields lead on by themselves.
  await page.getByLabel('Card number').pressSequentially(number);
  await expect(page.getByLabel('Valid through')).toBeFocused();
  await page.keyboard.type('1230');
  await expect(page.getByLabel('CVV')).toBeFocused();
  await page.keyboard.type('123');
  await page.getByLabel('Name on card').fill('Priya Menon');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /^PROCEED TO PAY ₹/ }).click();
  await page
    .frameLocator('[title="Sandbox Bank"]')
    .getByRole('button', { name: 'Approve payment' })
    .click();
}

test('a card that is refused, and another one that pays', async ({ page, sandbox }) => {
  // The app gives the bank its time, twice.
  test.slow();
  await openPayment(page);
  await payByCard(page, '4000000000000002');
  await expect(page.getByText('VERIFYING PAYMENT!')).toBeVisible();
  // The cart is as it was.
  await page.getByRole('button', { name: /^PAY ₹/ }).click({ timeout: 15_000 });
  await payByCard(page, '4111111111111111');
  await expect(page.getByText('Coming soon')).toBeVisible({ timeout: 15_000 });

  const told = JSON.stringify(await sandbox.serviceCalls());
  expect(told).toContain('Purchase');
  expect(told).not.toMatch(/4000000000000002|4111111111111111/);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/4000000|4111111/);
});

test('cash on delivery is placed after a reminder of the amount', async ({ page }) => {
  await openPayment(page);
  await page.getByRole('radio', { name: 'Cash on Delivery' }).click();
  await page.getByRole('button', { name: 'PLACE ORDER' }).click();
  await expect(page.getByText(/ensure you have ₹\d+ in cash/)).toBeVisible();
  await page.getByRole('button', { name: 'GOT IT, PLACE MY ORDER' }).click();
  await expect(page.getByText('Placing cash on delivery order')).toBeVisible();
  await expect(page.getByText('Coming soon')).toBeVisible();
});
