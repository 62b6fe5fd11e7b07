/*
 * Tests the list of restaurants under strain: replies that come late, filters, a backend that
 * repeats itself, and a list of hundreds. Most of it works by listening in on the listing requests
 * or by answering them from a route, both set up before the sign-in because that brings the first
 * page. What was asked or received is gathered in plain variables, which are then compared with
 * what the page shows.
 */
import { expect, inMumbai, scrollToRestaurants, signIn, signInForFood, skipTour, test } from './sandbox';

test.use(inMumbai);
test.beforeEach(({ page }) => skipTour(page));

test('late replies for delivery never mix with the restaurants for pickup', async ({ page }) => {
  const asked: string[] = [];
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  // Only the listing asks for the nudge; other questions about the place go through.
  await page.route(/\/v1\/listings\?.*ask_recco_nudge/, async (route) => {
    const { searchParams: query } = new URL(route.request().url());
    // Each question is noted as its kind and its page, such as "delivery 1", before it is held up.
    asked.push(`${query.get('order_type')} ${query.get('page_no')}`);
    if (query.get('order_type') === 'delivery') await isReleased;
    // A question that the app has called off can't be answered.
    await route.continue().catch(() => undefined);
  });

  await signInForFood(page, '9876543210');
  // The switch to pickup must come while the question for delivery is open, or there would be no
  // late reply.
  await expect.poll(() => asked).toEqual(['delivery 1']);
  await page.getByRole('radio', { name: 'PICKUP' }).click();
  await expect(page.getByText(/\d km/).first()).toBeVisible();
  // Pickup is on the screen by now, so the replies for delivery arrive after it and have a chance
  // to do harm.
  release();
  // Pressing the radio that is already chosen must not ask for the first page again, as the list
  // of questions below shows.
  await page.getByRole('radio', { name: 'PICKUP' }).click();
  await expect(page.getByRole('radio', { name: 'PICKUP' })).toBeChecked();
  await expect(page.getByText(/\d mins/)).toHaveCount(0);
  // The space in ' 1' matters: it keeps 'delivery 1' and leaves out 'delivery 11'. Further pages
  // may have been asked for and don't count.
  expect(asked.filter((question) => question.endsWith(' 1'))).toEqual([
    'delivery 1',
    'take_away 1',
  ]);

  await page.getByRole('radio', { name: 'DELIVERY' }).click();
  await expect(page.getByText(/\d mins/).first()).toBeVisible();
  await expect(page.getByText(/\d km/)).toHaveCount(0);
});

test('filters narrow the listing, which is back in sight once they are applied', async ({
  page,
}) => {
  await signInForFood(page, '9876543210');
  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByRole('checkbox', { name: 'Pure veg' }).click();
  // Two quick presses apply the filter once: the button still says 1.
  await page.getByRole('button', { name: 'Apply filters' }).dblclick();
  await expect(page.getByRole('button', { name: 'Filters (1)' })).toBeVisible();
  await expect(page.getByText(/\d mins/).first()).toBeVisible();
});

test('a backend that repeats itself is not asked for ever', async ({ page }) => {
  let pages = 0;
  let first: { merchants: { name: string }[] } | undefined;
  await page.route(/\/v1\/listings\?.*ask_recco_nudge/, async (route) => {
    pages = Math.max(pages, Number(/page_no=(\d+)/.exec(route.request().url())![1]));
    // The first real reply is kept and serves for every page, always promising another. Pages 2, 3
    // and so on therefore bring nothing new.
    first ??= { ...(await (await route.fetch()).json()), has_next_page: true };
    await route.fulfill({ json: first });
  });
  await signInForFood(page, '9876543210');
  await scrollToRestaurants(page);
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    const last = page.getByRole('button', { name: first!.merchants.at(-1)!.name });
    await expect(last.first()).toBeInViewport({ timeout: 500 });
    // Being at the last restaurant proves little until a second page has been asked for.
    expect(pages).toBeGreaterThan(1);
  }).toPass({ intervals: [0] });
  // Three without news end the list. Whenever it is brought up to date, there can be three more.
  expect(pages).toBeLessThan(15);
});

test('hundreds of restaurants scroll by, each in its place, and only those near are drawn', async ({
  page,
  sandbox,
}) => {
  // The hub would count: without it the app opens here.
  await sandbox.change('flags', { 'home-page': false });
  const names: string[] = [];
  let isWhole = false;
  // Listens from before the sign-in, so that `names` begins with the first page and keeps the
  // order of arrival.
  page.on('response', async (response) => {
    if (!/\/v1\/listings\?.*page_no/.test(response.url())) return;
    const { merchants, has_next_page: hasNextPage } = await response.json();
    names.push(...merchants.map(({ name }: { name: string }) => name));
    isWhole = !hasNextPage;
  });

  await signIn(page, '9876543210');
  const row = (name: string) => page.getByRole('button', { name }).first();
  await scrollToRestaurants(page);
  await expect(row(names[0]!)).toBeVisible();
  await expect(async () => {
    const known = names.length;
    await page.mouse.wheel(0, 2500);
    const more = () => isWhole || names.length > known;
    // Each round scrolls once and waits for more names or the end of the list. Until the last page
    // is in, the next line fails and `toPass` starts another round without a pause.
    await expect.poll(more, { timeout: 1000, intervals: [50] }).toBe(true);
    expect(isWhole).toBe(true);
    await expect(row(names.at(-1)!)).toBeInViewport({ timeout: 100 });
    expect(names.length).toBeGreaterThan(150);
  }).toPass({ intervals: [0] });
  // More than 150 restaurants with fewer than 400 elements in the whole document: rows far from
  // view can't be in it.
  expect(await page.locator('*').count()).toBeLessThan(400);

  // The rows above have never been drawn: what is in view doesn't jump when they are.
  const seen = row(names.at(-3)!);
  const place = (await seen.boundingBox())!.y;
  for (let moved = 90; moved <= 360; moved += 90) {
    await page.mouse.wheel(0, -90);
    // Scrolling up by 90 should move the row down by 90. After two turns `moved` is 180, and a row
    // that began at 300 has to be at 480, give or take less than 2 pixels.
    const error = async () => Math.abs((await seen.boundingBox())!.y - place - moved);
    await expect.poll(error).toBeLessThan(2);
  }
});
