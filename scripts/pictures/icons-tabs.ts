import { colorPalette } from '../../src/core/tables/colors';
import { phosphor, svg } from './material';
import type { Picture } from './picture';
import { silhouette } from './silhouette';

const SIZE = 36;

/**
 * The tab bar moves the yellow face of an icon apart from its lines, so each tab has a picture of
 * both. They belong to the bar alone and stand outside the registry.
 */
const icons = { home: 'house', food: 'bowl-food', feed: 'chats-circle', profile: 'user-circle' };

export const pictures: Picture[] = Object.entries(icons).flatMap(([tab, icon]) => {
  const lines = phosphor(icon, 'light', colorPalette.black, SIZE);
  const face = `<g transform="scale(${SIZE / 256})">${silhouette(lines, colorPalette.newYellow)}</g>`;
  return [
    { key: `${tab}Tab`, drawing: lines, file: `tabs/${tab}.webp` },
    { key: `${tab}TabFace`, drawing: face, file: `tabs/${tab}Face.webp` },
  ].map(({ drawing, ...picture }) => ({
    ...picture,
    width: SIZE,
    height: SIZE,
    draw: () => svg(SIZE, SIZE, drawing),
  }));
});
