/*
 * Adds files to a post in several trips through the picker and checks which are taken, which are
 * refused with what message, and that the text written in between stays. The steps build on each
 * other: two photos from the first part leave room for three in the last.
 */
import { readFile } from 'node:fs/promises';

import type { FileChooser, Page } from '@playwright/test';

import { expect, inMumbai, signIn, skipTour, test } from './sandbox';

test.use(inMumbai);

const photo = (name: string) => `assets/images/${name}.webp`;

type Files = Parameters<FileChooser['setFiles']>[0];

async function pick(page: Page, files: Files): Promise<void> {
  // The wait begins before the click and is awaited after it. Begun later, it could miss the
  // event.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'View Gallery' }).click();
  await (await chooser).setFiles(files);
}

test('text and photos outlast a trip through the picker, which takes five', async ({ page }) => {
  await skipTour(page);
  await signIn(page, '9876543210');
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  await page.getByRole('button', { name: 'Create a post' }).click();

  // Browsers go by the name of a file.
  const text = { name: 'dosa.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('Crisp!') };
  const refusals: [Files, string][] = [
    ['package.json', 'Only photos and videos can be added.'],
    [text, 'This browser can’t show “dosa.jpg”.'],
  ];
  // After each refusal the picker is still open, so the next round can press the same button.
  for (const [files, refusal] of refusals) {
    await pick(page, files);
    await expect(page.getByText(refusal)).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
  }
  const read = async (name: string) => ({
    name,
    mimeType: 'image/webp',
    buffer: await readFile(photo(name)),
  });
  // One unreadable file doesn't cost the others their place: of three, two are added. They are the
  // same picture, which counts twice.
  await pick(page, [await read('coin_big'), text, await read('coin_big')]);
  await expect(page.getByText(refusals[1]![1])).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByLabel('1 of 2')).toBeVisible();

  const field = page.getByRole('textbox', { name: 'Type your post here...' });
  await field.fill('So many dishes');
  const addMore = page.getByRole('button', { name: 'Add photos and videos' });
  // Leaving the picker without a choice must keep the text too.
  await addMore.click();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(field).toHaveValue('So many dishes');

  await addMore.click();
  await expect(page.getByText('Add up to 3 photos or videos')).toBeVisible();
  const four = await Promise.all(['imgHeart', 'imgStar', 'imgEgg', 'imgClock'].map(read));
  // Six files for three places: the two unreadable ones take none, and of the four photos the last
  // is left out. With the two from before that makes five.
  await pick(page, [text, text, ...four]);
  await expect(page.getByText('Only the first 3 items were saved.')).toBeVisible();
  // Two messages can be open here, one for the unreadable files and one for the limit. A click
  // needs a single match, so `last` picks one, and the other is alone afterwards.
  await page.getByRole('button', { name: 'OK' }).last().click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByLabel('1 of 5')).toBeVisible();
  await expect(field).toHaveValue('So many dishes');
});
