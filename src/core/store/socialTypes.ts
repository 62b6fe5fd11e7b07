import type { Id } from './types';

/** What the social side shares through the store; extended as the records of `types.ts` are. */

export type PostType = 'simple_post' | 'list' | 'question';

export interface FeedPost {
  id: number;
  slug: string;
  post_type: PostType;
  body: string;
}

/** The list that is being made or edited: a draft, or a saved list as the server sent it. */
export interface ListDraft {
  post_type: 'list';
  body: string;
  description?: string;
  /** Empty until the list is saved. */
  lat: number | '';
  lon: number | '';
  slug?: string;
  tag_names: string[];
  is_public: boolean;
  list_mentions?: { Restaurant: Record<string, unknown> };
}

export interface SelectedRestaurant {
  id: Id;
  name: string;
}

/** The restaurant that a save or a track is about, as its writer had it. */
export interface SaveRestaurantTarget {
  id: Id;
  restaurant_id?: Id;
  /** A place of the map service that isn't known as a restaurant yet. */
  place_id?: string;
  merchant_id?: Id;
  name?: string;
}

export type SaveAction = 'Save' | 'Unsave' | 'Track';

export interface SaveListRequest {
  action: SaveAction;
}

/** Tells every wishlist button of a restaurant what just became of it. */
export interface SavedRestaurant {
  id: Id;
  action: SaveAction;
}

/** The update of a list that waits until its restaurant is recorded as visited. */
export interface PendingListSave {
  id: number;
  slug: string;
  requestData: Record<string, unknown>;
}

export interface TrackedRestaurant {
  restaurant_id?: Id;
  place_id?: string;
}

/** Likes and comments of this run. */
export interface SessionInteraction {
  simplePost: number;
  recco: number;
}

export interface AddNotePopupState {
  visible: boolean;
  merchantId: Id;
  merchantName: string;
  note: string;
  noteId: Id;
  slug?: string;
  postId?: Id;
  userId?: Id;
}

/** A photo or video picked for a post. */
export interface PickedMedia {
  fileName: string;
  path?: string;
  url?: string;
  type?: string;
  isExceedingSize?: boolean;
}

export interface UploadedMedia {
  media_url: string;
  media_type: string;
}
