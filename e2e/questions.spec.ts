/*
 * Two journeys through questions in the feed, both entered by `openQuestion`, which signs in,
 * narrows the feed to one type and opens an entry by its position. The first writes an answer that
 * names a restaurant, has it refused once, sends it again and deletes it, and follows what that
 * does to the recommendations. The second checks where the list of restaurants stands after a long
 * scroll through the comments.
 */
import type { Page } from '@playwright/test';

import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

/** By its place among the questions of the feed. The newest has no answer yet. */
async function openQuestion(page: Page, place: number): Promise<void> {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  await page.getByRole('button', { name: 'Type' }).click();
  await page.getByText('Reccos').click();
  // The filter takes effect a little later. Counting places before the other posts are gone could
  // open a different question.
  await expect(page.getByText(/^Post •/)).toHaveCount(0);
  await page
    .getByText(/^Recco •/)
    .nth(place)
    .click();
  // The hint lies over the page and would take the first press, so it has to go before a test
  // continues.
  await page.getByRole('button', { name: 'Okay, got it!' }).click();
}

test('a restaurant named in an answer is recommended, until the answer goes', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await openQuestion(page, 0);

  await press('Add your recommendation');
  // Only part of the name is typed. Pressing the suggestion completes it and adds a space, which
  // is why the expected text ends in one.
  await page.keyboard.type('Worth the trip: @Bellandur Beng');
  await press(/^Bellandur Bengali Kitchen/);
  const composer = page.getByRole('textbox');

  // What the backend refuses comes back to its writer.
  const refuse = { status: 500, json: {} };
  // `times: 1` refuses the first POST alone; the second press reaches the sandbox. An emptied
  // field is the sign that it was accepted.
  await page.route('**/v1/feed/comments', (route) => route.fulfill(refuse), { times: 1 });
  await press('POST');
  await expect(composer).toHaveValue('Worth the trip: @Bellandur Bengali Kitchen ');
  await press('POST');
  await expect(composer).toHaveValue('');
  await press('Close');

  await page.getByRole('tab', { name: '1 recommendation' }).click();
  // The 1 in the name is the writer's own vote, which came with the answer: nobody pressed the
  // button here.
  const vote = page.getByRole('button', { name: 'Upvote Bellandur Bengali Kitchen, 1' });
  await expect(vote).toHaveAttribute('aria-pressed', 'true');

  await page.getByRole('tab', { name: '1 comment' }).click();
  await press('Delete');
  await press('Yes, delete comment');
  await expect(page.getByText('Know the perfect spot?')).toBeVisible();
  await expect(vote).toHaveCount(0);
});

test('who has read on among the answers finds the first restaurant on top', async ({ page }) => {
  await openQuestion(page, 1);
  await page.getByRole('tab', { name: /comments$/ }).click();
  // The wheel scrolls whatever lies under the pointer, so the pointer goes over the answers first.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 3000);
  // Proves that the page has really scrolled; otherwise the check at the end would pass without
  // testing anything.
  await expect(page.getByRole('button', { name: 'Share', exact: true })).not.toBeInViewport();

  const restaurants = page.getByRole('tab', { name: /recommendations$/ });
  await restaurants.click();
  const vote = page.getByRole('button', { name: /^Upvote/ }).first();
  await expect(vote).toBeVisible();
  // Space between the lower edge of the tab and the top of the first vote button: a row at 300 and
  // a tab at 200 that is 48 high leave 52. Zero or less would put the row against or beneath the
  // tab. It is polled because the layout may still be moving.
  const roomBetween = async () => {
    const [row, tab] = [await vote.boundingBox(), await restaurants.boundingBox()];
    return row!.y - tab!.y - tab!.height;
  };
  await expect.poll(roomBetween).toBeGreaterThan(0);
});
