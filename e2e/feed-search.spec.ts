/*
 * Searches the feed from the keyboard and checks where each kind of query leads: a word to posts,
 * a name to people, a tag to posts again. One search field serves them all, and its focus is
 * checked repeatedly because the next keys depend on it.
 */
import { expect, inMumbai, scrollUntilDrawn, signIn, skipTour, test } from './sandbox';

// With a mouse and a keyboard on the desk.
test.use({ ...inMumbai, hasTouch: false });

test('posts are found by a word or a tag, and people by their name', async ({ page }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  await page.getByRole('button', { name: 'Search' }).click();

  const field = page.getByRole('textbox');
  await expect(field).toBeFocused();
  await field.fill('idli');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('tab', { name: 'Feed', selected: true })).toBeVisible();
  await expect(field).toBeFocused();
  const post = page.getByRole('button', { name: /idli.* ago/i }).first();
  // Opening a result and going back must leave the results as they were, without a new search.
  await post.click();
  await expect(post).toBeHidden();
  await page.goBack();
  await expect(post).toBeVisible();

  await field.fill('harika');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('tab', { name: 'People', selected: true })).toBeVisible();
  await expect(page.getByRole('button', { name: /@chowdary_harika/ })).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();

  const tags = page.getByText(/^#\w+/);
  await scrollUntilDrawn(page, tags.first());
  // The tag is searched without its sign: '#idli' puts 'idli' into the field.
  const name = (await tags.first().textContent())!.slice(1);
  await page.getByText(`#${name}`, { exact: true }).first().click();
  await expect(field).toHaveValue(name);
  // A post is known by the date that ends its name, either '3 days ago' or a four-digit year.
  await expect(page.getByRole('button', { name: / ago$|\d{4}$/ }).first()).toBeVisible();
  await expect(field).toBeFocused();
  // Escape goes back one step at a time: from the results to the start of the search, then from
  // there to the feed.
  await page.keyboard.press('Escape');
  await expect(page.getByText('all things food')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Feed' })).toBeVisible();
});
