/*
 * Opens the app through links: a shared restaurant, one that has to wait for the sign-in, and an
 * invitation with a coupon. The first two also reload afterwards and expect the home tab, since a
 * link may do its work only once. The tour is skipped separately in the tests that don't want it,
 * because the last one needs to see it.
 */
import { CODE, enterNumber, expect, openRestaurant, signIn, skipTour, test, wayIn } from './sandbox';

test.use({
  permissions: ['geolocation', 'clipboard-read', 'clipboard-write'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});

const NAME = 'Bellandur Bengali Kitchen';

test('a shared restaurant opens in another tab, and only once', async ({ page, context }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await openRestaurant(page, NAME);
  await page.getByRole('button', { name: 'Share restaurant' }).click();
  await page.getByRole('button', { name: 'Copy Link' }).click();
  await expect(page.getByText('Copied!')).toBeVisible();
  // Reading the clipboard in the page depends on the permission granted at the top.
  const link = await page.evaluate(() => navigator.clipboard.readText());

  // Where the app can't find the person, it asks whether the place of the last run still holds.
  await context.clearPermissions();
  const other = await context.newPage();
  await skipTour(other);
  await other.goto(link);
  await other.getByRole('button', { name: 'CONTINUE' }).click();
  const menu = other.getByRole('button', { name: 'Share restaurant' });
  await expect(menu).toBeVisible();
  await expect(other.getByText(NAME).first()).toBeVisible();
  // The link had a path of its own. Once it has been followed the address is plain again, which is
  // why a reload has nothing left to open.
  expect(new URL(other.url()).pathname).toBe('/');

  await other.goBack();
  await expect(other.getByRole('tab', { name: 'FOOD', selected: true })).toBeVisible();
  await other.reload();
  await expect(other.getByRole('tab', { name: 'HOME', selected: true })).toBeVisible();
  await expect(menu).toBeHidden();
});

test('a link waits for the sign-in, in a wide window, too', async ({ page }) => {
  await page.setViewportSize({ width: 1200, height: 900 });
  await skipTour(page);
  await page.goto('/restaurants/x-1014?merchant_id=1014');
  // In a window this wide the app runs inside a frame. Its controls are looked up through `app`,
  // while address, reload and keyboard still belong to `page`.
  const app = page.frameLocator('iframe');
  await wayIn(app).click();
  await app.getByPlaceholder('10-digit mobile number').fill('9876543210');
  await app.getByRole('button', { name: 'Get otp' }).click();
  // The keys go to whatever has the focus, so the code may be typed only once its step is on the
  // screen.
  await expect(app.getByText('sent on')).toBeVisible();
  await page.keyboard.type(CODE);
  await app.getByRole('button', { name: 'Verify otp' }).click();
  const menu = app.getByRole('button', { name: 'Share restaurant' });
  await expect(menu).toBeVisible();

  await page.reload();
  await expect(app.getByRole('tab', { name: 'HOME', selected: true })).toBeVisible();
  await expect(menu).toBeHidden();
});

test('an invited newcomer sees the coupon before the tour', async ({ page }) => {
  await page.goto('/referral/x?referral_code=PRIYA100&offer_savings=75');
  await enterNumber(page, '9876543210');
  await page.keyboard.type(CODE);
  await page.getByRole('button', { name: 'Verify otp' }).click();
  const tour = page.getByRole('heading', { name: 'Food, Your Way' });
  // A click waits until nothing covers the button, so a tour that lay on top of the coupon would
  // hold it up.
  await page.getByRole('button', { name: 'Copy code' }).click();
  await expect(tour).toBeVisible();
});
