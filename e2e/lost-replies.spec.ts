/*
 * Plays through the worst kind of failure: the backend does what it was asked, but the reply never
 * arrives. Each test loses the reply to a post, an answer or a list, then goes on as a person
 * might, and finally compares everything that was written with what should have been. That record
 * tells a repeat from a correction: POST stands for something new, PUT for a change to what is
 * already there. Watching has to begin before the first press that sends anything.
 */
import type { Page } from '@playwright/test';

import { expect, inMumbai, scrollUntilDrawn, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);
test.beforeEach(async ({ page }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
});

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const postField = (page: Page) => page.getByRole('textbox', { name: 'Type your post here...' });
const isShared = (page: Page) =>
  expect(page.getByText('Your post is shared on the feed successfully!')).toBeVisible();

/** What a press writes does its work, and nobody hears of it. `meanwhile` happens before that shows. */
async function loseReply(page: Page, button: string, meanwhile = async () => {}): Promise<void> {
  const isOver = new Promise<void>((resolve) => {
    void page.route(
      /\/v1\/feed\/(posts|comments)$/,
      async (route) => {
        // The order makes the loss: the fetch lets the backend do its work, `meanwhile` runs while
        // the page is still waiting, and the abort then looks to the page like a broken
        // connection. As the route serves a single request, the next attempt gets through.
        await route.fetch();
        await meanwhile();
        await route.abort();
        resolve();
      },
      { times: 1 },
    );
  });
  await press(page, button);
  // The press returns long before the request has failed, so this waits for the abort and then for
  // the spinner to go.
  await isOver;
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeHidden();
}

/** What goes out from now on: whether it is new, and what it says. */
function watchWriting(page: Page): string[] {
  // The listener goes on filling this array after it is returned, so callers see later requests in
  // it as well.
  const written: string[] = [];
  page.on('request', (request) => {
    if (!['POST', 'PUT'].includes(request.method())) return;
    // The optional last part is the id: a new post goes to /posts, a changed one to /posts/ and
    // its id.
    if (!/\/v1\/feed\/(posts|comments)(\/[\w-]+)?$/.test(request.url())) return;
    const { body } = request.postDataJSON() as { body: string };
    written.push(`${request.method()} ${body.trim()}`);
  });
  return written;
}

async function beginPost(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  await press(page, 'Create a post');
}

test('another post after one whose reply got lost leaves that as it is', async ({ page }) => {
  const written = watchWriting(page);
  await beginPost(page);
  await press(page, 'CONTINUE WITHOUT MEDIA');
  await postField(page).fill('Misal for breakfast');
  // Nor can anybody look whether it is there.
  const looks = /\/profiles\/\d+\/posts\?/;
  await page.route(looks, (route) => route.abort());
  // The person leaves while the reply is on its way, so the failure shows after the editor is
  // gone.
  await loseReply(page, 'SUBMIT POST', () => press(page, 'Go back'));
  await expect(page.getByText('Your post could not be sent.')).toBeVisible();
  // From here the app can look up whether the post has arrived.
  await page.unroute(looks);

  await beginPost(page);
  await expect(postField(page)).toHaveValue('Misal for breakfast');
  await postField(page).fill('Thali for lunch');
  // This press only brings out that the earlier post is there; the new one goes out with the
  // second press. Had the first already sent it, `written` would hold a third entry.
  await press(page, 'SUBMIT POST');
  await expect(page.getByText('has arrived after all.')).toBeVisible();
  await press(page, 'SUBMIT POST');
  await isShared(page);
  expect(written).toEqual(['POST Misal for breakfast', 'POST Thali for lunch']);
});

test('a restaurant that is corrected after a lost reply is corrected for everybody', async ({
  page,
}) => {
  const written = watchWriting(page);
  const nameOutlet = async (place: string) => {
    await page.getByRole('textbox').fill('Best dosa at @Podi & Bra');
    await press(page, `Podi & Brass ${place}`);
  };
  await beginPost(page);
  await press(page, 'CONTINUE WITHOUT MEDIA');
  await nameOutlet('Worli');
  await loseReply(page, 'SUBMIT POST');
  await nameOutlet('Santacruz West');
  await press(page, 'SUBMIT POST');
  await isShared(page);
  // Gives the text as it is sent, where the id stands in place of the name: "Best dosa at
  // <!Restaurant-72001>".
  const [worli, santacruz] = [72001, 72002].map((id) => `Best dosa at <!Restaurant-${id}>`);
  // `splice(0)` returns what was written and empties the same array, so that the second half
  // counts from nothing while the listener keeps its hold on it.
  expect(written.splice(0)).toEqual([`POST ${worli}`, `PUT ${santacruz}`]);

  // The same in an answer.
  await press(page, 'GO TO FEED');
  await press(page, 'Type');
  await page.getByText('Reccos').click();
  // The list has to be rid of posts before the first recco is taken, or the click could hit a row
  // that is about to go.
  await expect(page.getByText(/^Post •/)).toHaveCount(0);
  await page
    .getByText(/^Recco •/)
    .first()
    .click();
  await press(page, 'Okay, got it!');
  await press(page, 'Add your recommendation');
  await nameOutlet('Worli');
  await loseReply(page, 'POST');
  await nameOutlet('Santacruz West');
  await press(page, 'POST');
  await expect(page.getByRole('textbox')).toHaveValue('');
  expect(written).toEqual([`POST ${worli}`, `PUT ${santacruz}`]);
});

test('a place of the map is known again after a lost reply', async ({ page }) => {
  const written = watchWriting(page);
  await beginPost(page);
  await press(page, 'CONTINUE WITHOUT MEDIA');
  await postField(page).fill('Croissants at @Cat on the');
  // Only the backend knows which restaurant it becomes.
  await page.route('**/places_restaurant_details?*', (route) => route.abort());
  await press(page, 'LOAD MORE');
  await press(page, /^Cat on the Counter/);
  await loseReply(page, 'SUBMIT POST');
  await press(page, 'SUBMIT POST');
  await isShared(page);
  // A single entry, although the button was pressed twice: the second press recognised the post
  // that had arrived and wrote nothing.
  expect(written).toEqual([expect.stringContaining('POST Croissants at <!Restaurant-')]);
});

test('another list after one whose reply got lost takes nothing from it', async ({ page }) => {
  const written = watchWriting(page);
  const title = page.getByRole('textbox', { name: 'Name your list' });
  const door = page.getByRole('button', { name: 'CREATE A LIST' });
  const nameList = async (name: string) => {
    await title.fill(name);
    await page.keyboard.press('Enter');
  };
  await scrollUntilDrawn(page, door);
  await door.click();
  await nameList('Mornings');
  await page.getByRole('checkbox', { name: /^Podi & Brass/ }).click();
  await press(page, 'CONFIRM SELECTION');
  await loseReply(page, 'SAVE LIST');
  // Goes back two steps, from the settings to the restaurants and from there to the name. The
  // words only tell the reader where each press starts.
  for (const _ of ['settings', 'restaurants']) await press(page, 'Go back');
  await title.fill('');
  await nameList('Evenings');
  await press(page, 'CONFIRM SELECTION');
  await press(page, 'SAVE LIST');
  await expect(page.getByText('has arrived after all.')).toBeVisible();
  await press(page, 'SAVE LIST');
  await expect(page.getByRole('heading', { name: 'Evenings' })).toBeVisible();
  expect(written).toEqual(['POST Mornings', 'POST Evenings']);
});
