import type { World } from './world/world';

/** Contacts for the app, because a browser has none. Ben is already a customer. */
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

/** The settings that the page gives the app at the start: the address of its world, and the changes of a flow. */
export const settingsOf = (world: World, origin: string): Record<string, unknown> => ({
  SERVICES_URL: `${origin}/world/${world.id}`,
  DEPOSIT_ACCOUNT_NAME: 'Storeline Trading',
  DEPOSIT_ACCOUNT_NUMBER: '0041 8802 7713',
  PHONE_BOOK: phoneBook,
  ...JSON.parse(process.env.STORELINE_SETTINGS ?? '{}'),
  ...world.settings,
});

/** In the partners' editions, orders have no cart rules and no fees for early dates. */
export const isPartnerEdition = (world: World) => ['crumbo', 'nuro'].includes(String(settingsOf(world, '').edition));

export type Words = readonly [filipino: string, english: string];

/**
 * The services answer in the language of the app that asks. A text that isn't for owners exists in only one language.
 */
export const inLanguage = (world: World, words: Words | string) => {
  if (typeof words === 'string') return words;
  const { edition, DEFAULT_LANGUAGE = edition === 'nuro' ? 'eng' : 'ph' } = settingsOf(world, '');
  return words[DEFAULT_LANGUAGE === 'eng' ? 1 : 0];
};
