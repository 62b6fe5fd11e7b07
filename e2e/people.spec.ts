/*
 * Follows somebody from the list of likes under a post and checks that the list, their profile and
 * the own list of the followed all show it. The name is read from the page, so the test doesn't
 * depend on who liked the post.
 */
import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

test('somebody who likes a post is followed in the list, on their profile and among the followed', async ({
  page,
}) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  await page
    .getByRole('button', { name: /^Liked by/ })
    .first()
    .click();
  const follow = page.getByRole('button', { name: /^Follow / }).first();
  // The label holds the name after a fixed beginning: "Follow Asha" gives "Asha".
  const name = (await follow.getAttribute('aria-label'))!.slice('Follow '.length);
  await follow.click();
  await expect(page.getByRole('button', { name: `Following ${name}` })).toBeVisible();
  await page.getByRole('button', { name: `${name} @` }).click();
  await expect(page.getByRole('button', { name: 'FOLLOWING', exact: true })).toBeVisible();
  // Once back from the profile to the list of likes, and once more to the feed with its tabs.
  await page.goBack();
  await page.goBack();

  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await page.getByRole('button', { name: /following/i }).click();
  await expect(page.getByRole('tab', { name: '5 following', selected: true })).toBeVisible();
  await expect(page.getByRole('button', { name: `Following ${name}` })).toBeVisible();
});
