type RouteTable = Readonly<Record<string, Readonly<Record<string, string>>>>;

export interface Destination {
  name: string;
  params?: object;
}

export interface NestedParams {
  screen?: string;
  params?: object;
}

/** Removes the parameters that say what the stack opens, because its screens don't need them. */
export const withoutNestedRoute = (params: object | undefined) => {
  const { screen, params: inner, pop, initial, ...own } = (params ?? {}) as Record<string, unknown>;
  return own;
};

let stacks: RouteTable = {};

/** The app calls this once with its stacks, before the first screen. */
export const connectRoutes = (table: RouteTable) => {
  stacks = table;
};

/** Sets the tabs that are shown now. They can change while the app runs. */
export const connectTabs = (App: RouteTable[string]) => {
  stacks = { ...stacks, App };
};

const isTab = (name: string) => name in (stacks.App ?? {});

/**
 * The shortest way from the top of the signed-in app down to the route `name`. If several stacks have a route with this
 * name, the way leads to the one nearest to the top. To open another one from outside its stack, name the stack, too.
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

/**
 * The routes of the stack that this route opens. Undefined if the route opens a screen, or if several routes have this
 * name and open different things.
 */
const stackBehind = (name: string) => {
  const targets = new Set(Object.values(stacks).flatMap((routes) => (name in routes ? [routes[name]!] : [])));
  const [target] = targets;
  return targets.size === 1 && target !== undefined ? stacks[target] : undefined;
};

/**
 * Adds options to a route that opens a screen inside a stack. With `pop`, the stack goes back to the screen if it is
 * already open. With `initial: false`, a tab puts its first screen below the new screen.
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
 * Finds the way to a route. `isReachable` returns whether the caller can open a route directly. If not, the result
 * names each stack on the way.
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
