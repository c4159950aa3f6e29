type RouteTable = Readonly<Record<string, Readonly<Record<string, string>>>>;

export interface Destination {
  name: string;
  params?: object;
}

export interface NestedParams {
  screen?: string;
  params?: object;
}

/** What the stack itself was asked to open is no business of its screens. */
export const withoutWay = (params: object | undefined) => {
  const { screen, params: inner, pop, initial, ...own } = (params ?? {}) as Record<string, unknown>;
  return own;
};

let stacks: RouteTable = {};

/** The app hands over its stacks, once before the first screen. */
export const connectRoutes = (table: RouteTable) => {
  stacks = table;
};

/** The tabs that are there now: which ones a store has changes while the app runs. */
export const connectTabs = (App: RouteTable[string]) => {
  stacks = { ...stacks, App };
};

const isTab = (name: string) => name in (stacks.App ?? {});

/**
 * The routes to pass from the top of the signed-in app down to `name`; the shortest way wins. For a name that several
 * stacks have, whoever comes from outside of them says which one.
 */
const wayTo = (name: string) => {
  const seen = new Set(['SignedIn']);
  let level = [{ stack: 'SignedIn', way: [] as string[] }];
  while (level.length) {
    const holder = level.find(({ stack }) => name in (stacks[stack] ?? {}));
    if (holder) return [...holder.way, name];
    level = level.flatMap(({ stack, way }) =>
      Object.entries(stacks[stack] ?? {})
        .filter(([, target]) => target in stacks && !seen.has(target) && seen.add(target))
        .map(([route, target]) => ({ stack: target, way: [...way, route] })),
    );
  }
};

/** The stack that a route shows, when all its places agree on one. */
const stackBehind = (name: string) => {
  const targets = new Set(Object.values(stacks).flatMap((routes) => (name in routes ? [routes[name]!] : [])));
  const [target] = targets;
  return targets.size === 1 && target !== undefined ? stacks[target] : undefined;
};

/**
 * An open stack goes back to the screen that is asked for instead of adding a copy, on every level. A tab opened at
 * one of its inner screens has its first screen below it.
 */
const revisiting = (name: string, params?: NestedParams): object | undefined =>
  typeof params?.screen !== 'string'
    ? params
    : {
        ...params,
        pop: true,
        ...(isTab(name) && { initial: false }),
        ...(params.params && { params: revisiting(params.screen, params.params) }),
      };

const isKnown = (name: string, params?: NestedParams): boolean =>
  wayTo(name) !== undefined || (typeof params?.screen === 'string' && isKnown(params.screen, params.params));

/**
 * Where a route is found from a place that reaches the routes of `isReachable` (those of its own stack and of the
 * stacks around it). Routes inside other tabs and stacks get their whole way written out.
 */
export const findDestination = ({ name, params }: Destination, isReachable: (name: string) => boolean): Destination => {
  const { screen, params: inner } = (params ?? {}) as NestedParams;
  const way = isReachable(name) ? [name] : wayTo(name);
  const stack = stackBehind(name);
  const isElsewhere = typeof screen === 'string' && (!way || (stack ? !(screen in stack) : screen === name));
  if (isElsewhere && (screen === name || isKnown(screen, inner))) {
    return findDestination({ name: screen, params: inner }, isReachable);
  }
  if (!way || !isReachable(way[0]!)) return { name, params: revisiting(name, params) };
  const nested = way.reduceRight<object | undefined>(
    (below, _route, level) => (level === way.length - 1 ? params : { screen: way[level + 1], params: below }),
    undefined,
  );
  return { name: way[0]!, params: revisiting(way[0]!, nested) };
};
