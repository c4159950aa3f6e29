import type { World } from './world/world';

/** What the page tells the app at start: below which address its world answers, and what a flow has changed. */
export const settingsOf = (world: World, origin: string): Record<string, unknown> => ({
  SERVICES_URL: `${origin}/world/${world.id}`,
  DEPOSIT_ACCOUNT_NAME: 'Storeline Trading',
  DEPOSIT_ACCOUNT_NUMBER: '0041 8802 7713',
  ...JSON.parse(process.env.STORELINE_SETTINGS ?? '{}'),
  ...world.settings,
});

export type Words = readonly [filipino: string, english: string];

/** The services answer in the language of the app that asks. A text that isn't for owners has one form. */
export const inLanguage = (world: World, words: Words | string) =>
  typeof words === 'string' ? words : words[settingsOf(world, '').DEFAULT_LANGUAGE === 'eng' ? 1 : 0];
