import { expect, inMumbai, openFood, signIn, signInForFood, skipTour, test, wayIn } from './sandbox';

test.use(inMumbai);

const PRIYA = '9876543210';

test('who deletes the account is signed out in every tab, and the number can sign up anew', async ({
  page,
  context,
  sandbox,
}) => {
  await skipTour(page);
  await signInForFood(page, PRIYA);
  const other = await context.newPage();
  await other.goto('/');
  await openFood(other);
  await expect(other.getByText('What’s on your mind?')).toBeVisible();

  await page.getByRole('button', { name: 'Menu' }).first().click();
  await page.getByRole('button', { name: 'Delete account' }).click();
  await page.getByRole('button', { name: 'Something else' }).click();
  await page.getByPlaceholder('Enter your feedback').fill('Moving to a village without riders');
  await page.getByRole('button', { name: 'DELETE ACCOUNT' }).click();
  const confirm = page.getByRole('button', { name: 'YES, DELETE MY ACCOUNT' });

  // A refusal says so, and the answer can be given again.
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  let asked = 0;
  await page.route('**/users/delete_user', async (route) => {
    asked += 1;
    if (asked === 1) return route.abort();
    await isReleased;
    return route.continue();
  });
  await confirm.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await confirm.dblclick();
  // It stands there for three seconds only.
  const farewell = page.getByText('Your account has been deleted successfully!').waitFor();
  release();
  await farewell;
  expect(asked).toBe(2);
  await expect(wayIn(page)).toBeVisible();
  await expect(wayIn(other)).toBeVisible();
  // The support chat forgets them, too.
  await expect
    .poll(async () => (await sandbox.serviceCalls()).map(({ call }) => call))
    .toContain('unregisterVisitor');

  await signIn(page, PRIYA);
  await expect(page.getByLabel('Full name')).toHaveValue('');
});
