/*
 * Asks for access to the address book and reads names and numbers from it, turning failures into
 * values: a rejected request becomes "denied", a failed read null.
 */
import { Contact, ContactField, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';
import { Platform } from 'react-native';

import type { ContactsPermission, ContactsService } from './types';

const FIELDS = [ContactField.GIVEN_NAME, ContactField.FAMILY_NAME, ContactField.PHONES] as const;

async function ask(): Promise<ContactsPermission> {
  // iOS asks once, and tells only before that whether it will.
  const isAsked = Platform.OS === 'ios' && (await getPermissionsAsync()).canAskAgain;
  // Access to some of the contacts counts as granted.
  const { granted } = await requestPermissionsAsync();
  if (granted) return 'granted';
  // On iOS, a system that could still ask beforehand has just been told no; one that couldn't has
  // shown no question.
  return isAsked ? 'refused' : 'denied';
}

export const contacts: ContactsService = {
  requestPermission: () => ask().catch(() => 'denied'),
  async read() {
    try {
      const found = await Contact.getAllDetails(FIELDS);
      // Missing names become empty strings, and a phone entry without a number adds nothing to the
      // list.
      return found.map(({ givenName, familyName, phones }) => ({
        givenName: givenName ?? '',
        familyName: familyName ?? '',
        numbers: phones.flatMap(({ number }) => number ?? []),
      }));
    } catch {
      return null;
    }
  },
};
