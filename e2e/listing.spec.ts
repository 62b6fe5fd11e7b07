import { expect, signIn, test } from './sandbox';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 19.076, longitude: 72.8777 } });

test('late replies for delivery never mix with the restaurants for pickup', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('coachmark_showed', 'showed'));
  const asked: string[] = [];
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  // Only the listing asks for the nudge; other questions about the place go through.
  await page.route(/\/v1\/listings\?.*ask_recco_nudge/, async (route) => {
    const { searchParams: query } = new URL(route.request().url());
    asked.push(`${query.get('order_type')} ${query.get('page_no')}`);
    if (query.get('order_type') === 'delivery') await isReleased;
    // A question that the app has called off can't be answered.
    await route.continue().catch(() => undefined);
  });

  await signIn(page, '9876543210');
  await page.getByRole('radio', { name: 'PICKUP' }).click();
  await expect(page.getByText(/\d km/).first()).toBeVisible();
  release();
  await page.getByRole('radio', { name: 'PICKUP' }).click();
  await expect(page.getByRole('radio', { name: 'PICKUP' })).toBeChecked();
  await expect(page.getByText(/\d mins/)).toHaveCount(0);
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
  await page.addInitScript(() => localStorage.setItem('coachmark_showed', 'showed'));
  await signIn(page, '9876543210');
  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByText('Pure veg').last().click();
  await page.getByRole('button', { name: 'Apply filters' }).click();
  await expect(page.getByRole('button', { name: 'Filters (1)' })).toBeVisible();
  await expect(page.getByText(/\d mins/).first()).toBeVisible();
});
