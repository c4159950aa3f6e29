import type { Store } from './store';
import { seedStores } from './stores';

/**
 * All data of the sandbox for one browser or test: the stores, their orders, the prices and the clock. Each test has a
 * world of its own, so tests can run side by side.
 */
export class World {
  readonly stores: Store[] = seedStores();
  /** Settings of the app that a test has changed. The app uses them from its next start. */
  settings: Record<string, unknown> = {};
  /** How many milliseconds the clock of this world is ahead of the real time. */
  clockAhead = 0;
  /** True if each one-time code for an owner is different. Otherwise all one-time codes are the same. */
  freshCodes = false;
  /** The feature flags that a test has changed. */
  flags: Record<string, boolean> = {};
  /** The app asks for an update if its build number is lower than this. */
  minimumBuild = 0;
  /** The version that the phone's app store offers. */
  releasedVersion = '1.0.0';
  /** What the services know about the phone. This is the same for all owners who sign in on the phone. */
  device = { blocked: false, message: '', blockedTime: 0, blockedUntil: '', existing: true, whitelisted: false };
  /** True if prize wheels open by themselves over the current screen. Tests turn this off by default. */
  wheels = true;
  /** If this isn't 0, parts are missing from the answers, as in real life. The number decides which parts. */
  untidy = Number(process.env.STORELINE_UNTIDY ?? 0);
  private lastId = 0;

  constructor(readonly id: string) {}

  readonly startedAt = Date.now();
  now = () => Date.now() + this.clockAhead;

  /** Makes an id. If a test runs again, it gets the same ids. */
  newId = (prefix = '') => `${prefix}${100_000 + ++this.lastId}`;

  storeByMobile = (mobile: unknown) => this.stores.find((store) => store.mobile === localNumber(mobile));
}

export const noAccount = ['Walang account sa number na ito.', 'There is no account with this number.'] as const;

/** Writes a phone number as "0" and ten digits: "+63 917 123 4567" becomes "09171234567". */
export const localNumber = (mobile: unknown) =>
  `0${String(mobile ?? '')
    .replace(/\D/g, '')
    .slice(-10)}`;

/** Data that a service keeps, separately for each world: `const cartsOf = perWorld(() => new Map<string, Cart>())`. */
export const perWorld = <T>(create: (world: World) => T) => {
  const kept = new WeakMap<World, T>();
  return (world: World): T => {
    if (!kept.has(world)) kept.set(world, create(world));
    return kept.get(world) as T;
  };
};

/**
 * Data that a service keeps for each store: `const inboxOf = perStore((world, store): Message[] => [welcome(store)])`.
 */
export const perStore = <T>(create: (world: World, store: Store) => T) => {
  const kept = perWorld(() => new Map<string, T>());
  return (world: World, store: Store): T => {
    const known = kept(world);
    if (!known.has(store.username)) known.set(store.username, create(world, store));
    return known.get(store.username) as T;
  };
};
