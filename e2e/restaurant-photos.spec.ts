/*
 * Follows a post to a restaurant's page, adds a photo there and leafs through the food menu. The
 * locator `photo` means whichever tile comes first at the time: before the upload an older one,
 * afterwards the new one.
 */
import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

test('a photo that somebody adds leads the others, under their name', async ({ page }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('tab', { name: 'FEED' }).click();
  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByRole('textbox').fill('brass lamp');
  await page.getByRole('button', { name: /^Quiet corner/ }).click();
  await page.getByRole('link', { name: 'Podi & Brass' }).click();

  // What lies below the white header can't be pressed there.
  const photo = page.getByRole('button', { name: 'Photo', exact: true }).first();
  await photo.evaluate((tile) => tile.scrollIntoView());
  // Looks up what lies 99 pixels to the right of the tile's corner and 9 below it. False means
  // that something else, here the header, would receive the press.
  const isInReach = (tile: Element) => {
    const { x, y } = tile.getBoundingClientRect();
    return tile.contains(document.elementFromPoint(x + 99, y + 9));
  };
  await expect.poll(() => photo.evaluate(isInReach)).toBe(false);

  await page.getByRole('button', { name: 'ADD YOURS' }).click();
  // The wait begins before the press that opens the chooser, or the event could be missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Gallery' }).click();
  await (await chooser).setFiles('assets/images/coin_big.webp');
  await expect(page.getByText('Photo uploaded successfully')).toBeVisible();
  await photo.click();
  await expect(page.getByText('Priya Menon @')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();

  await page.getByRole('button', { name: /food menu/i }).click();
  await page.getByRole('button', { name: 'Next page' }).click();
  // The counter stands at the second page, of up to nine.
  await expect(page.getByText(/^2\/\d$/)).toBeVisible();
});
