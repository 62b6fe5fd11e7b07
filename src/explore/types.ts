import {
  bit,
  flag,
  id,
  needed,
  number,
  or,
  personName,
  record,
  text,
  type Read,
} from '@/core/net/records';

/**
 * Somebody whom the person may follow, pin to their map or invite. Lists and searches name people in
 * different ways: `friends/rows/shownPerson` knows which.
 */
export interface ExploreFriend extends Read<typeof readExploreFriend> {}
export const readExploreFriend = record({
  id: needed(id),
  user_id: id,
  contact_user_id: id,
  /** Of a contact it is the one in the address book. */
  name: or(personName, ''),
  display_name: personName,
  /** Without the country code. */
  mobile: or(text, ''),
  image_url: text,
  /** Lists say the first, searches the second. */
  is_following: bit,
  followed_by_user: bit,
  is_pin: or(bit, 0),
  /** False for a contact who isn't a member yet. */
  profile_configured: or(flag, true),
  username: personName,
  total_follows: or(number, 0),
  total_been_to_count: or(number, 0),
  profile: record({
    username: personName,
    total_follows: or(number, 0),
    total_been_to_count: or(number, 0),
  }),
});
