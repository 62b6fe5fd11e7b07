/*
 * Opens three cards on Home one after the other and checks the page behind each. The helpers build
 * locators by name, so they serve on whichever page is open; after the first two cards the test
 * goes back to Home for the next.
 */
import { expect, inMumbai, signInForFood, skipTour, test } from './sandbox';

test.use(inMumbai);
test.beforeEach(({ page }) => skipTour(page));

test('the cards on Home lead to offers, new restaurants and pages of their own', async ({
  page,
}) => {
  const card = (name: string) => page.getByRole('button', { name });
  const heading = (name: string) => page.getByRole('heading', { name });
  // Restaurants are told from other buttons by a time in the name, such as '25 mins'.
  const restaurants = page.getByRole('button', { name: /\d mins/ });
  const goBack = () => page.getByRole('button', { name: 'Back' }).click();

  await signInForFood(page, '9876543210');
  // Before the cards are there, a filter is the only one of that name.
  await expect(card('Offers')).toHaveCount(2);
  await card('Offers').last().click();
  await expect(heading('Best deals on Morsle')).toBeVisible();
  await expect(restaurants.first()).toBeVisible();
  await goBack();

  // The first request for new restaurants fails and later ones pass, so the page must offer
  // Refresh and recover by it.
  await page.route('**/new_on_morsle_merchants*', (route) => route.abort(), { times: 1 });
  await card('New here').click();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(restaurants.first()).toBeVisible();
  await goBack();

  await card('Eat clean').click();
  await expect(heading('Eat clean, feel great')).toBeVisible();
  await expect(restaurants.filter({ hasText: 'Healthy Food' }).first()).toBeVisible();
});
