/*
 * Holds back replies of the server to test what the feed does in the meantime. Two routes wait on
 * one shared list of resolvers, and the test lets them go when the screen is in the state it
 * wants. So an outdated page arrives after the filter has changed, and a like is refused after it
 * has been shown.
 */
import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

test('a narrowed feed keeps to its posts, and a refused like is undone', async ({ page }) => {
  await skipTour(page);
  const answers: (() => void)[] = [];
  const isAnswered = () => new Promise<void>((resolve) => answers.push(resolve));
  // splice empties the list while it releases, so one call frees those waiting now, and a request
  // that comes later waits for the next call.
  const answer = () => answers.splice(0).forEach((resolve) => resolve());
  await page.route(/feed\/feeds\?.*page_no=2/, async (route) => {
    await isAnswered();
    // The page may have dropped this request when the filter changed; continuing it can then fail,
    // which must not fail the test.
    await route.continue().catch(() => undefined);
  });
  await page.route(/feed\/posts\/.*\/like$/, async (route) => {
    await isAnswered();
    await route.fulfill({ status: 422, json: { message: 'You have liked enough for today' } });
  });

  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  await expect(page.getByText(/^Post • /).first()).toBeVisible();
  await page.mouse.move(195, 500);
  // Scrolls on until the second page has been asked for and is held.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    expect(answers).not.toHaveLength(0);
  }).toPass({ intervals: [200] });

  await page.getByRole('button', { name: 'Type' }).click();
  // The wait starts before the click, or a quick response could be missed.
  const narrowed = page.waitForResponse(/feed\/feeds\?.*post_type=question/);
  await page.getByRole('radio', { name: 'Reccos' }).click();
  await narrowed;
  // The next page of the feed as it was comes only now.
  answer();
  await expect(page.getByText(/^Recco • /).first()).toBeVisible();
  await expect(page.getByText(/^(Post|List) • /)).toHaveCount(0);
  await expect(page.getByText(/^Recco • /).first()).toBeInViewport();

  const likers = page.getByRole('button', { name: /^Liked by/ }).first();
  const before = (await likers.textContent())!;
  // Takes the number between ' and ' and the next space: from 'and 12 others' it is 12, and the
  // like must show 13 while its reply is held.
  const count = Number(/ and (\d+) /.exec(before)![1]);
  const like = page.getByRole('button', { name: 'Like', exact: true }).first();
  await like.click();
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  await expect(likers).toContainText(` and ${count + 1} `);
  answer();
  await expect(page.getByText('You have liked enough for today')).toBeVisible();
  await expect(like).toHaveAttribute('aria-pressed', 'false');
  // The refusal takes back the whole text, not just the pressed state.
  await expect(likers).toHaveText(before);
});
