/*
 * Covers the page for adding friends: the notice about contacts, loading by pages and pinning
 * everybody. Both tests reach it through openFriends, and the account they sign in with decides
 * what they find there.
 */
import type { Page } from '@playwright/test';

import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);
test.beforeEach(({ page }) => skipTour(page));

async function openFriends(page: Page, mobile: string): Promise<void> {
  await signIn(page, mobile);
  await page.getByRole('tab', { name: 'HOME' }).click();
  await page.getByRole('button', { name: 'Explore with friends' }).click();
  await page.getByRole('button', { name: 'Add friends' }).click();
}

test('who would share contacts hears at once where they are', async ({ page }) => {
  await openFriends(page, '9000000003');
  await page.getByRole('button', { name: 'SHARE CONTACTS' }).click();
  await expect(page.getByText('Contacts are shared from the app on your phone')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Allow contacts access' })).toBeHidden();
});

test('friends come page by page once all are asked for, and can all be pinned', async ({
  page,
}) => {
  const pages: (string | null)[] = [];
  // Listens before signing in, so that no request for contacts is missed. The numbers are kept in
  // order, which also shows a page asked for twice.
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith('/morsle_user_contacts')) pages.push(searchParams.get('page_no'));
  });
  await openFriends(page, '9876543210');
  const last = page.getByRole('button', { name: /Harpreet Singh/ });
  const toInvite = page.getByRole('button', { name: 'Invite Amma' });
  await expect(toInvite).toBeAttached();
  await toInvite.scrollIntoViewIfNeeded();
  // Even scrolling down to those who can be invited must not load more; the second page waits for
  // 'See all friends'.
  expect(pages).toEqual(['1']);

  await page.getByRole('button', { name: 'See all friends (9)' }).click();
  await expect(async () => {
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, 300);
    // The short timeout lets a failed look end soon, so that the next try can scroll further.
    await expect(last.first()).toBeInViewport({ timeout: 500 });
  }).toPass({ intervals: [0] });
  expect(pages).toEqual(['1', '2']);

  // Far more than the list was scrolled by one step, to bring its top with PIN ALL back.
  await page.mouse.wheel(0, -3000);
  await page.getByRole('button', { name: 'PIN ALL' }).click();
  await expect(page.getByRole('button', { name: /^Unpin/ })).toHaveCount(6);
});
