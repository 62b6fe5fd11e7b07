/*
 * Covers two dead ends: a place without deliveries and an app below the minimum version. The first
 * test leads out by choosing another address, and checks that the choice outlasts a reload. The
 * second replaces the server's answer about versions and checks that the offer to update can't be
 * left.
 */
import { expect, scrollToRestaurants, openFood, signIn, signInForFood, skipTour, test } from './sandbox';

// A spot in New Delhi, which the first test expects to see named as the selected location.
test.use({ permissions: ['geolocation'], geolocation: { latitude: 28.6139, longitude: 77.209 } });

test('where nobody delivers, another place leads to restaurants', async ({ page }) => {
  await skipTour(page);
  // Has no social profile: restaurants are there all the same.
  await signInForFood(page, '9000000003');
  await expect(page.getByText('Selected location: New Delhi, Delhi')).toBeVisible();
  // The way back leads to the hub, which is there all the same.
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'HOME', selected: true })).toBeVisible();
  const checkAgain = page.getByRole('button', { name: 'Check again' });
  // A press at the very moment in which the tabs change doesn't count.
  await expect(async () => {
    await openFood(page);
    await expect(checkAgain).toBeVisible({ timeout: 2000 });
  }).toPass();
  await checkAgain.click();
  await expect(page.getByText('No restaurants deliver here yet.')).toBeVisible();

  await page.getByRole('button', { name: 'Search for another location' }).click();
  await page.getByPlaceholder(/^Search for any/).fill('hill road');
  await page.getByRole('button', { name: /^Hill Road, Bandra West/ }).click();
  await page.getByRole('button', { name: 'Confirm location' }).click();
  await scrollToRestaurants(page);
  await expect(page.getByText(/\d mins/).first()).toBeVisible();
  await expect(page.getByRole('tab', { name: 'FOOD', selected: true })).toBeVisible();

  // A reload drops what the page holds in memory, so Bandra West can only show up afterwards if it
  // was stored, although the device still reports New Delhi.
  await page.reload();
  await openFood(page);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('button', { name: /^Bandra West/ })).toBeVisible();
});

test('an app that is too old offers its update and nothing else', async ({ page }) => {
  // Set up before signing in, so that the app's first question about versions already gets this
  // answer.
  await page.route('**/v1/app_versions/latest_build**', (route) =>
    route.fulfill({ json: { minimum_supported_version: '1.1', current_version: '1.2' } }),
  );
  await signIn(page, '9876543210');
  await expect(page.getByRole('button', { name: 'Update app' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Close' })).toHaveCount(0);
  // Without a Close button, going back is the other way out, and it must leave the offer standing.
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Update app' })).toBeVisible();
});
