/*
 * Walks once through the making of a list: from the feed to its name, the choice of two
 * restaurants, the description and visibility, and the saving. It then checks both what the server
 * answered and that the new list can be seen after going back. The steps build on each other, so
 * each one needs the screen that the one before it opened.
 */
import { expect, inMumbai, scrollUntilDrawn, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

test('a new list takes in a place that only the map service knows', async ({ page }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  await expect(page.getByRole('link', { name: /^Post, / }).first()).toBeVisible();
  const door = page.getByRole('button', { name: 'CREATE A LIST' });
  await scrollUntilDrawn(page, door);
  await door.click();

  // The cursor comes by itself, and the return key leads on.
  await expect(page.getByRole('textbox', { name: 'Name your list' })).toBeFocused();
  await page.keyboard.type('Corners with cats');
  await page.keyboard.press('Enter');
  await page.getByRole('checkbox', { name: /^Podi & Brass/ }).click();
  // A keyboard takes room: what was found stays in view.
  const { width, height } = page.viewportSize()!;
  await page.getByRole('textbox', { name: 'Search for a restaurant' }).fill('cat');
  // The window loses 360 pixels of height while the results are used and gets them back
  // afterwards; a window of 800 would shrink to 440.
  await page.setViewportSize({ width, height: height - 360 });
  await page.getByRole('button', { name: 'LOAD MORE >' }).click();
  const place = page.getByRole('checkbox', { name: /^Cat on the Counter/ });
  await place.click();
  await expect(place).toBeChecked();
  await page.setViewportSize({ width, height });
  await expect(page.getByText('2 RESTAURANTS ADDED')).toBeVisible();
  await page.getByRole('button', { name: 'CONFIRM SELECTION' }).click();

  await page.getByRole('textbox', { name: 'Description' }).fill('Mind your croissant.');
  await page.getByRole('button', { name: /^Private/ }).click();
  await page.getByRole('radio', { name: /^Public/ }).click();
  // Waiting starts before the press, since an answer that came sooner would be missed. The method
  // is checked too, because reading posts could use the same address.
  const saved = page.waitForResponse(
    (response) =>
      response.request().method() === 'POST' && response.url().endsWith('/v1/feed/posts'),
  );
  // Two quick presses must still end in one saved list on screen; `saved` holds the first answer
  // that matches.
  await page.getByRole('button', { name: 'SAVE LIST' }).dblclick();
  const list = await (await saved).json();
  expect(list).toMatchObject({ description: 'Mind your croissant.', is_public: true });
  // The restaurants come as an object by key, so the names are sorted and the check doesn't depend
  // on their order.
  const names = Object.values<{ name: string }>(list.mentions_data.Restaurant).map((r) => r.name);
  expect(names.toSorted()).toEqual(['Cat on the Counter Cafe', 'Podi & Brass']);

  await expect(page.getByRole('heading', { name: 'List settings' })).toBeHidden();
  // Whoever goes back is where it all began, and the list leads there.
  await page.getByRole('button', { name: 'Close' }).click();
  await page.goBack();
  // Scrolling up and looking are repeated without a pause between tries, as one turn of the wheel
  // may not reach the top.
  await expect(async () => {
    await page.mouse.wheel(0, -5000);
    await expect(page.getByText('Corners with cats')).toBeInViewport({ timeout: 500 });
  }).toPass({ intervals: [0] });
});
