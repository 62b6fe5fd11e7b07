import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

test('a restaurant named in an answer is recommended, until the answer goes', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  await press('Type');
  await page.getByText('Reccos').click();
  // Nobody has answered the newest question.
  await expect(page.getByText(/^Post •/)).toHaveCount(0);
  await page
    .getByText(/^Recco •/)
    .first()
    .click();
  await press('Okay, got it!');

  await press('Add your recommendation');
  await page.keyboard.type('Worth the trip: @Bellandur Beng');
  await press(/^Bellandur Bengali Kitchen/);
  const composer = page.getByRole('textbox');

  // What the backend refuses comes back to its writer.
  const refuse = { status: 500, json: {} };
  await page.route('**/v1/feed/comments', (route) => route.fulfill(refuse), { times: 1 });
  await press('POST');
  await expect(composer).toHaveValue('Worth the trip: @Bellandur Bengali Kitchen ');
  await press('POST');
  await expect(composer).toHaveValue('');
  await press('Close');

  await page.getByRole('tab', { name: '1 recommendation' }).click();
  const vote = page.getByRole('button', { name: 'Upvote Bellandur Bengali Kitchen, 1' });
  await expect(vote).toHaveAttribute('aria-pressed', 'true');

  await page.getByRole('tab', { name: '1 comment' }).click();
  await press('Delete');
  await press('Yes, delete comment');
  await expect(page.getByText('Know the perfect spot?')).toBeVisible();
  await expect(vote).toHaveCount(0);
});
