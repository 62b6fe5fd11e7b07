import type { Restaurant } from './restaurants';

/*
 * Addresses of pictures, without the host: it is put in front of them when a reply goes out.
 */

export const picture = (kind: string, name: string): string => {
  const file = name
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
  return `/pictures/${kind}/${file}.webp`;
};

/** A restaurant shows the dish that it is proud of. */
export const restaurantPicture = ({ kitchen, look }: Restaurant): string =>
  picture('dishes', kitchen.dishes[look]![0]);
