import type { Store } from './store';
import { seedStores } from './stores';

/**
 * Everything that the back end remembers for one browser. Flows can run side by side, because each has a world of its
 * own.
 */
export class World {
  readonly stores: Store[] = seedStores();
  /** These replace the app's own settings when the app opens in this world. */
  settings: Record<string, unknown> = {};
  /** Milliseconds by which this world's clock runs ahead. */
  clockAhead = 0;
  /** If true, each code differs from the one before, as in real life. Otherwise all codes are the same. */
  freshCodes = false;
  /** Feature flags that differ from the usual ones. */
  flags: Record<string, boolean> = {};
  /** Builds below this number have to be updated. */
  minimumBuild = 0;
  /** The newest version in the phone's store. */
  releasedVersion = '1.0.0';
  /** The phone as the services know it. It is the same for all owners who sign in on it. */
  device = { blocked: false, message: '', blockedTime: 0, blockedUntil: '', existing: true, whitelisted: false };
  /** If true, prize wheels open by themselves over the current screen. */
  wheels = true;
  /** The seed that decides which parts are missing from answers. With 0, answers are whole. */
  untidy = Number(process.env.STORELINE_UNTIDY ?? 0);
  private lastId = 0;

  constructor(readonly id: string) {}

  readonly startedAt = Date.now();
  now = () => Date.now() + this.clockAhead;

  /** A new id, the same in each run of one flow. */
  newId = (prefix = '') => `${prefix}${100_000 + ++this.lastId}`;

  storeByMobile = (mobile: unknown) => this.stores.find((store) => store.mobile === localNumber(mobile));
}

export const noAccount = ['Walang account sa number na ito.', 'There is no account with this number.'] as const;

/** Changes a number with any prefix and separators to "0" and ten digits. */
export const localNumber = (mobile: unknown) =>
  `0${String(mobile ?? '')
    .replace(/\D/g, '')
    .slice(-10)}`;

/** What one service keeps in each world: `const cartsOf = perWorld(() => new Map<string, Cart>())`. */
export const perWorld = <T>(create: (world: World) => T) => {
  const kept = new WeakMap<World, T>();
  return (world: World): T => {
    if (!kept.has(world)) kept.set(world, create(world));
    return kept.get(world) as T;
  };
};

/** What one service keeps for each store: `const inboxOf = perStore((world, store): Message[] => [welcome(store)])`. */
export const perStore = <T>(create: (world: World, store: Store) => T) => {
  const kept = perWorld(() => new Map<string, T>());
  return (world: World, store: Store): T => {
    const known = kept(world);
    if (!known.has(store.username)) known.set(store.username, create(world, store));
    return known.get(store.username) as T;
  };
};
