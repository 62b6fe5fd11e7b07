/*
 * One long journey from a post in the feed to a restaurant's page, then to another of its outlets
 * and finally to the menu for ordering. On the way it adds a missing cost for two and lets the
 * other outlet fail to load once. The locator `pending` is kept throughout to show that what was
 * added for the first outlet doesn't appear at the second.
 */
import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

test('from a mention to the page of a restaurant, to another outlet, and on to an order', async ({
  page,
}) => {
  await skipTour(page);
  // Its hint may come before a slow machine presses the next button.
  await page.addInitScript(() => localStorage.setItem('PostCoachMarkmedia_post', 'shown'));
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByRole('textbox').fill('Butter Paper Bakes');
  await page.getByRole('button', { name: /Plum cake at/ }).click();
  await page.getByRole('link', { name: 'Butter Paper Bakes' }).click();
  await expect(
    page.getByRole('heading', { name: 'Butter Paper Bakes', exact: true }),
  ).toBeVisible();

  await page.getByRole('button', { name: '+ Add cost for two' }).click();
  await page.getByRole('textbox', { name: 'Add cost for two' }).fill('₹900');
  // `exact` tells this button from "+ Add cost for two", since names otherwise match in part and
  // regardless of case.
  await page.getByRole('button', { name: 'ADD COST FOR TWO', exact: true }).click();
  await expect(page.getByText('Cost for two added to Butter Paper Bakes')).toBeVisible();
  const pending = page.getByText('Cost for two pending verification');
  await expect(pending).toBeVisible();

  // Another outlet is another restaurant: while it can't be had, nothing of the first one shows.
  await page.route(/feed\/restaurants\/\d+$/, (route) => route.fulfill({ status: 500 }), {
    times: 1,
  });
  await page.getByRole('button', { name: 'Cooke Town' }).click();
  const other = page.getByRole('radio', { checked: false }).first();
  // The name has to be read before the press. `other` is looked up anew at each use and means the
  // first radio that isn't chosen, which afterwards is a different one.
  const outlet = page.getByRole('button', { name: (await other.textContent())!, exact: true });
  await other.click();
  await expect(page.getByText('Something went wrong.')).toBeVisible();
  await expect(pending).toBeHidden();
  // The refusal was meant for one request only, so this attempt gets the sandbox's answer.
  await page.getByRole('button', { name: 'REFRESH' }).click();
  await expect(outlet).toBeVisible();
  await expect(pending).toBeHidden();

  await page.getByRole('button', { name: 'ORDER NOW' }).click();
  // Makes sure that the outlet's page is gone before the restaurant is looked for on the next one.
  await expect(outlet).toBeHidden();
  await page
    .getByRole('button', { name: /Butter Paper Bakes/ })
    .first()
    .click();
  await expect(page.getByRole('button', { name: 'Search in Butter Paper Bakes' })).toBeVisible();
});
