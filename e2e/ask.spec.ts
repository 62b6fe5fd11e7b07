/*
 * Walks a question from the composer back to the feed. A text that is too short is refused first;
 * the full question then meets older answers on the same subject and is posted in spite of them.
 * Places on the screen are compared by bounding boxes, so the order of things counts and not just
 * their presence.
 */
import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

test('a question that others have asked before is asked all the same, and leads the feed', async ({
  page,
}) => {
  const question = 'Which biryani survives a late train from Pune?';
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  const posts = page.getByRole('button', { name: 'Like' });
  await expect(posts.first()).toBeVisible();

  await page.getByRole('button', { name: 'Create' }).click();
  await page.getByRole('button', { name: 'Ask a recco' }).click();
  await page.getByRole('button', { name: 'ASK FOR YOUR FIRST RECCO' }).click();
  const field = page.getByLabel('Type your post here...');
  await expect(field).toBeFocused();
  // With 5 characters this falls short of the minimum of 10. The keys go to whatever has the
  // focus, hence the check before.
  await page.keyboard.type('Vada?');
  await page.getByRole('button', { name: 'POST RECCO' }).click();
  const refusal = page.getByRole('alert').filter({ hasText: 'minimum 10 character' });
  await expect(refusal).toBeVisible();
  // y grows downwards: the refusal has to begin below the lower edge of the field, not cover what
  // was written.
  const [written, said] = [await field.boundingBox(), await refusal.boundingBox()];
  expect(said!.y).toBeGreaterThan(written!.y + written!.height);

  await field.fill(question);
  await page.getByRole('button', { name: 'POST RECCO' }).click();
  await expect(page.getByRole('heading', { name: 'Past favourites' })).toBeVisible();
  await expect(
    page.getByRole('button', { name: /biryani.*Updated .* ago/i }).first(),
  ).toBeVisible();
  await page.getByRole('button', { name: 'CONTINUE POSTING' }).click();

  const hint = page.getByRole('button', { name: 'OKAY, GOT IT!' });
  await hint.click();
  await expect(hint).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Feed' })).toBeVisible();
  const asked = page.getByText(question);
  await expect(asked).toBeVisible();
  // The first Like button belongs to the topmost post. Were another post on top, its button would
  // lie above the question's text and the comparison would fail.
  const [first, own] = [await posts.first().boundingBox(), await asked.boundingBox()];
  expect(own!.y).toBeLessThan(first!.y);
});
