import type { Page } from '@playwright/test';

import { expect, signIn, skipTour, test } from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6411 },
});
test.beforeEach(({ page }) => skipTour(page));

async function openMap(page: Page, mobile: string): Promise<void> {
  await signIn(page, mobile);
  await page.getByRole('tab', { name: 'HOME' }).click();
  await page.getByRole('button', { name: 'Explore with friends' }).click();
}

const isMarkers = (url: string) => url.includes('/explore_friends?');

test('whom somebody pins shows them where to eat', async ({ page }) => {
  await openMap(page, '9000000003');
  await page.getByRole('button', { name: 'Pin your friends on map' }).click();
  await page.getByRole('tab', { name: 'Morsle Foodies' }).click();
  await page
    .getByRole('button', { name: /^Follow/ })
    .first()
    .click();
  await expect(page.getByRole('button', { name: /^Unpin/ })).toBeVisible();

  let asked = 0;
  page.on('request', (request) => (asked += Number(isMarkers(request.url()))));
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Pin your friends on map')).toBeHidden();
  await page.getByRole('tab', { name: 'List' }).click();
  const name = (await page.getByRole('heading').first().textContent())!;
  expect(name).not.toBe('');
  expect(asked).toBe(1);
});
