import { existsSync } from 'node:fs';
import { join } from 'node:path';

import type { PostMedia } from '../records';

const FOLDER = join(__dirname, '../pictures/videos');

/** Short videos, and the kitchens that they could have been filmed in. */
const FILMED: readonly (readonly [name: string, ...kitchens: string[]])[] = [
  ['biryani-opened', 'biryani'],
  ['chai-poured', 'beverages', 'parsi'],
  ['coffee-by-the-leaf', 'south-indian'],
  ['dosa-end-to-end', 'south-indian'],
  ['kebabs-on-the-coals', 'kebab', 'north-indian'],
  ['momos-from-the-steamer', 'momos'],
  ['one-evening-three-plates', 'maharashtrian'],
  ['pani-puri-round', 'street-food'],
  ['pizza-out-of-the-oven', 'pizza'],
  ['ramen-close-up', 'japanese'],
  ['sweet-things', 'desserts'],
  ['thali-tour', 'thali'],
];

export const videosOf = (kitchen: string): PostMedia[] =>
  FILMED.filter(([, ...kitchens]) => kitchens.includes(kitchen)).map(([name]) => ({
    media_type: 'video',
    media_url: `/pictures/videos/${name}.mp4`,
    media_name: `${name}.mp4`,
    mime: 'video/mp4',
    thumbnail_url: `/pictures/videos/${name}.webp`,
  }));

/** The file of a video ("mp4") or of its still ("webp"). */
export function videoFile(name: string, ending: 'mp4' | 'webp'): string | undefined {
  const file = join(FOLDER, `${name}.${ending}`);
  return FILMED.some(([one]) => one === name) && existsSync(file) ? file : undefined;
}
