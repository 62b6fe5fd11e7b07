/** Holds "shown" once the person has closed the hint that restaurants can be tracked. */
export const COACHMARK_KEY = 'TrackRestaurantCoachmark';
