import type { World } from './world/world';

/** What the page tells the app at start: below which address its world answers, and what a flow has changed. */
export const settingsOf = (world: World, origin: string): Record<string, unknown> => ({
  SERVICES_URL: `${origin}/world/${world.id}`,
  ...JSON.parse(process.env.STORELINE_SETTINGS ?? '{}'),
  ...world.settings,
});

/** The services answer in the language of the app that asks. */
export const inLanguage = (world: World, [filipino, english]: readonly [string, string]) =>
  settingsOf(world, '').DEFAULT_LANGUAGE === 'eng' ? english : filipino;
