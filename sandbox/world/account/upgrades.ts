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

/** Takes what an owner has sent to be checked. The check takes a day. */
export const handIn = (world: World, store: Store, check: Check) => {
  if (check !== 'tier') store.requirements[check] = 'PROCESSING';
  sentAt(world, store).set(check, world.now());
};

/** Raises the tier at once, because nothing has to be checked. */
export const upgrade = (store: Store) => accept(store, 'tier');

/** The store with its current state. All checks that began a day ago or earlier are finished first. */
export const checked = (world: World, store: Store) => {
  const sent = sentAt(world, store);
  for (const [check, at] of sent) {
    if (world.now() < at + day) continue;
    sent.delete(check);
    // A flow may have set another result.
    if (check === 'tier' || store.requirements[check] === 'PROCESSING') accept(store, check);
  }
  return store;
};
