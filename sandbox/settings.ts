import type { World } from './world/world';

/** The contacts of a phone, which a browser hasn't got. Ben is a customer already. */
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

/** What the page tells the app at start: below which address its world answers, and what a flow has changed. */
export const settingsOf = (world: World, origin: string): Record<string, unknown> => ({
  SERVICES_URL: `${origin}/world/${world.id}`,
  DEPOSIT_ACCOUNT_NAME: 'Storeline Trading',
  DEPOSIT_ACCOUNT_NUMBER: '0041 8802 7713',
  PHONE_BOOK: phoneBook,
  ...JSON.parse(process.env.STORELINE_SETTINGS ?? '{}'),
  ...world.settings,
});

/** Partners' editions order without cart rules and fees for early dates. */
export const isPartnerEdition = (world: World) => ['crumbo', 'nuro'].includes(String(settingsOf(world, '').edition));

export type Words = readonly [filipino: string, english: string];

/** The services answer in the language of the app that asks. A text that isn't for owners has one form. */
export const inLanguage = (world: World, words: Words | string) => {
  if (typeof words === 'string') return words;
  const { edition, DEFAULT_LANGUAGE = edition === 'nuro' ? 'eng' : 'ph' } = settingsOf(world, '');
  return words[DEFAULT_LANGUAGE === 'eng' ? 1 : 0];
};
