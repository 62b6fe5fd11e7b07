/** Somebody in the address book, as it stands there. */
export interface PhoneContact {
  givenName: string;
  familyName: string;
  numbers: readonly string[];
}

/**
 * "refused": the person has just said no, to the system's own question. "denied": the system no longer
 * asks, and only its settings can change that. "none": there is no address book to open.
 */
export type ContactsPermission = 'granted' | 'refused' | 'denied' | 'none';

/**
 * The phone's address book. Whatever comes out of here is personal: it goes to our own backend when the
 * person shares it, and to no log.
 */
export interface ContactsService {
  /** Asks the person where the system still does. Never rejects. */
  requestPermission(): Promise<ContactsPermission>;
  /** Null when the address book can't be read, which is something else than an empty one. */
  read(): Promise<PhoneContact[] | null>;
}
