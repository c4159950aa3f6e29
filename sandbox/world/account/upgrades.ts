import type { Store } from '../store';
import { day } from '../time';
import type { World } from '../world';
import { perStore } from '../world';

type Check = keyof Store['requirements'] | 'tier';

const sentAt = perStore(() => new Map<Check, number>());

const accept = (store: Store, check: Check) => {
  if (check !== 'tier') store.requirements[check] = 'COMPLETED';
  else if (store.tier === 'BRONZE') {
    store.tier = 'SILVER';
    Object.assign(store.services, { QRPH: 'ACTIVE', TELCO: 'ACTIVE', WALLETS: 'ACTIVE' });
  }
};

/** Starts to check something that the owner has sent, such as a photo. The check takes a day. */
export const handIn = (world: World, store: Store, check: Check) => {
  if (check !== 'tier') store.requirements[check] = 'PROCESSING';
  sentAt(world, store).set(check, world.now());
};

/** Gives the store the next tier without a check. */
export const upgrade = (store: Store) => accept(store, 'tier');

/** Finishes the store's checks that began at least a day ago. Returns the store. */
export const checked = (world: World, store: Store) => {
  const sent = sentAt(world, store);
  for (const [check, at] of sent) {
    if (world.now() < at + day) continue;
    sent.delete(check);
    // If a test has set the result itself, the check doesn't change it.
    if (check === 'tier' || store.requirements[check] === 'PROCESSING') accept(store, check);
  }
  return store;
};
