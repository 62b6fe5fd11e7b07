/*
 * Builds a complete person record from an id, a mobile number and whatever else is known.
 */
import type { Person } from '../../records/people';

/** A person with nothing but what is given. */
export function person(fields: Pick<Person, 'id' | 'mobile'> & Partial<Person>): Person {
  // Given fields come last, so they win over these defaults, even over the `displayName` taken
  // from `name`.
  return {
    name: '',
    email: '',
    dateOfBirth: null,
    username: '',
    displayName: fields.name ?? '',
    bio: '',
    instagram: '',
    imageUrl: '',
    referralCode: '',
    blocked: null,
    tokens: [],
    welcomeCode: '',
    referrals: [],
    following: [],
    pinned: [],
    contacts: null,
    addresses: [],
    wishlist: [],
    beenTo: [],
    savedMethods: [],
    pushToken: '',
    isRemoved: false,
    ...fields,
  };
}
