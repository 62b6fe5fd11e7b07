/*
 * Writes posts in a browser and checks what becomes of them when all goes well, when a photo or
 * the post is refused, when the writer leaves, and when their session ends. Most tests start with
 * `beginPost`, then intercept a request to make it fail or wait, and submit again once the failure
 * has shown. What must hold throughout is that text and photos are kept until the post is sent.
 */
import type { Page, Route } from '@playwright/test';

import { CODE, enterNumber, expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);
test.beforeEach(async ({ page }) => {
  await skipTour(page);
});

const PHOTOS = ['assets/images/imgHeartNew.webp', 'assets/images/coin_big.webp'];

/**
 * Functions of the page, since each test gets a page of its own.
 */
const field = (page: Page) => page.getByRole('textbox', { name: 'Type your post here...' });
const submit = (page: Page) => page.getByRole('button', { name: 'SUBMIT POST' }).click();
const leadingPost = (page: Page) => page.getByRole('link', { name: /^Post, / }).first();

/** From the feed to the page for writing, with two photos. */
async function beginPost(page: Page): Promise<void> {
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  // Waits for the feed to have loaded before the writing starts.
  await expect(leadingPost(page)).toBeVisible();
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  await page.getByRole('button', { name: 'Create a post' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'View Gallery' }).click();
  await (await chooser).setFiles(PHOTOS);
  await expect(page.getByLabel('1 of 2')).toBeVisible();
}

