/*
 * Follows the question about a delivered order from its appearance to the thanks, with five photos
 * made on the spot by sharp. It then reads the request that was sent, downloads each stored photo
 * to see that the place has been removed, and reloads to see that the question doesn't return. The
 * answer depends on the order in the freshly seeded sandbox.
 */
import sharp from 'sharp';

import { expect, signIn, skipTour, test } from './sandbox';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 12.9716, longitude: 77.6412 },
});
test.beforeEach(async ({ page }) => {
  await skipTour(page);
  // Nobody is asked before they have seen that restaurants can be tracked.
  await page.addInitScript(() => localStorage.setItem('TrackRestaurantCoachmark', 'shown'));
});

test('a delivered order is asked about once, rated with a photo, and thanked for', async ({
  page,
}) => {
  await signIn(page, '9876543210');
  const question = page.getByRole('heading', { name: /^How was .+\?$/ });
  await expect(question).toBeVisible();
  await page.getByRole('radio', { name: 'Loved it' }).click();

  await page.getByRole('button', { name: 'Add media' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Gallery' }).click();
  // One of each kind, each with the place where it was taken, and one that is named wrongly.
  const atHome = sharp('assets/images/imgHeartNew.webp')
    .withExif({ IFD3: { GPSLatitude: '12/1 58/1 0/1', GPSLatitudeRef: 'N' } })
    .withXmp('<x:xmpmeta xmlns:x="adobe:ns:meta/">12,58N</x:xmpmeta>');
  // Each `clone` starts from the same picture and metadata. `photo.png` really holds a JPEG, and
  // `red.webp` has its transparency filled, so WebP is there with and without it.
  const photos = {
    'heart.jpg': atHome.clone().jpeg(),
    'heart.png': atHome.clone().png(),
    'heart.webp': atHome.clone().webp(),
    'photo.png': atHome.clone().jpeg(),
    'red.webp': atHome.clone().flatten({ background: 'red' }).webp(),
  };
  await (
    await chooser
  ).setFiles(
    await Promise.all(
      Object.entries(photos).map(async ([name, photo]) => {
        // The type follows the name, not the content: `heart.jpg` becomes `image/jpeg`, while
        // `photo.png` is announced as `image/png` despite its JPEG bytes.
        const mimeType = `image/${name.split('.')[1]!.replace('jpg', 'jpeg')}`;
        return { name, mimeType, buffer: await photo.toBuffer() };
      }),
    ),
  );
  // The fifth photo must be there before sending, or the review could leave with fewer.
  await expect(page.getByRole('button', { name: 'Remove photo 5' })).toBeVisible();

  const review = page.waitForRequest(
    (request) => request.method() === 'POST' && request.url().endsWith('/v1/order_reviews'),
  );
  await page.getByRole('button', { name: 'SEND REVIEW TO RESTAURANT' }).click();
  await expect(page.getByText('Review submitted successfully!')).toBeVisible();
  await expect(question).toBeHidden();
  // What the review names can be seen there, but not where the photos were taken.
  const sent = (await review).postDataJSON().media_data;
  // The count comes first because the loop would pass over an empty list without checking
  // anything.
  expect(sent).toHaveLength(5);
  for (const photo of sent) {
    const seen = await (await page.request.get(photo.media_url)).body();
    // sharp leaves out `exif` and `xmp` where a picture has none, so both are undefined once the
    // metadata is gone.
    const { exif, xmp } = await sharp(seen).metadata();
    expect([exif, xmp]).toEqual([undefined, undefined]);
  }

  const nothing = page.waitForResponse(/\/v1\/order_reviews/);
  await page.reload();
  // The backend has nothing more to ask. Only after this answer does a hidden question mean
  // something; before it, the question might just not have come yet.
  expect(await (await nothing).json()).toEqual({ data: null });
  await expect(question).toBeHidden();
});
