/*
 * Follows a comment from the composer to the post's card, and watches what the screen does around
 * it. The first test loses a reply on purpose and counts the requests, then checks focus,
 * scrolling and the like that the card takes over. The second imitates an on-screen keyboard by
 * shrinking the viewport and measures where the sheet and the new comment end up.
 */
import type { Route } from '@playwright/test';

import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

test('what one says and likes on the page of a post shows on its card', async ({ page }) => {
  // A string has to match the whole name, so 'Like' does not hit 'Liked by' and 'POST' no longer
  // name. For a regular expression Playwright ignores exact.
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
  const sent: string[] = [];
  // Listens to the page's own requests, so a request counts even if its reply is lost later.
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/feed/comments')) {
      sent.push(request.postDataJSON().body);
    }
  });
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  await page.getByRole('button', { name: 'Comment', exact: true }).first().click();

  // The cursor stands in the composer already.
  const composer = page.getByRole('textbox', { name: 'Add a comment' });
  await expect(composer).toBeFocused();
  await page.keyboard.type('Going there tonight');
  // Behind the composer the page ends: the next post is out of view.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'POST', exact: true })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.locator(':focus')).toHaveCount(0);
  // It arrives, but nobody hears of that.
  const loseReply = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route('**/v1/feed/comments', loseReply, { times: 1 });
  await press('POST');
  await expect(composer).toHaveValue('Going there tonight');
  // The text is still in the composer after the failure, so one would press again, here even
  // twice.
  await page.getByRole('button', { name: 'POST', exact: true }).dblclick();
  await expect(composer).toHaveValue('');
  await expect(page.getByText('Going there tonight')).toBeVisible();
  // One entry for three presses: the first request is already in the list, so the double click
  // must not post the comment again.
  expect(sent).toEqual(['Going there tonight ']);
  await press('Like');

  await page.keyboard.press('Escape');
  await expect(composer).toBeHidden();
  // The cursor goes into the comments while they are still below: the photos stay where they are.
  await page.evaluate(() => {
    // Scroll events of inner elements do not bubble, so the listener has to catch them in the
    // capture phase, hence the true below. The finding is left on the body as data-moved, because
    // this function runs in the page and cannot reach variables of the test.
    const note = ({ target }: Event) => {
      const holdsPhotos = (target as Element).querySelector('[aria-label^="Photo 1 of"]');
      if (holdsPhotos) document.body.dataset.moved = 'yes';
    };
    document.addEventListener('scroll', note, true);
  });
  await press(/^Comment, /);
  await expect(composer).toBeFocused();
  await expect(page.getByText('Going there tonight')).toBeInViewport();
  await expect(page.locator('body')).not.toHaveAttribute('data-moved');
  await page.keyboard.press('Escape');
  await press('Go back');
  // Back in the feed, the first card has to know of the like and the comment that were given on
  // the post's page.
  const card = page.getByRole('button', { name: 'Like', exact: true }).first();
  await expect(card).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByText('1 comment').first()).toBeVisible();
});

test('a comment stays in view when the keyboard goes and the sheet comes down', async ({
  page,
}) => {
  const said = ['Yes!', 'Also on Mondays?', 'Twice a week', 'So good', 'Same', 'Tomorrow'];
  const comments = said.map((body, id) => ({ id: id + 1, body }));
  // Six fixed comments, with ids 1 to 6, fill the list. The pattern does not cover
  // '/feed/comments', where new ones are posted, so that request is left alone.
  await page.route('**/feed/posts/*/comments*', (route) =>
    route.fulfill({ json: { comments, has_next_page: false } }),
  );
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  await page.getByRole('button', { name: 'Comment', exact: true }).first().click();
  const composer = page.getByRole('textbox', { name: 'Add a comment' });
  await expect(composer).toBeFocused();

  const { width, height } = page.viewportSize()!;
  // Taking 300 pixels off the height stands for the keyboard; the full height is kept to bring it
  // back and to measure against.
  await page.setViewportSize({ width, height: height - 300 });
  // No keyboard comes and goes before the page has noticed.
  await page.waitForFunction((room) => window.visualViewport?.height === room, height - 300);
  await page.keyboard.type('Going there tonight');
  await page.getByRole('button', { name: 'POST', exact: true }).click();
  await page.setViewportSize({ width, height });
  const mine = page.getByText('Going there tonight');
  await expect(mine).toBeVisible();
  // Positive when the comment begins more than 40 pixels above the composer. With the comment at
  // 500 and the composer at 560 it is 20; at 530 it would be -10, too close.
  const roomBelow = async () =>
    (await composer.boundingBox())!.y - (await mine.boundingBox())!.y - 40;
  const handle = page.getByRole('button', { name: 'Show more' });
  // The sheet's upper edge in percent of the full height: 320 of 800 gives 40. Both measures are
  // polled, as the sheet may still be moving.
  const sheetTop = async () => Math.round((100 * (await handle.boundingBox())!.y) / height);
  await expect.poll(sheetTop).toBe(40);
  await expect.poll(roomBelow).toBeGreaterThan(0);
});
