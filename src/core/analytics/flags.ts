/** Feature flags: the app's key and the name at the flag service. */
export const FEATURE_FLAG_KEY = {
  search_zero_state: 'search-zero-state',
  media_category_position: 'media_category_position',
  video_menu: 'video-menu',
  new_select_outlet: 'new_select_outlet',
  force_login: 'force_login',
  show_onboarding: 'show_onboarding',
  favourites_onboarding: 'favourites_onboarding',
  social_discovery: 'social_discovery',
  dynamic_category: 'dynamic_category',
  uxcam_enabled: 'uxcam_enabled',
  coachmarks: 'coachmarks',
  serviceability_coachmark: 'serviceability_coachmark',
  gifting: 'gifting',
  category_position: 'category_position',
  brand_video: 'brand-video',
  upsells_on_menu: 'upsells_on_menu',
  home_page: 'home-page',
  referral: 'referral-copy',
  referral_on_home: 'referral_on_home',
  home_media_category: 'home_media_category',
  in_app_notification_clicked: 'in_app_notification_clicked',
} as const;

/**
 * The union of the names at the flag service, not of the keys: 'home-page' belongs to it,
 * 'home_page' doesn't. It rests on the `as const` above; without that it would widen to `string`,
 * and `isFlagOn` would accept a misspelt flag. A flag added to the table is part of it at once.
 */
export type FlagName = (typeof FEATURE_FLAG_KEY)[keyof typeof FEATURE_FLAG_KEY];
