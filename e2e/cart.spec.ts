/*
 * Orders food in the browser and holds the app to its own arithmetic. The first test reads the
 * bill from the text of the page and adds it up again after changes to the cart; the second leaves
 * an address form half-way and returns to it; the third changes the cart while a payment is
 * starting. Each fills its cart from the same restaurant, and the amounts expected rest on the
 * prices of two dishes there.
 */
import type { Page } from '@playwright/test';

import { expect, openRestaurant, signInForFood, skipTour, test } from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});
test.beforeEach(({ page }) => skipTour(page));

/**
 * The minus stands before the sign, so a discount stays negative: '-₹20' becomes '-20' and then
 * -20.
 */
const rupees = (text: string): number => Number(text.replace('₹', ''));

/** The amounts of the bill by their labels, the total among them. */
async function readBill(page: Page): Promise<Record<string, number>> {
  // The text is read once, without waiting, so a bill that is still changing may come out half
  // old. Callers either retry or wait first for a sign that it has settled.
  const text = await page.locator('body').innerText();
  const bill = text.slice(text.lastIndexOf('Subtotal'), text.lastIndexOf('VIEW OUR'));
  // \s+ crosses line breaks, so a label may stand on the line above its amount: 'Subtotal' over
  // '₹1029' gives { Subtotal: 1029 }. A label starts with no digit and holds no ₹, which keeps one
  // row from swallowing the amount of another. Of two rows with the same label the later one wins.
  const rows = bill.matchAll(/^(\D[^₹]*?)\s+(-?₹[\d.]+)$/gm);
  return Object.fromEntries([...rows].map(([, label, amount]) => [label!, rupees(amount!)]));
}

test('a dish with options and a plain one: every rupee of the total is explained', async ({
  page,
}) => {
  await signInForFood(page, '9876543210');
  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  await page.getByRole('button', { name: 'Add Kosha Mangsho' }).first().click();
  await page.getByRole('button', { name: 'Search in Bellandur Bengali Kitchen' }).click();
  await page
    .getByRole('textbox', { name: /^Search in/ })
    .last()
    .fill('chicken dum biryani');
  await page.getByRole('button', { name: 'Add Chicken Dum Biryani' }).last().click();
  await page.getByRole('radio', { name: /For two/ }).click();
  await page.getByRole('button', { name: /ADD ITEM/ }).click();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await page.getByRole('button', { name: /VIEW CART.*2 ITEMS/ }).click();

  await expect(page.getByText(/^For two/).last()).toBeVisible();
  // Total is taken out, and whatever else the bill lists must add up to it, discounts as negative
  // amounts. A row nobody explained would show as a difference. Two decimals of precision forgive
  // the rounding of floating-point sums.
  const checkSum = async () => {
    const { Total: total, ...rows } = await readBill(page);
    const sum = Object.values(rows).reduce((before, amount) => before + amount, 0);
    expect(total).toBeCloseTo(sum, 2);
    return rows;
  };
  // Retried until the bill is complete; the next line then reads it once more for its rows.
  await expect(checkSum).toPass();
  // 419 for the Kosha Mangsho and 610 for the biryani for two make 1029.
  expect(await checkSum()).toMatchObject({ Subtotal: 419 + 610 });

  // Tokens off, delivered to a saved address, one dish less: the bill follows each.
  await page.getByRole('checkbox', { name: /tokens for/ }).click();
  await expect(page.getByRole('button', { name: /Token discount/ })).toHaveCount(0);
  await page.getByRole('button', { name: 'SELECT OR ADD ADDRESS' }).click();
  await page.getByRole('button', { name: /^Home/ }).click();
  await page.getByRole('button', { name: 'Remove one Kosha Mangsho' }).last().click();
  // With one dish left its price equals the subtotal, so ₹610 stands there twice. Waiting for that
  // lets the bill be read without a retry.
  await expect(page.getByText('₹610', { exact: true })).toHaveCount(2);
  const { Subtotal: subtotal } = await checkSum();
  expect(subtotal).toBe(610);

  await page.getByRole('button', { name: /^Pay using/ }).click();
  await expect(page.getByRole('button', { name: /^PROCEED TO PAY ₹/ })).toBeVisible();
});

test('a half-written address outlasts the way to another place', async ({ page }) => {
  await signInForFood(page, '9876543210');
  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  await page.getByRole('button', { name: 'Add Kosha Mangsho' }).first().click();
  await page.getByRole('button', { name: /VIEW CART/ }).click();
  await page.getByRole('button', { name: 'SELECT OR ADD ADDRESS' }).click();
  await page.getByRole('button', { name: 'ADD THIS ADDRESS' }).click();
  await page.getByRole('button', { name: 'CONFIRM LOCATION' }).click();
  // Typed before the place is changed: the new place must fill in the locality and leave this
  // field alone.
  await page.getByLabel(/^House No/).fill('Flat 4C');

  await page.getByRole('button', { name: 'Change location' }).click();
  await page.getByPlaceholder(/^Search for any/).fill('Koramangala');
  await page.getByRole('button', { name: /^Koramangala, Bengaluru/ }).click();
  await page.getByRole('button', { name: 'CONFIRM LOCATION' }).last().click();
  await expect(page.getByLabel(/^Locality/)).toHaveValue(/Koramangala/);
  await expect(page.getByLabel(/^House No/)).toHaveValue('Flat 4C');
});

test('a dish that is taken out right after PAY is neither paid nor ordered', async ({ page }) => {
  await signInForFood(page, '9876543210');
  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  await page.getByRole('button', { name: 'Add Kosha Mangsho' }).first().click();
  await page.getByRole('button', { name: 'Add one more Kosha Mangsho' }).first().click();
  await page.getByRole('button', { name: /VIEW CART.*2 ITEMS/ }).click();
  await page.getByRole('button', { name: 'SELECT OR ADD ADDRESS' }).click();
  await page.getByRole('button', { name: /^Home/ }).click();

  // The anchor keeps out names such as 'PROCEED TO PAY ₹', which the cart shows in another state.
  // The locator is looked up anew at each use, so it still fits once the amount in the name has
  // changed.
  const pay = page.getByRole('button', { name: /^PAY ₹/ });
  await pay.click();
  // Nothing is awaited between PAY and this, so that the cart changes while the payment is still
  // being prepared. The first press has to end in the notice of a new total.
  await page.getByRole('button', { name: 'Remove one Kosha Mangsho' }).last().click();
  await expect(page.getByText(/^Your total is ₹[\d.]+ now/)).toBeVisible();
  // Read after the notice has come, so it is the new amount. The second press must carry this same
  // amount into the frame of the bank.
  const total = /₹[\d.]+/.exec(await pay.innerText())![0];

  await pay.click();
  const bank = page.frameLocator('[title="Sandbox Bank"]');
  await expect(bank.getByText(total).first()).toBeVisible();
});
