/** Flags that carry a value, and its form. The service may leave out any part. */
export interface FlagValues {
  'search-zero-state': {
    cuisines?: unknown[];
    feeds?: unknown[];
    restaurants?: unknown[];
    people?: unknown[];
  };
  /** Counted from 1. */
  media_category_position: number;
  favourites_onboarding: Record<string, unknown>;
  category_position: {
    categoriesDynamicPosition?: { first_position?: number; position_interval?: number };
    categoriesDynamicBackground?: string[];
  };
  'brand-video': {
    video_url?: string;
    thumbnail_url?: string;
    title?: string;
    description?: string;
  };
  'referral-copy': { 'share message'?: string };
}
