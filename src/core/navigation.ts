import type { NavigationContainerRef, NavigationProp, NavigationState, ParamListBase } from '@react-navigation/native';
import { coverByLink } from './coveredScreens';
import type { RouteArguments, RouteName, RouteParams } from './routes';
import { type Destination, findDestination, type NestedParams, withoutNestedRoute } from './routeWay';
import { gateNow, getSession } from './session';
import type { Gate } from './session/gate';

type Container = NavigationContainerRef<ParamListBase>;
export type PlatformHandle = NavigationProp<ParamListBase>;

/** A screen opens and closes screens with these functions. */
export interface Navigation
  extends Pick<
    PlatformHandle,
    'addListener' | 'canGoBack' | 'getState' | 'goBack' | 'isFocused' | 'reset' | 'setOptions' | 'setParams'
  > {
  /** Goes back to the route if it is open in its stack, else opens it. Finds routes in other tabs, too. */
  navigate<R extends RouteName>(route: R, ...params: RouteArguments<R>): void;
  /** Opens the route as a new screen, even if it is already open. */
  push<R extends RouteName>(route: R, ...params: RouteArguments<R>): void;
  /** Opens the route in place of the one on screen. */
  replace<R extends RouteName>(route: R, ...params: RouteArguments<R>): void;
  /** Closes the screen on top, or the `count` screens on top. */
  pop(count?: number): void;
  popToTop(): void;
}

/**
 * Each of these two refs holds a navigation container while it is on screen. `navigationPublicRef` is for the screens
 * before the sign-in.
 */
export const navigationRef: { current: Container | null | false } = { current: null };
export const navigationPublicRef: { current: Container | null | false } = { current: null };
/** @public */
export const isReadyRef = { current: false };
/** @public */
export const isReadyPublicRef = { current: false };
export const routeNameRef: { current: string | undefined } = { current: undefined };
export const pageRef: { current: { start: () => void } | undefined } = { current: undefined };

/** The container of the signed-in app, or undefined if it isn't on screen. */
export const signedInContainer = () => navigationRef.current || undefined;

interface OpenRoute {
  key?: string;
  state?: { routes: readonly OpenRoute[] };
}

type Move = 'NAVIGATE' | 'PUSH' | 'REPLACE';

let isLinkFollowed = false;

/**
 * Runs `open`, which opens the screen of a link. The earlier screens stay below it, because they may have half-filled
 * forms.
 */
export const followLink = <T>(open: () => T): T => {
  const before = openScreenKeys();
  const covered = keysOutsideTabs();
  isLinkFollowed = true;
  try {
    return open();
  } finally {
    isLinkFollowed = false;
    const now = openScreenKeys();
    if (String(now) !== String(before)) coverByLink(covered.filter((key) => !now.includes(key)));
  }
};

const isEmpty = (record: object) => Object.keys(record).length === 0;

/**
 * Returns the action that opens a screen directly in the stack of the open tab. Opening it through the tab would draw
 * everything twice. Returns nothing if this isn't possible, for example because the tab itself has parameters.
 */
const moveInOpenTab = ({ name, params }: Destination) => {
  const state = signedInContainer()?.getRootState();
  const open = state?.routes[state.index];
  const tab = open?.name === 'App' ? open.state?.routes.find((route) => route.name === name) : undefined;
  const { screen, params: inner } = (params ?? {}) as NestedParams;
  if (!screen || !tab?.state?.key || !tab.state.routeNames?.includes(screen)) return;
  if (!isEmpty(withoutNestedRoute(params)) || !isEmpty(withoutNestedRoute(tab.params))) return;
  return { type: 'NAVIGATE', target: tab.state.key, payload: { name: screen, params: inner, pop: true } };
};

/**
 * Makes each open stack add the link's screen on top. Otherwise, a stack could go back to an open copy of that screen
 * and close the screens over it.
 */
const keepingScreensOpen = (way: NestedParams | undefined): object | undefined =>
  way?.screen ? { ...way, pop: false, ...(way.params && { params: keepingScreensOpen(way.params) }) } : way;

const moveTo = (move: Move, destination: Destination, isReachable: (name: string) => boolean) => {
  const found = findDestination(destination, isReachable);
  // Push or replace only if the way to the route doesn't go through the tabs, because the tabs can't open twice.
  if (move !== 'NAVIGATE' && (found.name !== 'App' || destination.name === 'App'))
    return { type: move, payload: found };
  const params = isLinkFollowed && found.name !== 'App' ? keepingScreensOpen(found.params) : found.params;
  return (
    moveInOpenTab(found) ?? {
      type: 'NAVIGATE',
      payload: { ...found, params, pop: !isLinkFollowed, isLink: isLinkFollowed },
    }
  );
};

