import type { ContactsService } from './types';

/** No browser opens its address book to a page. */
export const contacts: ContactsService = {
  requestPermission: async () => 'none',
  read: async () => null,
};
