import { pagePaths, servicePaths } from '@/contract/services';
import type { World } from './world/world';

/** The app's settings for a world: where everything answers, and what a flow has laid over it. */
export const settingsOf = (world: World, origin: string): Record<string, unknown> => {
  const home = (path: string) => (path.startsWith('/pictures') ? origin : `${origin}/world/${world.id}`);
  const addresses = Object.entries({ ...servicePaths, ...pagePaths }).map(([name, path]) => [name, home(path) + path]);
  return { ...Object.fromEntries(addresses), ...JSON.parse(process.env.STORELINE_SETTINGS ?? '{}'), ...world.settings };
};
