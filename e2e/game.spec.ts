/*
 * Plays one game from an order on its way to the tokens it pays. Three hints come first, then a
 * round that is left and begun again, then three questions answered or skipped in different ways.
 * Every amount is measured against the balance read before the first vote, so the test does not
 * depend on what the account holds.
 */
import { expect, signInForFood, skipTour, test } from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});

test('a whole game, with a vote, skips and an own pick, pays into the balance once a day', async ({
  page,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await skipTour(page);
  await signInForFood(page, '9876543210');
  await button(/Steam & Pleat.*TRACK ORDER/).click();
  await button('Play & win').click();

  // The first game explains itself.
  for (const [hint, name] of [
    ['Your fellow foodies', 'OKAY, GOT IT!'],
    ['Swipe right', 'OKAY!'],
    ['Swipe left', 'OKAY!'],
    ['Swipe down', 'OKAY!'],
    ['Earn points', 'OKAY, GOT IT!'],
  ] as const) {
    await expect(page.getByText(hint)).toBeVisible();
    await button(name).click();
  }
  // parseInt stops at the first character that is no digit: '120 TOKENS' gives 120, and earned(7)
  // then looks for '127 TOKENS'.
  const before = parseInt(await page.getByText(/^\d+ TOKENS$/).innerText(), 10);

  // Who leaves half-way plays again, from the first question.
  const upvote = button(/^Upvote /);
  await upvote.click();
  await button('Go back').click();
  await button('Play & win').click();
  const earned = (tokens: number) => page.getByText(`${before + tokens} TOKENS`);
  // The 2 tokens of the vote are kept although the game was left.
  await expect(earned(2)).toBeVisible();

  await upvote.click();
  // The button being enabled again is the sign that the next restaurant can be voted on or
  // skipped; acting earlier could be lost.
  await expect(upvote).toBeEnabled();
  // One restaurant is swiped away, one goes by button, one by key.
  await page.mouse.move(250, 400);
  await page.mouse.down();
  await page.mouse.move(100, 400, { steps: 5 });
  await page.mouse.up();
  await expect(upvote).toBeEnabled();
  // The lookahead leaves out 'Skip this question', which would pass over more than one restaurant.
  await button(/^Skip (?!this)/).click();
  await expect(upvote).toBeEnabled();
  await page.keyboard.press('ArrowLeft');

  await expect(page.getByRole('textbox')).toBeFocused();
  await page.keyboard.type('Bellandur');
  await button(/^Bellandur Bengali Kitchen/).click();
  await button('CONFIRM').click();
  await expect(page.getByText(/says thanks!/)).toBeVisible();
  await expect(earned(7)).toBeVisible();

  for (const question of ['Question 2 of 3', 'Question 3 of 3']) {
    await expect(page.getByRole('progressbar', { name: question })).toBeVisible();
    await expect(upvote).toBeEnabled();
    // The second click of the pair must not reach the following question, or question 3 would be
    // gone before its progress bar is checked.
    await button('Skip this question').dblclick();
  }
  await expect(page.getByText('You’re a true')).toBeVisible();

  const balance = page.waitForResponse(/token_transactions\/total/);
  await page.getByRole('button', { name: 'GO BACK', exact: true }).click();
  // The server's own total has to agree with what the game showed, and the game is not offered a
  // second time.
  expect(await (await balance).json()).toMatchObject({ total_tokens: before + 7 });
  await expect(page.getByRole('heading', { name: /^On the way/ })).toBeVisible();
  await expect(button('Play & win')).toHaveCount(0);
});
