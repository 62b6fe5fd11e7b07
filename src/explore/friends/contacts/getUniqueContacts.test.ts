/*
 * Checks that an address book becomes a flat list of digits-only numbers without repeats, in the
 * order of the book.
 */
import { getUniqueContacts } from './getUniqueContacts';

const contact = (givenName: string, familyName: string, ...numbers: string[]) => ({
  givenName,
  familyName,
  numbers,
});

test('each number is sent once, under the name that has it first', () => {
  // Amma's first number has the same digits as Asha's and drops out, while the form with (0) keeps
  // its zero and counts as another number. A contact without numbers leaves no entry.
  const book = [
    contact('Asha', 'Rao', '+91 98450-12345', '080 2222 1111'),
    contact('Amma', '', '919845012345', '(0)98450 12345'),
    contact('Nobody', 'Calls'),
    contact('', '', '1800'),
  ];
  expect(getUniqueContacts(book)).toEqual([
    { name: 'Asha Rao', phone_number: '919845012345' },
    { name: 'Asha Rao', phone_number: '08022221111' },
    { name: 'Amma', phone_number: '09845012345' },
    { name: 'Unknown', phone_number: '1800' },
  ]);
});
