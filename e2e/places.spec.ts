/*
 * Marks a restaurant as visited and checks that the profile counts and lists it. The number is
 * read beforehand and compared with itself plus one, so the test doesn't depend on how many places
 * the account has already.
 */
import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

test('a place that somebody tells of stands on their profile', async ({ page }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  // A locator is looked up at each use, so this one still works when the profile is opened again
  // at the end.
  const entry = page.getByRole('button', { name: /^My been-to list/ });
  await entry.click();
  // "Been to (12)" gives 12: `exec` returns an array with the one match, which `Number` converts.
  const count = async () =>
    Number(/\d+/.exec((await page.getByRole('heading', { name: /^Been to \(/ }).textContent())!));
  const before = await count();

  await page.getByRole('button', { name: 'Go back' }).click();
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  await page.getByRole('button', { name: 'Track restaurants' }).click();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Been to' }).first().click();
  const question = await page.getByRole('heading', { name: /^How was .+\?$/ }).textContent();
  // Cuts the name out of the question: "How was Butter?" without its first 8 characters and its
  // last one is "Butter".
  const name = question!.slice('How was '.length, -1);
  await page.getByRole('radio', { name: 'It was okay' }).click();
  await page.getByRole('button', { name: 'SAVE' }).click();
  await expect(page.getByText('is now on your territory')).toBeVisible();
  await page.goBack();
  await page.goBack();

  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await expect(entry).toContainText(String(before + 1));
  await entry.click();
  await expect(page.getByRole('heading', { name: `Been to (${before + 1})` })).toBeVisible();
  // The latest stands first.
  await expect(page.getByRole('button', { name: new RegExp(`^${name}`) }).first()).toBeInViewport();
});
