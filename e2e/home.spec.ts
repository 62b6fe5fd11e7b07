/*
 * Checks how the home screen loads, what holds its place meanwhile, and where its slots and cards
 * lead. Each test signs in for food and then watches the page as a person would, through headings,
 * buttons and positions on the screen. The first one stages slow and failing replies with routes,
 * which have to be in place before the sign-in sets off the requests. The last one opens a second
 * page in the same browser context, so that it starts with what the first page has stored.
 */
import { expect, inMumbai, openRestaurant, scrollToRestaurants, signInForFood, skipTour, test } from './sandbox';

test.use(inMumbai);
test.beforeEach(({ page }) => skipTour(page));

test('sections that come late or never leave the restaurants where they are', async ({ page }) => {
  let release = () => {};
  // The executor runs at once, so `release` is the real resolver before a route handler can wait
  // for it.
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await page.route(/menu_page_explore_sections|top_picks|feeds\/snapshot/, async (route) => {
    await isReleased;
    // The page may have dropped the request by the time it is let go, and continuing it then
    // throws. That must not fail the test.
    await route.continue().catch(() => undefined);
  });
  await page.route(/morsle_banners/, async (route) => {
    await isReleased;
    await route.fulfill({ json: [] }).catch(() => undefined);
  });
  let isDown = true;
  // `isDown` is read at each request, so changing it further down is enough for the same route to
  // let the cuisines through.
  await page.route(/listings\/cuisines/, (route) =>
    isDown ? route.fulfill({ status: 500, json: {} }) : route.continue(),
  );

  await signInForFood(page, '9876543210');
  await scrollToRestaurants(page);
  // Clear of the strip of open orders, which may come last.
  await page.mouse.wheel(0, 200);
  const heading = page.getByRole('heading', { name: 'All restaurants' });
  // The first reading gives NaN, which is not 0, so the poll needs two readings that agree: NaN to
  // 640 is NaN, 640 to 640 is 0.
  let place = NaN;
  const move = async () => {
    const before = place;
    place = (await heading.boundingBox())!.y;
    return place - before;
  };
  await expect.poll(move).toBe(0);
  // Listens before the replies are let go, as a reply that came earlier would be missed and waited
  // for in vain.
  const lastReply = page.waitForResponse(/top_picks/);
  release();
  await lastReply;
  await expect.poll(async () => (await heading.boundingBox())!.y).toBe(place);

  // The cuisines failed on the first visit. Now they can come, and the heading must be back at the
  // same height all the same.
  isDown = false;
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await page.getByRole('tab', { name: 'FOOD' }).click();
  await expect(heading).toBeInViewport();
  expect((await heading.boundingBox())!.y).toBe(place);
  // The wheel turns whatever is under the pointer, so the pointer goes there first.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, -5000);
  await expect(page.getByText('What’s on your mind?')).toBeInViewport();
  await expect(page.getByRole('button', { name: 'Gourmet' })).toBeVisible();
});

test('a slot leads to its restaurants; one that takes no orders for later says so', async ({
  page,
}) => {
  await signInForFood(page, '9876543210');
  const picks = page.getByText(/^(Top picks for you|Order Again)$/);
  // Seen here first, so that the count of zero below means that the strip has gone, not that it is
  // still to come.
  await expect(picks).toBeAttached();
  await page.getByRole('button', { name: 'Schedule your order' }).click();
  await page.getByText('08:00 PM').click();
  await page.getByRole('button', { name: 'PROCEED WITH SLOT' }).click();
  const heading = page.getByRole('heading', { name: 'All restaurants' });
  await expect(page.getByRole('button', { name: 'PROCEED WITH SLOT' })).toHaveCount(0);
  await expect(heading).toBeInViewport();
  // They suit no slot, and leave no gap above the restaurants.
  await expect(picks).toHaveCount(0);

  await openRestaurant(page, 'Sion Bakehouse');
  await expect(page.getByText(/takes no orders for later/)).toBeVisible();
});

test('a restaurant that was looked at has similar ones under its card', async ({ page }) => {
  await signInForFood(page, '9876543210');
  await scrollToRestaurants(page);
  // Not one of a strip further down, which has none under it.
  const card = page
    .getByRole('heading', { name: 'All restaurants' })
    .locator('xpath=following::button')
    .filter({ hasText: /mins.*for two/s })
    .first();
  // Whoever is back before they are finds them after the next visit: nothing moves in view.
  await expect(async () => {
    await card.click({ timeout: 5000 });
    await expect(page.getByRole('tab', { name: 'FOOD' })).toBeHidden();
    await page.goBack();
    // The short wait lets a visit without the strip fail soon, after which `toPass` opens the card
    // again.
    await expect(page.getByText(/^Because you viewed/).last()).toBeVisible({ timeout: 2000 });
  }).toPass();
});

test('who comes back waits only for the script that the page asks for at once', async ({
  page,
  context,
}) => {
  await signInForFood(page, '9876543210');
  await expect(page.getByText('What’s on your mind?')).toBeVisible();

  const start = await context.newPage();
  const atOnce = new Set<string>();
  const late: string[] = [];
  let hasAsked = false;
  start.on('request', (request) => {
    const { pathname } = new URL(request.url());
    // The first call to the backend is the dividing line: scripts before it count as asked for at
    // once, new ones after it as late. One that is merely asked for again is not late.
    if (/^\/(v1|api)\//.test(pathname)) hasAsked = true;
    if (request.resourceType() !== 'script') return;
    if (!hasAsked) atOnce.add(pathname);
    else if (!atOnce.has(pathname)) late.push(pathname);
  });
  const contents = start.waitForRequest(/\/v2\/homepage_listings/);
  await start.goto('/');
  await contents;
  expect(late).toEqual([]);
  // Without this, a run that saw no scripts would pass too, since `late` would be empty.
  expect(atOnce.size).toBeGreaterThan(2);
  await expect(start.getByRole('heading', { name: 'Lists worth saving' })).toBeVisible();
});