test('two photos and a restaurant make a post, which then leads the feed', async ({ page }) => {
  await beginPost(page);
  // A keyboard takes room: what is written stays in view, and so does what there is to choose from.
  const { width, height } = page.viewportSize()!;
  // Takes 360 pixels off the height, as an open keyboard would. The size is set back once the
  // suggestion is chosen.
  await page.setViewportSize({ width, height: height - 360 });
  // Typed key by key, so that the page can react to the letters after the @ as they come.
  await field(page).pressSequentially('Warm croissants at @Butter');
  const suggestion = page.getByRole('button', { name: 'Butter Paper Bakes Santacruz' });
  // A ratio of 1 asks for the whole element, where a visible edge would otherwise do.
  await expect(suggestion).toBeInViewport({ ratio: 1 });
  await expect(field(page)).toBeInViewport({ ratio: 1 });
  await suggestion.click();
  await page.setViewportSize({ width, height });
  // The suggestion replaces the half-written name and adds a space, so writing can go on. Its last
  // word, the area, is not part of the name.
  await expect(field(page)).toHaveValue('Warm croissants at @Butter Paper Bakes ');
  await submit(page);

  await expect(page.getByText('Your post is shared on the feed successfully!')).toBeVisible();
  // Tokens for likes can come at any moment.
  await page.addLocatorHandler(page.getByRole('heading', { name: /^Your post is inspiring/ }), () =>
    page.getByRole('button', { name: 'Close' }).click(),
  );
  await page.getByRole('button', { name: 'GO TO FEED' }).click();
  // The age in the name tells the new post from one that led the feed before.
  await expect(leadingPost(page)).toHaveAccessibleName('Post, Just now');
  await expect(page.getByText('Warm croissants at Butter Paper Bakes')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Photo 1 of 2' }).first()).toBeVisible();
});

test('a post waits for the photo that was refused, and only that one is sent again', async ({
  page,
}) => {
  await beginPost(page);
  await field(page).fill('Two hearts');
  const sent: string[] = [];
  page.on('request', (request) => {
    // Keeps the word between the last hyphen and the file's ending: an address that ends in
    // `-coin_big.webp?a=1` gives `coin_big`. Thus both tries for one photo leave the same entry.
    if (request.method() === 'PUT') sent.push(request.url().replace(/^.*-(\w+)\.\w+\?.*$/, '$1'));
    if (request.url().endsWith('/v1/feed/posts')) sent.push('post');
  });
  // A route that ends with its first request can hide others under way from `sent`.
  let refusals = 0;
  // `refusals++` gives the value before the increment: 0 for the first upload, which is refused,
  // and more for later ones, which go through.
  await page.route('**/uploads/**', (route) =>
    refusals++ ? route.continue() : route.fulfill({ status: 403 }),
  );
  await submit(page);
  // Both uploads have begun, and a third entry would mean that the post went out without its
  // photo.
  await expect.poll(() => sent).toHaveLength(2);
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(field(page)).toHaveValue('Two hearts');
  await expect(page.getByLabel('1 of 2')).toBeVisible();

  // The first upload sent is the one that was refused.
  const [refused] = sent;
  await submit(page);
  await expect(page.getByText('Your post is shared on the feed successfully!')).toBeVisible();
  // The order counts as well: the photo goes first, and the post follows. The photo that got
  // through isn't sent twice.
  expect(sent.slice(2)).toEqual([refused, 'post']);
});

test('a post that fails behind its writer comes first when they write again', async ({ page }) => {
  await beginPost(page);
  await field(page).fill('Two hearts');
  // Resolves with the request itself and leaves it unanswered, so the test decides when it fails.
  // With `times: 1`, the second try reaches the server.
  const refused = new Promise<Route>((resolve) => {
    void page.route('**/v1/feed/posts', resolve, { times: 1 });
  });
  await submit(page);
  // The request has to be under way before the writer leaves, or there would be nothing to fail
  // behind them.
  const route = await refused;
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(leadingPost(page)).toBeVisible();
  // The answer comes while the feed shows, so the message has to reach the writer outside of the
  // page for writing.
  await route.fulfill({ status: 500 });
  await expect(page.getByText('Your post could not be sent.')).toBeVisible();

  await page.getByRole('button', { name: 'Create', exact: true }).click();
  await page.getByRole('button', { name: 'Create a post' }).click();
  // The failed post is back with its text and both photos, and can be sent as it is.
  await expect(field(page)).toHaveValue('Two hearts');
  await expect(page.getByLabel('1 of 2')).toBeVisible();
  await submit(page);
  await expect(page.getByText('Your post is shared on the feed successfully!')).toBeVisible();
});

test('a post on its way takes no more keys', async ({ page }) => {
  await beginPost(page);
  await field(page).fill('Two hearts');
  // A promise runs its function at once, so `refuse` is the real one before the first request can
  // wait for it.
  let refuse = () => {};
  const isRefused = new Promise<void>((resolve) => (refuse = resolve));
  await page.route('**/v1/feed/posts', async (route) => {
    await isRefused;
    await route.fulfill({ status: 500, json: {} });
  });
  await submit(page);
  const loader = page.getByRole('progressbar', { name: 'Loading' });
  await expect(loader).toBeVisible();
  // Tab moves the focus on before each letter, so this also tries whatever can be reached by
  // keyboard while the loader shows. An `x` that got through would show in the text below.
  for (let press = 0; press < 4; press += 1) {
    await page.keyboard.press('Tab');
    await page.keyboard.type('x');
  }
  refuse();
  await expect(loader).toBeHidden();
  await expect(field(page)).toHaveValue('Two hearts');
  // The field has to take keys again once the loader is gone. End puts the cursor behind the text,
  // so the mark lands last.
  await field(page).press('End');
  await page.keyboard.type('!');
  await expect(field(page)).toHaveValue('Two hearts!');
});

test('a post outlasts its writer’s session, and goes out after the sign-in', async ({ page }) => {
  await signIn(page, '9876543210');
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  await page.getByRole('button', { name: 'Create a post' }).click();
  await page.getByRole('button', { name: 'CONTINUE WITHOUT MEDIA' }).click();
  await field(page).fill('Still warm');
  // A 401 stands for a session that has ended. It is given once, so the second try after signing
  // in goes through.
  const refuse = (route: Route) => route.fulfill({ status: 401, json: {} });
  await page.route('**/v1/feed/posts', refuse, { times: 1 });
  await submit(page);
  await enterNumber(page, '9876543210');
  // Typed without choosing a field, so the focus has to be on the code already.
  await page.keyboard.type(CODE);
  await page.getByRole('button', { name: 'Verify otp' }).click();
  // Signing in leads back to the page for writing, not to the start.
  await expect(field(page)).toBeInViewport();
  await expect(field(page)).toHaveValue('Still warm');
  await submit(page);
  await expect(page.getByText('Your post is shared on the feed successfully!')).toBeVisible();
});

test('who loved an order is offered a post about it', async ({ page }) => {
  // Nobody is asked about an order before they have seen that restaurants can be tracked.
  await page.addInitScript(() => localStorage.setItem('TrackRestaurantCoachmark', 'shown'));
  await signIn(page, '9876543210');
  const question = page.getByRole('heading', { name: /^How was .+\?$/ });
  // `innerText` waits for the question to appear. The name is cut out of it, because it depends on
  // the order.
  const restaurant = (await question.innerText()).slice('How was '.length, -1);
  await page.getByRole('radio', { name: 'Loved it' }).click();
  await page.getByRole('textbox', { name: 'What did you love?' }).fill('Still warm!');
  await page.getByRole('button', { name: 'SEND REVIEW TO RESTAURANT' }).click();

  // The draft joins a phrase for the rating, the restaurant after an @, and the words of the
  // review.
  const draft = `Loved my order from @${restaurant}! Still warm!`;
  await expect(field(page)).toHaveValue(draft);
  // Moves to the end of the whole text, so that the addition follows the draft wherever the cursor
  // was.
  await field(page).press('ControlOrMeta+End');
  await field(page).pressSequentially(' Go there.');
  await page.getByRole('button', { name: 'POST ON FEED' }).click();
  await expect(page.getByText('Post created successfully!')).toBeVisible();
  await page.goBack();
  await page.getByRole('tab', { name: 'FEED' }).click();
  // The feed shows the restaurant without its @, and the words that were added to the draft.
  await expect(
    page.getByText(`Loved my order from ${restaurant}! Still warm! Go there.`),
  ).toBeVisible();
});
