/** What the engagement service keeps of a user. */
export interface EngagementUser {
  id: number | string;
  name?: string;
  country_code?: string;
  mobile?: string;
  email?: string;
  dob?: string | null;
}

/**
 * The first blank divides the name: 'A B C' gives 'A' and 'B C'. A single word gets an empty last
 * name, a missing name gives neither part.
 */
function getFirstAndLastName(name?: string): { firstName?: string; lastName?: string } {
  if (name === undefined) return {};
  const [firstName, ...others] = name.split(' ');
  return { firstName, lastName: others.join(' ') };
}

/**
 * Missing parts of the phone number count as empty text: '91' and '98' give '9198', no mobile
 * gives '91'. A null or empty date of birth becomes '' and is not parsed, which would give a wrong
 * or invalid date.
 */
export function getUserDataForCleverTap(user: EngagementUser) {
  const { firstName, lastName } = getFirstAndLastName(user.name);
  return {
    FirstName: firstName,
    LastName: lastName,
    Identity: user.id,
    Phone: `${user.country_code ?? ''}${user.mobile ?? ''}`,
    Email: user.email,
    DOB: user.dob ? new Date(user.dob) : '',
  };
}
