/*
 * Covers people whose position the browser doesn't give away. One refuses the permission and finds
 * a place through the search; the other has a place stored from an earlier run, is asked about it
 * and picks another. Both ways end at the same confirmation, after which the chosen locality has
 * to be in the header and restaurants in the list.
 */
import { expect, openFood, scrollToRestaurants, signIn, skipTour, test } from './sandbox';

// Nobody may know where this person is.
test.use({ permissions: [] });

test('someone who refuses the permission still gets to restaurants, through the search', async ({
  page,
}) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('button', { name: 'Enable location' }).click();
  await expect(page.getByText('Give location permission')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).first().click();

  await page.getByRole('button', { name: 'Enter location manually' }).click();
  await page.getByPlaceholder(/^Search for any/).fill('hill road');
  await page.getByRole('button', { name: /^Hill Road, Bandra West/ }).click();
  await expect(page.getByText('Select Location')).toBeVisible();
  await page.getByRole('button', { name: 'Confirm location' }).click();

  await openFood(page);
  await expect(page.getByRole('button', { name: /^Bandra West/ })).toBeVisible();
  await scrollToRestaurants(page);
  await expect(page.getByText(/\d mins/).first()).toBeVisible();
});

test('the place of last time is asked about, and another one brings its restaurants', async ({
  page,
}) => {
  const lastTime = { lat: 12.9703, lon: 77.6411, locality: 'Indiranagar', state: 'Karnataka' };
  await skipTour(page);
  await signIn(page, '9876543210');
  // Waits until the app is up, so that the storage is written on its page and not during the
  // sign-in.
  await expect(page.getByRole('button', { name: 'Enable location' })).toBeVisible();
  // The function runs in the browser and can't see variables of the test, so the place is handed
  // over as an argument.
  await page.evaluate(
    (place) => localStorage.setItem('current_active_address', JSON.stringify(place)),
    lastTime,
  );
  // The app is already running without a place. Only a new start makes it come upon the stored
  // one.
  await page.reload();
  await openFood(page);

  await expect(page.getByText('Delivering to')).toBeVisible();
  // Put together from `locality` and `state` of the stored place.
  await expect(page.getByText('Indiranagar, Karnataka')).toBeVisible();
  // Home loads underneath, for the place of last time.
  await expect(page.getByText('What’s on your mind?')).toBeVisible();
  await page.getByRole('button', { name: 'Update location' }).click();
  await page.getByPlaceholder(/^Search for any/).fill('hill road');
  await page.getByRole('button', { name: /^Hill Road, Bandra West/ }).click();
  await page.getByRole('button', { name: 'Confirm location' }).click();

  await expect(page.getByRole('button', { name: /^Bandra West/ })).toBeVisible();
  await scrollToRestaurants(page);
  await expect(page.getByText(/\d mins/).first()).toBeVisible();
  // The question must be gone for good once another place is confirmed, not wait underneath.
  await expect(page.getByText('Delivering to')).toHaveCount(0);
});
