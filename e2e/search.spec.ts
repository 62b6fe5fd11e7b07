/*
 * Puts a dish into the cart from the restaurant's menu, then finds a second dish through the
 * search and adds it from there. Both must end up in one cart, which the number of items and the
 * sum confirm.
 */
import { expect, openRestaurant, signIn, skipTour, test } from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});

test('a dish that was found joins the cart that its restaurant has', async ({ page }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await openRestaurant(page, 'Bellandur Bengali Kitchen');
  await page.getByRole('button', { name: 'Add Kosha Mangsho' }).first().click();
  await expect(page.getByRole('button', { name: /VIEW CART.*1 ITEM/ })).toBeVisible();
  await page.goBack();

  await page.getByRole('textbox', { name: /^Search for/ }).fill('luchi');
  await page.getByRole('button', { name: /Dish$/ }).first().click();
  await expect(page.getByRole('tab', { name: 'Dishes', selected: true })).toBeVisible();
  await page.getByRole('button', { name: /Bellandur Bengali Kitchen/ }).click();
  const add = page.getByRole('button', { name: /^ADD ITEM/ });
  // Takes the price from the button itself: "ADD ITEM ₹60" would give 60 and, with the first dish
  // at ₹419, a sum of ₹479.
  const price = Number(/₹([\d.]+)/.exec((await add.textContent())!)![1]);
  // Two quick presses must still add the dish once, hence 2 items below and not 3.
  await add.dblclick();

  await page.getByRole('button', { name: /VIEW CART.*2 ITEMS/ }).click();
  await expect(page.getByText('Kosha Mangsho').last()).toBeVisible();
  await expect(page.getByText(`₹${419 + price}`, { exact: true }).first()).toBeVisible();
});
