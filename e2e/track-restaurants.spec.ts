/*
 * Follows one visited place through the whole flow of tracking restaurants: from the list to a
 * rating with note, photo and list, then through comparisons to a rank. The name read from the
 * rating's heading ties the steps together, as later checks look for it in a server reply and on
 * the screen. The number of ticks counted at the start must have grown by one at the end.
 */
import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

test('a visit is told with a photo and a list, compared with others, and ranked', async ({
  page,
}) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  await page.getByRole('button', { name: 'Track restaurants' }).click();
  await page.getByRole('button', { name: 'Close' }).click();

  const rows = page.getByRole('button', { name: 'Been to' });
  const ticks = page.getByRole('button', { name: 'You have been there' });
  await expect(rows.first()).toBeVisible();
  const ticked = await ticks.count();
  await rows.first().click();
  const question = await page.getByRole('heading', { name: /^How was .+\?$/ }).textContent();
  // Cuts the fixed words off the heading: "How was Dum & Degh?" loses its first 8 characters and
  // the question mark, which leaves "Dum & Degh".
  const name = question!.slice('How was '.length, -1);
  // Screen readers hear what has come up over the page.
  await expect(page.getByRole('dialog', { name })).toBeFocused();
  await page.getByRole('radio', { name: 'Loved it' }).click();
  await page.getByRole('textbox', { name: 'Things to remember' }).fill('Come hungry');

  await page.getByRole('button', { name: 'Add media' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Gallery' }).click();
  await (await chooser).setFiles('assets/images/imgHeartNew.webp');
  await expect(page.getByRole('button', { name: 'Remove photo 1' })).toBeVisible();

  await page.getByRole('button', { name: 'Select' }).click();
  await page.getByText('For when Amma visits').click();
  await page.getByRole('button', { name: 'CONFIRM' }).click();
  await expect(page.getByRole('button', { name: 'For when Amma visits' })).toBeVisible();

  // Both waits begin before SAVE is pressed, as Playwright doesn't report traffic that has already
  // passed.
  const visit = page.waitForRequest(/\/track_restaurants\/been_to/);
  const list = page.waitForResponse(
    (reply) => reply.request().method() === 'PUT' && reply.url().includes('/v1/feed/posts/'),
  );
  await page.getByRole('button', { name: 'SAVE' }).click();
  const { comment, media_data: media } = (await visit).postDataJSON();
  expect(comment).toBe('Come hungry');
  await expect(await page.request.get(media[0].media_url)).toBeOK();
  expect(JSON.stringify((await (await list).json()).mentions_data.Restaurant)).toContain(name);
  await expect(page.getByText('is now on your territory')).toBeVisible();

  const isRanked = page.getByText(`${name} ranked!`);
  // The new place is always the one on the left.
  const favourite = page.getByRole('button', { name: new RegExp(`^${name}, `) });
  // How many comparisons come up isn't fixed, so this presses the new place until the ranking
  // shows. A failed press is swallowed, because no button may be left once the last answer is in.
  await expect(async () => {
    await favourite
      .last()
      .click({ timeout: 500 })
      .catch(() => undefined);
    await expect(isRanked).toBeVisible({ timeout: 500 });
  }).toPass({ intervals: [0] });
  await expect(ticks).toHaveCount(ticked + 1);
});
