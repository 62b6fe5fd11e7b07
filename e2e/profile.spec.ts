/*
 * Two journeys around profiles, run with the browser placed in Mumbai and the tour marked as seen
 * before a page loads. One goes from the feed's search to somebody else's profile, follows them,
 * and walks back through the history to one's own; the other opens a post from one's own comments
 * and returns. Exact counts such as "5 following" hold only for freshly seeded data, which the
 * automatic `sandbox` fixture restores for each test.
 */
import type { Page } from '@playwright/test';

import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);
test.beforeEach(({ page }) => skipTour(page));

/**
 * `exact` matters for plain strings: without it `FOLLOW` would also match `FOLLOWING`. Regular
 * expressions ignore it.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

test('somebody is found, followed, and their lists are looked at on the way back', async ({
  page,
}) => {
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  await button(page, 'Search').last().click();
  await page.getByRole('textbox').last().fill('kunal kapoor');
  await button(page, /@kunal_eats/).click();

  await expect(page.getByRole('heading', { name: 'Kunal Kapoor' })).toBeVisible();
  const followers = button(page, /followers/);
  // Reads the leading number once: from "12 followers" comes 12, and the text must then begin with
  // 13. It has to be read before the press on FOLLOW.
  const before = parseInt(await followers.innerText());
  await button(page, 'FOLLOW').click();
  await expect(button(page, 'FOLLOWING')).toBeVisible();
  await expect(followers).toHaveText(new RegExp(`^${before + 1}`));

  await button(page, /^Curated list/).click();
  await expect(page.getByText('Curated List (2)')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'FOLLOWING')).toBeVisible();

  const profileTab = page.getByRole('tab', { name: 'PROFILE' });
  // How many steps lie between here and the tabs is left open: each round goes back once and gives
  // the press a second before the next round.
  await expect(async () => {
    await page.goBack();
    await profileTab.click({ timeout: 1000 });
  }).toPass();
  await expect(button(page, '5 following')).toBeVisible();
});

test('what opens from one’s own profile stays there', async ({ page }) => {
  // The hint on a question would take the first press for itself.
  await page.addInitScript(() => localStorage.setItem('PostCoachMarkquestion', 'shown'));
  await signIn(page, '9876543210');
  const profileTab = page.getByRole('tab', { name: 'PROFILE' });
  await profileTab.click();
  await page.getByRole('tab', { name: 'Comments' }).click();
  await page
    .getByRole('link', { name: /^Comment •/ })
    .first()
    .click();
  await button(page, 'SEE POST').click();
  await expect(page.getByPlaceholder(/comment|recommend/i).last()).toBeVisible();
  // One step leaves the post, the other what the comment's link had opened.
  await page.goBack();
  await page.goBack();
  await expect(profileTab).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('tab', { name: 'Comments' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
});
