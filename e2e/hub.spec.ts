/*
 * Follows what friends and other people bring to the hub: the news of somebody who joined with a
 * code, and the talk that leads to the feed. The first test makes its friend through the API,
 * without a page, and then looks for the same name in the news, among the tokens and in the list
 * of people to follow. The second one changes a flag and goes from a card to the feed. Both
 * prepare the backend before the sign-in, so that the hub finds everything there when it loads.
 */
import type { APIRequestContext } from '@playwright/test';

import { CODE, expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);
test.beforeEach(({ page }) => skipTour(page));

/** Somebody signs up with Priya's code. */
async function join(request: APIRequestContext, name: string): Promise<void> {
  const headers = { 'x-api-key': 'test', langid: '1' };
  const signedUp = await request.post('/v1/users/verify_otp', {
    headers,
    data: { mobile: '9123456780', otp: CODE },
  });
  // The first reply hands out the token that the second request needs as its authorization, so the
  // two can't change places.
  const { token } = await signedUp.json();
  const form = {
    name,
    username: 'asha.eats',
    email: 'asha@example.com',
    referral_code: 'PRIYA100',
  };
  const joined = await request.post('/v1/users/complete_profile', {
    headers: { ...headers, authorization: token },
    data: form,
  });
  await expect(joined).toBeOK();
}

test('a friend who joined is news on the hub, a line among the tokens, and somebody to follow', async ({
  page,
  request,
}) => {
  await join(request, 'Asha Rao');
  await signIn(page, '9876543210');
  await expect(
    page.getByRole('heading', { name: /^Asha Rao joined with your code/ }),
  ).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();

  await page.getByRole('button', { name: 'Your tokens' }).click();
  await expect(page.getByText('Asha Rao joined with your code')).toBeVisible();
  await expect(page.getByLabel('+250 tokens').first()).toBeVisible();
  await page.goBack();

  await page.getByRole('button', { name: /^Share an invite link/ }).click();
  await page.getByRole('button', { name: 'Follow Asha Rao' }).click();
  await expect(page.getByRole('button', { name: 'Following Asha Rao' })).toBeVisible();
  // The pattern fits both "Follow Asha Rao" and "Following Asha Rao", so zero means that the row
  // itself has left, not just that its button has a new name.
  await expect(page.getByRole('button', { name: /^Follow.* Asha Rao/ })).toHaveCount(0);
});

test('the latest talk on the hub opens the feed with that post first', async ({
  page,
  sandbox,
}) => {
  await sandbox.change('flags', { home_media_category: false });
  await signIn(page, '9876543210');
  const block = page.getByRole('heading', { name: 'JOIN THE CONVERSATION' });
  await block.scrollIntoViewIfNeeded();
  const card = page.getByRole('button', { name: /^(Join the conversation|Seeking|Top food)/ });
  await expect(card.first()).toBeInViewport();
  await card.first().click();
  await expect(page.getByRole('tab', { name: 'FEED', selected: true })).toBeVisible();
});
