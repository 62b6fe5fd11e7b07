import { expect, hearOfDelivery, signInForFood, skipTour, test } from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});

test('an order is followed from Home to the door, where its details take over', async ({
  page,
  sandbox,
}) => {
  await skipTour(page);
  await signInForFood(page, '9876543210');
  await page.getByRole('button', { name: /Steam & Pleat.*TRACK ORDER/ }).click();
  await expect(page.getByRole('heading', { name: /^On the way/ })).toBeVisible();

  // The rider moves from answer to answer.
  const rider = page.getByTitle('Lakshmi Gowda');
  const before = await rider.boundingBox();
  await sandbox.change('clock', { advance_minutes: 5 });
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect.poll(() => rider.boundingBox()).not.toEqual(before);

  // The map opens at the restaurant and then shows the whole way, again for whoever has moved it.
  const door = page.getByTitle('Home', { exact: true });
  await expect(door).toBeInViewport();
  // The wheel scrolls the page, also over the map.
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, 600);
  await expect(door).not.toBeInViewport();
  await page.mouse.wheel(0, -600);
  await expect(door).toBeInViewport();
  // Each answer brings the whole way back as well, which can come just after the map was moved.
  await expect(async () => {
    await page.mouse.move(380, 300);
    await page.mouse.down();
    await page.mouse.move(10, 520, { steps: 5 });
    await page.mouse.up();
    await expect(page.getByTitle('Steam & Pleat')).not.toBeInViewport({ timeout: 1000 });
  }).toPass();
  await page.getByRole('button', { name: 'Show the whole way' }).click();
  await expect(page.getByTitle('Steam & Pleat')).toBeInViewport();
  await expect(door).toBeInViewport();

  const delivered = hearOfDelivery(page);
  await sandbox.change('clock', { advance_minutes: 40 });
  // Nobody presses anything: it asks by itself.
  await delivered;
  await expect(page.getByRole('heading', { name: /^On the way/ })).toBeHidden();
});
