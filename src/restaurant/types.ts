import {
  anyRecord,
  asSent,
  flag,
  id,
  listOf,
  mapOf,
  needed,
  number,
  oneOf,
  or,
  personName,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/net/records';
import {
  readAuthor,
  readFeedPost,
  readPostMedia,
  type Author,
  type FeedPost,
  type PostMediaItem,
} from '@/core/store/socialTypes';
import type { Id, PageId } from '@/core/store/types';

/** A photo or video of the person's own: as the page of a restaurant names its fields, or as it was sent. */
const readOwnFile: Reader<PostMediaItem | undefined> = (sent) => {
  const { mimeType, mediaUrl, media_type, media_url, thumbnail_url } = anyRecord(sent) ?? {};
  return readPostMedia({
    media_url: media_url ?? mediaUrl,
    media_type: (media_type ?? mimeType) === 'video' ? 'video' : 'image',
    thumbnail_url,
  });
};
/** A list, or a map. */
const readOwnMedia = (sent: unknown): PostMediaItem[] =>
  listOf(readOwnFile)(Object.values(sent ?? {}))!;

/** What somebody noted about their visit. With a rating they have been there. */
export type RestaurantTrack = Read<typeof readRestaurantTrack>;
const readRestaurantTrack = record({
  restaurant: record({ rating: oneOf('liked', 'neutral', 'disliked', 'no_rating'), comment: text }),
  media: readOwnMedia,
});

const readFriendsExperience = record({
  friends: or(
    listOf(record({ id: needed(id), display_name: or(personName, ''), image_url: text })),
    [],
  ),
  friends_avg_rating: number,
  total_friends: or(number, 0),
});

const pageNumber: Reader<PageId<number> | undefined> = number;

/** What the rating of a restaurant follows from, wherever it shows. */
export const ratedFields = {
  id: needed(pageNumber),
  name: or(text, ''),
  /** "been_to" or "wishlist". Empty for neither. */
  list_type: or(text, ''),
  /** "All outlets" stands for a whole chain. */
  locality: or(text, ''),
  /** Kilometres from where the person is. */
  distance: text,
  /** 0 is a cost, too. */
  cost_for_two: number,
  cuisines: or(listOf(text), []),
  /** How many restaurants the person has rated so, by `RATING_ID`. */
  been_to_count: or(mapOf(number), {}),
  match_score: number,
  personalised_score: number,
  track_restaurant: readRestaurantTrack,
  friends_experience_details: readFriendsExperience,
};
/** A photo or video that somebody added to the page of a restaurant. */
export interface AddedMedia extends PostMediaItem {
  user: Author;
  /** ISO date. */
  created_at?: string;
}

const readAddedMediaFields = record({
  user_details: needed(
    record({
      id: needed(id),
      name: personName,
      image_url: text,
      profile: record({ username: personName }),
    }),
  ),
  user_restaurant: needed(
    record({
      /** "photos", or something else for a video. */
      attribute_name: text,
      /** The addresses of a photo, or those of a video and its still picture. */
      attribute_value: asSent,
      created_at: text,
    }),
  ),
});
const readAddedMedia: Reader<AddedMedia | undefined> = (sent) => {
  const added = readAddedMediaFields(sent);
  if (!added) return undefined;
  const { attribute_name, attribute_value: value, created_at } = added.user_restaurant;
  const { profile, ...details } = added.user_details;
  const user = readAuthor({ ...details, username: profile?.username });
  const video = anyRecord(value);
  const media = readPostMedia(
    attribute_name === 'photos'
      ? { media_type: 'image', media_url: listOf(text)(value)?.[0] }
      : { media_type: 'video', media_url: video?.video_url, thumbnail_url: video?.thumbnail_url },
  );
  return media && user && { ...media, user, created_at };
};

/** A post that shows the restaurant. Its type may be missing. */
const readPhotoPost: Reader<FeedPost | undefined> = (sent) =>
  readFeedPost({ post_type: 'simple_post', ...anyRecord(sent) });

/** Photos and videos of a restaurant, by where they come from. */
const readRestaurantMedias = record({
  user_restaurant_media_detail: or(listOf(readAddedMedia), []),
  post_restaurant_photos_detail: or(listOf(readPhotoPost), []),
});

/** A menu as pictures of its pages. */
export type PicturedMenu = Read<typeof readPicturedMenu>;
const readPicturedMenu = record({
  id: needed(id),
  name: or(text, ''),
  images: or(listOf(record({ link: text })), []),
});

/** Cuisines or a cost that people added. Until a moderator approves them nobody sees the value. */
export type CommunityDetail = Read<typeof readCommunityDetail>;
const readCommunityDetail = record({
  attribute_name: needed(oneOf('cuisines', 'cost_for_two')),
  /** Names of cuisines, or rupees. */
  attribute_value: (sent): string | string[] => text(sent) ?? listOf(text)(sent) ?? [],
  approved: or(flag, false),
});

/** What the platform and its people know about a restaurant. */
export interface RestaurantSocialDetails extends Read<typeof readRestaurantDetails> {}
export const readRestaurantDetails = record({
  ...ratedFields,
  full_address: or(text, ''),
  image_url: text,
  user_restaurants: or(listOf(readCommunityDetail), []),
  /** Missing for a restaurant that doesn't sell on the platform. */
  merchant_id: id,
  merchant_info: record({
    available_on_consumer_app: flag,
    /** Where it takes orders on the web. */
    morsle_url: text,
    chain_id: id,
  }),
  all_outlet_location: or(listOf(record({ id: needed(pageNumber), locality: or(text, '') })), []),
  google_maps_direction_link: or(text, ''),
  /** "111, 222" */
  contact_numbers: or(text, ''),
  is_saved: flag,
  offers: or(listOf(record({ id: needed(id), title: needed(text) })), []),
  post_tags_with_count: or(
    listOf(record({ id: needed(id), name: needed(text), count: or(number, 0) })),
    [],
  ),
  featured_data: or(listOf(readFeedPost), []),
  menus: or(listOf(readPicturedMenu), []),
  restaurant_medias: readRestaurantMedias,
});

export type Outlet = RestaurantSocialDetails['all_outlet_location'][number];

export type RatedRestaurant = Pick<RestaurantSocialDetails, keyof typeof ratedFields>;

/** What a friend thinks of a restaurant. */
export type FriendRating = Read<typeof readFriendRating>;
const readFriendRating = record({
  id: needed(id),
  display_name: or(personName, ''),
  username: or(personName, ''),
  image_url: text,
  total_been_to_count: id,
  personalised_score: number,
});
export const readFriendRatings = record({
  results: needed(listOf(readFriendRating)),
  has_next_page: or(flag, false),
});

/** What people add to the page of a restaurant. */
export type Contribution =
  | { attribute_name: 'cuisines'; attribute_value: Id[] }
  /** The digits as they were typed. */
  | { attribute_name: 'cost_for_two'; attribute_value: string };
