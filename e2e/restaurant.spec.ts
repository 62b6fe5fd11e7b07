/*
 * A search in the feed, a post, the restaurant it names, a cost for two that was missing, another
 * outlet and then the menu: one journey where each page is reached from the one before. The cost
 * is given for the first outlet, and the second must show nothing of it.
 */
import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

test('a post leads to a restaurant whose cost is missing, and from there to an order', async ({
  page,
}) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByRole('textbox').fill('brass lamp');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /^Quiet corner/ }).click();
  await page.getByRole('link', { name: 'Podi & Brass' }).click();

  await page.getByRole('button', { name: '+ Add cost for two' }).click();
  await page.getByRole('textbox', { name: 'Add cost for two' }).fill('₹1,500');
  await page.getByRole('button', { name: 'ADD COST FOR TWO', exact: true }).click();
  await expect(page.getByText('Cost for two added to Podi & Brass')).toBeVisible();
  await expect(
    page.getByRole('button', { name: 'Cost for two pending verification' }),
  ).toBeVisible();

  // The button bears the name of the current outlet and opens the choice of the others.
  await page.getByRole('button', { name: 'Santacruz West' }).click();
  await page.getByRole('radio', { name: 'Colaba' }).click();
  // Waiting for the new name first ties the next check to the Colaba page; while a page loads, the
  // text could be absent anyway.
  await expect(page.getByRole('button', { name: 'Colaba' })).toBeVisible();
  // What was said about the last outlet stays there.
  await expect(page.getByText(/Cost for two/)).toBeHidden();

  await page.getByRole('button', { name: 'ORDER NOW' }).click();
  await page.getByRole('button', { name: /^Podi & Brass/ }).click();
  await expect(page.getByText('Ghee Podi Idli', { exact: true }).first()).toBeVisible();
});
