import type { PhoneContact } from '@/platform/contacts/types';

/** One number of somebody in the address book. */
export interface ContactEntry {
  name: string;
  /** Digits only. */
  phone_number: string;
}

/** Each number once, under the name that has it first. */
export function getUniqueContacts(book: readonly PhoneContact[]): ContactEntry[] {
  const names = new Map<string, string>();
  for (const { givenName, familyName, numbers } of book) {
    const name = [givenName, familyName].filter(Boolean).join(' ') || 'Unknown';
    for (const number of numbers) {
      const digits = number.replace(/\D/g, '');
      if (!names.has(digits)) names.set(digits, name);
    }
  }
  return [...names].map(([digits, name]) => ({ name, phone_number: digits }));
}
