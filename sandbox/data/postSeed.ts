import type { PostType } from '@/core/store/socialTypes';

import type { Locality } from './places';

/** A file of a review or post, as the app names it after it was uploaded. */
export interface SentMedia {
  media_name: string;
  media_type: string;
  media_url: string;
}

/** A photo or video as posts and comments show it. */
export interface PostMedia extends SentMedia {
  mime: string | null;
  /** Of an uploaded video nobody has made one. */
  thumbnail_url: string | null;
}

/** A post that was there before anybody signed in. */
export interface PostSeed {
  id: number;
  slug: string;
  type: PostType;
  author: number;
  /** Names of restaurants stand in it as `<!Restaurant-12>`. Of a list it is the name. */
  body: string;
  /** Places to eat that are named in a post, gathered in a list, or recommended for a question, the favourite first. */
  restaurants: readonly number[];
  media: readonly PostMedia[];
  /** How many photos that suit the text come with it. */
  photos: number;
  tags: readonly string[];
  /** Keys of the kitchens that it is about. */
  kitchens: readonly string[];
  quarter: Locality;
  likes: number;
  comments: number;
  views: number;
  hoursOld: number;
  /** Of a list: what its author says about it, and about some of its restaurants, by their numbers. */
  list?: { description: string; notes: ReadonlyMap<number, string> };
}

export const slugOf = (id: number, body: string): string => {
  const words = body
    .replace(/<[^>]*>/g, '')
    .toLowerCase()
    .match(/[a-z]+/g);
  return [id, ...(words ?? ['post']).slice(0, 5)].join('-');
};

export const photo = (address: string): PostMedia => ({
  media_type: 'image',
  mime: 'image/webp',
  media_url: address,
  media_name: address.split('/').at(-1)!,
  thumbnail_url: address,
});
