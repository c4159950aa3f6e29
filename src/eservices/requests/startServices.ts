import { settleServices } from './settleServices';

/**
 * Runs at each signed-in start. The code of `loadServices` is loaded only here, so that the first screen doesn't wait
 * for it.
 */
export const startServices = async (isAgain: boolean) => {
  const { loadServices, loadMissedServices } = await import('./loadServices');
  await Promise.all([settleServices(), isAgain ? loadMissedServices() : loadServices()]);
};
