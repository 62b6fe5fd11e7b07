import type { Author, FeedPost } from '@/core/store/socialTypes';
import type { RestaurantSocialDetails } from '@/restaurant/types';

import type { Sent } from '../sent';

/** A photo or video from somebody's own visit. */
interface OwnMedia {
  mimeType: string;
  media_url: string;
  mediaUrl: string;
  thumbnail_url: string | null;
}

/** A photo or video that somebody has added to the page. */
export interface SentAddedMedia {
  user_details: { id: number; name: string; image_url: string; profile: { username: string } };
  user_restaurant: {
    attribute_name: 'photos' | 'video';
    /** Addresses: a list for a photo. */
    attribute_value: string[] | { video_url: string; thumbnail_url: string | null };
    created_at: string;
  };
}

export type SentPost = Sent<Omit<FeedPost, 'list_mentions'>> & { user: Sent<Author> };

/** What comes in another form than the app keeps it. */
type Tidied = 'track_restaurant' | 'featured_data' | 'restaurant_medias';
/** Null where there is nothing to say. */
type Lacking =
  'list_type' | 'cuisines' | 'been_to_count' | 'contact_numbers' | 'google_maps_direction_link';

type Page = Sent<RestaurantSocialDetails>;

export type RestaurantPage = Omit<Page, Tidied | Lacking> & {
  [Name in Lacking]: Page[Name] | null;
} & {
  track_restaurant: {
    restaurant: { rating: string; comment: string };
    /** By their place. */
    media: Record<string, OwnMedia>;
  } | null;
  featured_data: SentPost[];
  restaurant_medias: {
    user_restaurant_media_detail: SentAddedMedia[];
    post_restaurant_photos_detail: SentPost[];
  } | null;
};
