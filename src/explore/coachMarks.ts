/** Holds "shown" once the person has seen where friends are found. Until then the map hints at it. */
export const ADD_FRIEND_COACH_MARK = 'AddFriendCoachMarkVisible';
