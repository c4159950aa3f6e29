import type { World } from './world/world';

/**
 * The contacts of the phone. The app gets them from here, because a browser has no contacts. Ben is already a customer
 * of the store.
 */
const phoneBook = [
  ['Ana Liza', 'Bautista', '+63 917 555 0188', '0998 555 0142'],
  ['Arnel', 'Macaraeg', '(0917) 555-0111'],
  ['Ben', 'Aguila', '+639185550100'],
  ['Boyet', 'Boyet', '09175550122'],
  ['Tita Cora', 'Evangelista-Villanueva', '0917 555 0133'],
  ['Mila', 'Santos'],
  ['Barangay', 'Hotline', '8-555'],
].map(([givenName, familyName, ...numbers]) => ({
  givenName,
  familyName,
  phones: numbers.map((number) => ({ number })),
}));

/** The settings that the page hands to the app. A test can change them in `world.settings`. */
export const settingsOf = (world: World, origin: string): Record<string, unknown> => ({
  SERVICES_URL: `${origin}/world/${world.id}`,
  DEPOSIT_ACCOUNT_NAME: 'Storeline Trading',
  DEPOSIT_ACCOUNT_NUMBER: '0041 8802 7713',
  PHONE_BOOK: phoneBook,
  ...JSON.parse(process.env.STORELINE_SETTINGS ?? '{}'),
  ...world.settings,
});

/** Some editions of the app belong to partners. Their orders have no cart rules and no fee for an early delivery. */
export const isPartnerEdition = (world: World) => ['crumbo', 'nuro'].includes(String(settingsOf(world, '').edition));

export type Words = readonly [filipino: string, english: string];

/** Chooses the text in the app's language. Texts that owners never read are in one language only. */
export const inLanguage = (world: World, words: Words | string) => {
  if (typeof words === 'string') return words;
  const { edition, DEFAULT_LANGUAGE = edition === 'nuro' ? 'eng' : 'ph' } = settingsOf(world, '');
  return words[DEFAULT_LANGUAGE === 'eng' ? 1 : 0];
};
