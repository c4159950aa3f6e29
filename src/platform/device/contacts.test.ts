import { readContacts } from './contacts';

const mockContacts = [
  { givenName: 'Ana', middleName: 'Liza', familyName: 'Cruz', suffix: 'Jr.' },
  { givenName: 'Nena', middleName: null, familyName: null, suffix: null },
];
jest.mock('expo-contacts', () => ({
  ContactField: { GIVEN_NAME: 'givenName', MIDDLE_NAME: 'middleName', FAMILY_NAME: 'familyName', SUFFIX: 'suffix' },
  Contact: {
    /** Like the phone, gives only the parts that were asked for. */
    getAllDetails: async (fields: readonly string[]) =>
      mockContacts.map((contact) =>
        Object.fromEntries(Object.entries(contact).filter(([key]) => fields.includes(key))),
      ),
  },
}));

test('a contact keeps all words of its name', async () => {
  const names = (await readContacts()).map(({ givenName, familyName }) => [givenName, familyName]);
  expect(names).toEqual([
    ['Ana Liza', 'Cruz Jr.'],
    ['Nena', ''],
  ]);
});
