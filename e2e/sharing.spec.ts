/*
 * Shares a restaurant in two ways, by copying its link and through the browser's own share dialog,
 * which is made to refuse. Both go through `choose`, and the link must have the same form each
 * time.
 */
import { expect, openRestaurant, signInForFood, skipTour, test } from './sandbox';

test.use({
  permissions: ['geolocation', 'clipboard-read', 'clipboard-write'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});

test('a restaurant goes on as a link, also where the browser lets nothing out', async ({
  page,
}) => {
  await skipTour(page);
  await signInForFood(page, '9876543210');
  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  const choose = async (name: string) => {
    await page.getByRole('button', { name: 'Share restaurant' }).click();
    await page.getByRole('button', { name }).click();
  };
  const link = /\/restaurants\/BellandurBengaliKitchen-\d+\?merchant_id=\d+$/;

  await choose('Copy Link');
  await expect(page.getByText('Copied!')).toBeVisible();
  const copied = () => page.evaluate(() => navigator.clipboard.readText());
  expect(await copied()).toMatch(link);

  // The clipboard is emptied so that the first link can't pass for the second. The replaced
  // `share` lasts until the page is loaded again.
  await page.evaluate(async () => {
    await navigator.clipboard.writeText('');
    navigator.share = () => Promise.reject(new DOMException('Too late', 'NotAllowedError'));
  });
  await choose('More');
  await expect(page.getByRole('alertdialog').getByText(link)).toBeVisible();
  await page.getByRole('button', { name: 'Copy Link' }).click();
  // No message is awaited this time, so the clipboard is read until the link has arrived.
  await expect.poll(copied).toMatch(link);
});
