import type { Store } from './store';
import { seedStores } from './stores';

/** Everything the back end remembers for one browser, so that flows run side by side without meeting. */
export class World {
  readonly stores: Store[] = seedStores();
  /** Laid over the app's own settings when it is opened in this world. */
  settings: Record<string, unknown> = {};
  /** Milliseconds by which this world's clock runs ahead. */
  clockAhead = 0;
  /** Each code differs from the one before, as in real life. */
  freshCodes = false;
  /** Feature flags that differ from the usual ones. */
  flags: Record<string, boolean> = {};
  /** Builds below this number have to be updated. */
  minimumBuild = 0;
  /** The newest version in the phone's store. */
  releasedVersion = '1.0.0';
  /** The phone as the services know it, whoever signs in on it. */
  device = { blocked: false, message: '', blockedTime: 0, blockedUntil: '', existing: true, whitelisted: false };
  /** Prize wheels turn up by themselves, over what the owner looks at. */
  wheels = true;
  /** The seed by which answers lack some of what they should hold; 0 for whole ones. */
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

/** "0" and ten digits, whatever prefix and separators a number comes with. */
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

/** The same for each store: `const inboxOf = perStore((world, store): Message[] => [welcome(store)])`. */
export const perStore = <T>(create: (world: World, store: Store) => T) => {
  const kept = perWorld(() => new Map<string, T>());
  return (world: World, store: Store): T => {
    const known = kept(world);
    if (!known.has(store.username)) known.set(store.username, create(world, store));
    return known.get(store.username) as T;
  };
};
