/*
 * Tests what becomes of a person's screens when the session ends and somebody signs in. Every test
 * begins signed in; two then lose the session and act as guests, while two have it refused in the
 * middle of writing a question. The last two share askAndSignIn and differ in who signs in: the
 * same person finds the text again, another one must not.
 */
import type { Locator, Page } from '@playwright/test';

import { CODE, enterNumber, expect, inMumbai, loseSession, signIn, skipTour, test, wayIn } from './sandbox';

test.use(inMumbai);

test.beforeEach(async ({ page }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  // Waits until the sign-in is through, so that a session exists before a test takes it away.
  await expect(page.getByRole('tab', { name: 'FOOD' })).toBeVisible();
});

test('a guest signs in on the feed’s page, makes a profile there and sees the feed', async ({
  page,
}) => {
  await loseSession(page);
  await page.getByRole('tab', { name: 'FEED' }).click();
  await page.getByPlaceholder('10-digit mobile number').fill('8123456789');
  await page.getByRole('button', { name: 'Next' }).click();

  const code = page.getByLabel('Six-digit code');
  await code.fill(CODE);
  await page.getByRole('checkbox', { name: /above 18/ }).click();
  const verify = page.getByRole('button', { name: 'Verify otp' });
  // Code and age are given, but the agreement is still missing: both boxes are needed.
  await expect(verify).toBeDisabled();
  await page.getByRole('checkbox', { name: /I agree/ }).click();
  // Reading what there is to agree with takes nothing away.
  await page.getByRole('link', { name: 'privacy policy' }).click();
  await expect(page.getByRole('tab', { name: 'FEED' })).toBeVisible();
  await page.goBack();
  // The code typed before must survive the visit to the policy.
  await expect(code).toHaveValue(CODE);
  await verify.click();

  const form = page.getByRole('heading', { name: 'Tell us about yourself' });
  await expect(form).toBeVisible();
  await page.getByLabel('Display name').fill('Asha Rao');
  await page.getByLabel('Username').fill('hungry_asha');
  // all() takes the boxes that are there at this moment and does not wait; the form has been seen
  // and filled by then.
  for (const box of await page.getByRole('checkbox').all()) await box.click();
  await page.getByRole('button', { name: 'Finish' }).click();
  await expect(form).toBeHidden();

  // The other tabs know it too, and the feed asks nothing any more.
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await expect(page.getByRole('tab', { name: 'PROFILE', selected: true })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Account details' })).toBeHidden();
  await page.getByRole('tab', { name: 'FEED' }).click();
  await expect(page.getByRole('tab', { name: 'FEED', selected: true })).toBeVisible();
  await expect(form).toBeHidden();
});

test('a guest finds the account menu on PROFILE, and the sign-in behind "Log out"', async ({
  page,
}) => {
  await loseSession(page);
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  // Cancelling must leave the menu as it was; the second round confirms.
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('heading', { name: 'Account details' })).toBeVisible();

  await page.getByRole('button', { name: 'Log out' }).click();
  // Sought inside the dialog, because the menu behind it has a button of the same name.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).click();
  await expect(wayIn(page)).toBeVisible();
});

/** Writes a question while the token runs out, and signs in as somebody. */
async function askAndSignIn(page: Page, mobile: string): Promise<Locator> {
  await page.getByRole('button', { name: 'Create' }).click();
  await page.getByRole('button', { name: 'Ask a recco' }).click();
  await page.getByRole('button', { name: 'ASK FOR YOUR FIRST RECCO' }).click();
  const question = page.getByLabel('Type your post here...');
  await question.fill('Where is the best misal?');
  // Set up before the button is pressed, so that the refusal cannot slip by.
  const refused = page.waitForResponse((response) => response.status() === 401);
  // Every call to the API is now refused as if the token had run out. The route is lifted after
  // the first 401 has been seen and before the sign-in, which needs real answers.
  await page.route('**/v1/**', (route) => route.fulfill({ status: 401, json: {} }));
  await page.getByRole('button', { name: 'POST RECCO' }).click();
  await refused;
  await page.unroute('**/v1/**');

  await enterNumber(page, mobile);
  // Typed without choosing a field, so the focus must already be on the one for the code.
  await page.keyboard.type(CODE);
  await page.getByRole('button', { name: 'Verify otp' }).click();
  // A locator, not the element found: each later check looks it up anew, so the callers can test
  // that the field is there or that it is gone.
  return question;
}

test('who signs in again to post a question comes back to it', async ({ page }) => {
  const question = await askAndSignIn(page, '9876543210');
  await expect(page.getByRole('button', { name: 'POST RECCO' })).toBeInViewport();
  await expect(question).toHaveText('Where is the best misal?');
});

test('somebody else who signs in there finds tabs of their own', async ({ page }) => {
  const question = await askAndSignIn(page, '9000000003');
  await expect(page.getByRole('tab', { name: 'HOME', selected: true })).toBeVisible();
  // Hidden would not do: the screen with the first person's text must have left the document.
  await expect(question).not.toBeAttached();
  await page.getByRole('button', { name: 'Create' }).click();
  await page.getByRole('button', { name: 'Ask a recco' }).click();
  await page.getByRole('button', { name: 'ASK FOR YOUR FIRST RECCO' }).click();
  // The same locator now finds the field of a new composer, which has to be empty.
  await expect(question).toHaveText('');
});
