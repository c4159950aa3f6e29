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

/** Takes what an owner has sent. Somebody looks at it within a day. */
export const handIn = (world: World, store: Store, check: Check) => {
  if (check !== 'tier') store.requirements[check] = 'PROCESSING';
  sentAt(world, store).set(check, world.now());
};

/** Raises the tier at once: there is nothing left to look at. */
export const upgrade = (store: Store) => accept(store, 'tier');

/** The store as it stands now that everything of yesterday has been looked at. */
export const checked = (world: World, store: Store) => {
  const sent = sentAt(world, store);
  for (const [check, at] of sent) {
    if (world.now() < at + day) continue;
    sent.delete(check);
    // Somebody may have decided otherwise.
    if (check === 'tier' || store.requirements[check] === 'PROCESSING') accept(store, check);
  }
  return store;
};