const reachableOnScreen = (container: Container) => (name: string) => {
  let state: NavigationState | undefined = container.getRootState();
  while (state) {
    if (state.routeNames.includes(name)) return true;
    state = state.routes[state.index]?.state as NavigationState | undefined;
    if (!state?.routeNames) return false;
  }
  return false;
};

const reachableFrom = (handle: PlatformHandle) => (name: string) => {
  for (let place: PlatformHandle | undefined = handle; place; place = place.getParent()) {
    if (place.getState()?.routeNames.includes(name)) return true;
  }
  return false;
};

const ready = ({ current }: typeof navigationRef) => {
  const container = current || undefined;
  return container?.getRootState() ? container : undefined;
};

type Open = {
  <R extends RouteName>(route: R, ...params: RouteArguments<R>): void;
  <R extends RouteName>(route: { name: R; params?: RouteParams<R> }): void;
};

/**
 * Functions such as `navigate` open screens only at these gates (see `gateOf`). All other gates close the screens that
 * were open before. If a closed screen still calls `navigate`, for example after a slow request, nothing must open.
 */
const gatesOpenFromOutside: readonly Gate[] = ['starting', 'signedOut', 'introduction', 'open'];

/** The container in which `navigate` and `push` open screens. If it is undefined, they do nothing. */
const shownContainer = () =>
  gatesOpenFromOutside.includes(gateNow()) ? (ready(navigationRef) ?? ready(navigationPublicRef)) : undefined;

const openBy =
  (move: Move): Open =>
  (route: string | Destination, params?: object) => {
    const container = shownContainer();
    const destination = typeof route === 'string' ? { name: route, params } : route;
    container?.dispatch(moveTo(move, destination, reachableOnScreen(container)));
  };

/** Opens a route, for code that isn't in a screen. If the route is already open in its stack, goes back to it. */
export const navigate = openBy('NAVIGATE');
/** Opens a route as a new screen, even if it is already open. */
export const push = openBy('PUSH');
/** The keys of the open screen and of the stacks and tabs around it, the outermost first. */
const openScreenKeys = () => {
  const keys: (string | undefined)[] = [];
  let state = shownContainer()?.getRootState();
  while (state) {
    // If a stack has no index yet, take its last route, because that one will be on top.
    const open = state.routes.at(state.index ?? -1);
    keys.push(open?.key);
    state = open?.state as NavigationState | undefined;
  }
  return keys;
};

const keysIn = (routes: readonly OpenRoute[] = []): string[] =>
  routes.flatMap(({ key = '', state }) => [key, ...keysIn(state?.routes)]);

/** The keys of all open screens except the tabs. */
export const keysOutsideTabs = () => {
  const { routes = [] } = shownContainer()?.getRootState() ?? {};
  return keysIn(routes.filter(({ name }) => name !== 'App'));
};

/**
 * Call `markPlace` before you wait for an answer, and pass the next step to the returned function. That step runs only
 * if the same screen is still open and no payment has started.
 */
export const markPlace = () => {
  const isLink = isLinkFollowed;
  const marked = openScreenKeys();
  const wasPaying = getSession().isPaying;
  const isStillHere = () => {
    if (getSession().isPaying && !wasPaying) return false;
    const now = openScreenKeys();
    return marked.every((key, depth) => now[depth] === key);
  };
  return (goOn: () => unknown) => isStillHere() && (isLink ? followLink(goOn) : goOn());
};
export const goBack = () => shownContainer()?.goBack();
/** Closes all screens except the tabs. If the owner is signed out, only the first screen stays open. */
export const resetToApp = () => {
  const container = shownContainer();
  // In the signed-in app, the first route is "App", which has the tabs. Otherwise, it is the first screen.
  container?.reset({ index: 0, routes: [{ name: container.getRootState()!.routeNames[0]! }] });
};

const handles = new WeakMap<PlatformHandle, Navigation>();

/**
 * Turns the platform's navigation handle into the `Navigation` of a screen. The same handle always gives the same
 * result.
 */
export const toNavigation = (handle: PlatformHandle): Navigation => {
  const known = handles.get(handle);
  if (known) return known;
  const move =
    (type: Move) =>
    (name: string, params?: object): void =>
      handle.dispatch(moveTo(type, { name, params }, reachableFrom(handle)));
  const navigation: Navigation = {
    addListener: handle.addListener,
    canGoBack: handle.canGoBack,
    getState: handle.getState,
    goBack: handle.goBack,
    isFocused: handle.isFocused,
    reset: handle.reset,
    setOptions: handle.setOptions,
    setParams: handle.setParams,
    navigate: move('NAVIGATE'),
    push: move('PUSH'),
    replace: move('REPLACE'),
    pop: (count = 1) => handle.dispatch({ type: 'POP', payload: { count } }),
    popToTop: () => handle.dispatch({ type: 'POP_TO_TOP' }),
  };
  handles.set(handle, navigation);
  return navigation;
};
