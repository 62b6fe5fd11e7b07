/*
 * Journeys into the app: as a new person, as a returning one, with a wrong code, and after the
 * backend has refused a token. Apart from the first, they use a number that already has an
 * account. The last two lose their session through answers of 401 that are laid over the backend
 * and lifted again before the next sign-in, and then look at what other tabs and the cart have
 * kept.
 */
import {
  askForCode,
  CODE,
  enterNumber,
  expect,
  inMumbai,
  introduceOneself,
  loseSession,
  openFood,
  openRestaurant,
  signIn,
  signInForFood,
  skipTour,
  test,
  wayIn,
} from './sandbox';

test.use(inMumbai);

test('a new person signs up, is welcomed and comes to the restaurants', async ({
  page,
  sandbox,
}) => {
  await signIn(page, '8123456789');
  await introduceOneself(page);

  await expect(page.getByRole('heading', { name: /earned 100 tokens/ })).toBeVisible();
  await page.getByRole('button', { name: 'Start exploring' }).click();
  await expect(page.getByRole('tab', { name: 'FOOD' })).toBeVisible();

  // What was tracked on the way arrived at all four services, under the name that each one uses.
  await expect(async () => {
    // Fetched anew in each round, because the calls arrive some time after the press that caused
    // them.
    const calls = await sandbox.serviceCalls();
    const told = (service: string, event: string) =>
      calls.some((call) => call.service === service && call.args.includes(event));
    expect(told('Mixpanel', 'Button Clicked')).toBe(true);
    expect(told('CleverTap', 'Button Clicked')).toBe(true);
    expect(told('Firebase Analytics', 'button_clicked')).toBe(true);
    expect(told('Singular', 'Button Clicked')).toBe(true);
  }).toPass();
});

test('a returning person goes straight in, also at the next start', async ({ page }) => {
  await signIn(page, '9876543210');
  await expect(page.getByRole('tab', { name: 'FOOD' })).toBeVisible();
  // A reload keeps the browser's storage, and the session has to come from there.
  await page.reload();
  await expect(page.getByRole('tab', { name: 'FOOD' })).toBeVisible();
  await expect(wayIn(page)).toBeHidden();
});

test('a wrong code is refused, the right one then accepted', async ({ page }) => {
  await askForCode(page, '9876543210');
  await page.keyboard.type('111111');
  await page.getByRole('button', { name: 'Verify otp' }).click();
  await expect(page.getByText('Invalid OTP.')).toBeVisible();
  // One Backspace for each of the six digits. The keys go to whatever has the focus, so the code
  // field must have kept it after the refusal.
  for (let digit = 0; digit < 6; digit++) await page.keyboard.press('Backspace');
  await page.keyboard.type(CODE);
  await page.getByRole('button', { name: 'Verify otp' }).click();
  await expect(page.getByText('Invalid OTP.')).toBeHidden();
  await expect(page.getByRole('tab', { name: 'FOOD' })).toBeVisible();
});

test('after a refused token the feed leads to the sign-in, and the other tab starts anew', async ({
  page,
  context,
}) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await expect(page.getByRole('tab', { name: 'FOOD' })).toBeVisible();
  // A tab in the same context shares its storage, so it opens signed in without a sign-in of its
  // own.
  const other = await context.newPage();
  // The question comes only while nobody knows where the phone is.
  await other.route(/lookup_address/, () => undefined);
  await other.goto('/');
  await openFood(other);
  // The lookup of the address is never answered, which keeps this question on the screen. It also
  // shows that the second tab was past the sign-in before the token is lost.
  await expect(other.getByText('What’s on your mind?')).toBeVisible();

  await loseSession(page);
  // Only the first tab has its requests refused; the second must learn of the lost session from
  // the first.
  await expect(wayIn(other)).toBeVisible();
  await page.getByRole('tab', { name: 'FEED' }).click();
  await expect(page.getByRole('heading', { name: 'Log in.' })).toBeVisible();
});

test.describe('with dishes in the cart', () => {
  // Replaces the position alone; the permission from `inMumbai` still holds.
  test.use({ geolocation: { latitude: 12.9716, longitude: 77.6412 } });

  test('whose token runs out signs in again and goes on where they were', async ({ page }) => {
    await skipTour(page);
    await signInForFood(page, '9876543210');
    await openRestaurant(page, 'Bellandur Bengali Kitchen');
    await page.getByRole('button', { name: 'Add Kosha Mangsho' }).first().click();
    const viewCart = page.getByRole('button', { name: /VIEW CART.*1 ITEM/ });
    await expect(viewCart).toBeVisible();

    // Refuses every request under a version path, reading included, until the sign-in shows, then
    // signs in on the spot. It works on the menu and in the cart alike, since both have a button
    // of that name.
    const loseTokenAndReturn = async () => {
      await page.route('**/v*/**', (route) => route.fulfill({ status: 401, json: {} }));
      // What is still loading may ask first: the sign-in then lies over the button.
      await page
        .getByRole('button', { name: 'Add one more Kosha Mangsho' })
        .last()
        .click({ timeout: 2000 })
        .catch(() => undefined);
      await expect(wayIn(page)).toBeVisible();
      // Has to come before the number is entered: asking for a code goes to the same backend and
      // would be refused, too.
      await page.unroute('**/v*/**');
      await enterNumber(page, '9876543210');
      await page.keyboard.type(CODE);
      await page.getByRole('button', { name: 'Verify otp' }).click();
    };
    await loseTokenAndReturn();
    // The button still counts 1 item, so the press that met the refusal added nothing.
    await viewCart.click();
    const cart = page.getByRole('heading', { name: 'Your cart' });
    await expect(cart).toBeVisible();
    await loseTokenAndReturn();
    await expect(cart).toBeVisible();
    await expect(page.getByRole('button', { name: 'SELECT OR ADD ADDRESS' })).toBeVisible();
  });
});
