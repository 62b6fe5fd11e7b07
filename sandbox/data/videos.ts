/*
 * Keeps a fixed table of short videos and answers three questions from it: which dishes a video
 * shows, which videos suit a kitchen, and where a video's file lies on disk. The name in the table
 * is the link between them, as it forms the media name, the addresses and the file name.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';

import type { PostMedia } from './postSeed';

const FOLDER = join(__dirname, '../pictures/videos');

/** Short videos, the kitchens that they could have been filmed in, and the dishes that they show. */
const FILMED: readonly (readonly [name: string, kitchens: string, dishes: string])[] = [
  ['biryani-opened', 'biryani', 'chicken-biryani'],
  ['chai-poured', 'beverages, parsi', 'masala-chai'],
  ['coffee-by-the-leaf', 'south-indian', 'filter-coffee'],
  ['dosa-end-to-end', 'south-indian', 'masala-dosa, idli-sambar, filter-coffee'],
  ['kebabs-on-the-coals', 'kebab, north-indian', 'tandoori-chicken, malai-tikka'],
  ['momos-from-the-steamer', 'momos', 'steamed-momos'],
  ['one-evening-three-plates', 'maharashtrian', 'vada-pav, pav-bhaji, misal-pav'],
  ['pani-puri-round', 'street-food', 'pani-puri'],
  ['pizza-out-of-the-oven', 'pizza', 'pizza-margherita'],
  ['ramen-close-up', 'japanese', 'ramen'],
  ['sweet-things', 'desserts', 'ice-cream, gulab-jamun, brownie'],
  ['thali-tour', 'thali', 'gujarati-thali'],
];

/** The dishes that a video shows. */
export const filmedIn = ({ media_name }: PostMedia): string[] =>
  FILMED.find(([name]) => media_name === `${name}.mp4`)?.[2].split(', ') ?? [];

/**
 * Compares whole keys after splitting, so "indian" matches nothing, while "south-indian" gives two
 * videos. A kitchen without videos gives an empty array.
 */
export const videosOf = (kitchen: string): PostMedia[] =>
  FILMED.filter(([, kitchens]) => kitchens.split(', ').includes(kitchen)).map(([name]) => ({
    media_type: 'video',
    media_url: `/pictures/videos/${name}.mp4`,
    media_name: `${name}.mp4`,
    mime: 'video/mp4',
    thumbnail_url: `/pictures/videos/${name}.webp`,
  }));

/** The file of a video ("mp4") or of its still ("webp"). */
export function videoFile(name: string, ending: 'mp4' | 'webp'): string | undefined {
  const file = join(FOLDER, `${name}.${ending}`);
  // A name outside the table gives undefined whatever lies on disk, and so does a listed one whose
  // file is missing.
  return FILMED.some(([one]) => one === name) && existsSync(file) ? file : undefined;
}
