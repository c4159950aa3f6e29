import { settleServices } from './settleServices';

/** What the services do at each signed-in start, with code that no first screen waits for. */
export const startServices = async (isAgain: boolean) => {
  const { loadServices, loadMissedServices } = await import('./loadServices');
  await Promise.all([settleServices(), isAgain ? loadMissedServices() : loadServices()]);
};
