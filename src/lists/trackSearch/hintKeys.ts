/** Holds "shown" once the person has closed the hint that restaurants can be tracked. */
export const COACHMARK_KEY = 'TrackRestaurantCoachmark';

/** Holds "shown" once the person has seen where to track them. Until then the map of friends hints at it. */
export const ADD_RESTAURANT_COACH_MARK = 'AddRestaurantCoachMarkVisible';
