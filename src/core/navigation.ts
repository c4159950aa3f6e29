import type { NavigationContainerRef, NavigationProp, NavigationState, ParamListBase } from '@react-navigation/native';
import type { RouteArguments, RouteName, RouteParams } from './routes';
import { type Destination, findDestination, type NestedParams, withoutWay } from './routeWay';
import { gateNow, getSession } from './session';
import type { Gate } from './session/gate';
import { keepDraftsUnderLink } from './waitingDrafts';

type Container = NavigationContainerRef<ParamListBase>;
export type PlatformHandle = NavigationProp<ParamListBase>;

/** What a screen moves the user with. */
export interface Navigation
  extends Pick<
    PlatformHandle,
    'addListener' | 'canGoBack' | 'getState' | 'goBack' | 'isFocused' | 'reset' | 'setOptions' | 'setParams'
  > {
  /** Goes back to the route if it is open in its stack, else opens it. Finds routes in other tabs, too. */
  navigate<R extends RouteName>(route: R, ...params: RouteArguments<R>): void;
  /** Opens the route once more, on top. */
  push<R extends RouteName>(route: R, ...params: RouteArguments<R>): void;
  /** Opens the route in place of the one on screen. */
  replace<R extends RouteName>(route: R, ...params: RouteArguments<R>): void;
  /** Closes the screen on top, or so many of them. */
  pop(count?: number): void;
  popToTop(): void;
}

/** The containers on screen, and what the last one recorded. Their owners fill these. */
export const navigationRef: { current: Container | null | false } = { current: null };
export const navigationPublicRef: { current: Container | null | false } = { current: null };
/** @public */
export const isReadyRef = { current: false };
/** @public */
export const isReadyPublicRef = { current: false };
export const routeNameRef: { current: string | undefined } = { current: undefined };
export const pageRef: { current: { start: () => void } | undefined } = { current: undefined };

/** The container of the signed-in app; nothing while that isn't on screen. */
export const signedInContainer = () => navigationRef.current || undefined;

type Move = 'NAVIGATE' | 'PUSH' | 'REPLACE';

let isLinkFollowed = false;

/** For what a link or message opens: it comes over the screens of the moment, which may hold half a form, and closes none. */
export const followLink = <T>(open: () => T): T => {
  const before = wayToScreen();
  isLinkFollowed = true;
  try {
    return open();
  } finally {
    isLinkFollowed = false;
    if (String(wayToScreen()) !== String(before)) keepDraftsUnderLink(before.at(-1));
  }
};

const isEmpty = (record: object) => Object.keys(record).length === 0;

/**
 * The move by the stack of a tab itself, where that is open: by way of the tab's parameters all around it would be drawn
 * twice. Parameters of the tab's own still go that way.
 */
const moveInOpenTab = ({ name, params }: Destination) => {
  const state = signedInContainer()?.getRootState();
  const open = state?.routes[state.index];
  const tab = open?.name === 'App' ? open.state?.routes.find((route) => route.name === name) : undefined;
  const { screen, params: inner } = (params ?? {}) as NestedParams;
  if (!screen || !tab?.state?.key || !tab.state.routeNames?.includes(screen)) return;
  if (!isEmpty(withoutWay(params)) || !isEmpty(withoutWay(tab.params))) return;
  return { type: 'NAVIGATE', target: tab.state.key, payload: { name: screen, params: inner, pop: true } };
};

/** An open stack adds the screen that a link names, on every level, instead of closing what lies over an open one. */
const closingNone = (way: NestedParams | undefined): object | undefined =>
  way?.screen ? { ...way, pop: false, ...(way.params && { params: closingNone(way.params) }) } : way;

const moveTo = (move: Move, destination: Destination, isReachable: (name: string) => boolean) => {
  const found = findDestination(destination, isReachable);
  // The tabs exist once: a route inside them is gone back to, never added.
  if (move !== 'NAVIGATE' && (found.name !== 'App' || destination.name === 'App'))
    return { type: move, payload: found };
  const params = isLinkFollowed && found.name !== 'App' ? closingNone(found.params) : found.params;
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

/** Elsewhere only the screens on view lead on: whoever else calls belongs to some that are gone. */
const ledFromOutside: readonly Gate[] = ['starting', 'signedOut', 'introduction', 'open'];

/** The container on screen. While there is none, calls from outside a screen are dropped. */
const shownContainer = () =>
  ledFromOutside.includes(gateNow()) ? (ready(navigationRef) ?? ready(navigationPublicRef)) : undefined;

const openBy =
  (move: Move): Open =>
  (route: string | Destination, params?: object) => {
    const container = shownContainer();
    const destination = typeof route === 'string' ? { name: route, params } : route;
    container?.dispatch(moveTo(move, destination, reachableOnScreen(container)));
  };

/** Opens a route from outside a screen, or goes back to it if it is open in its stack. */
export const navigate = openBy('NAVIGATE');
/** Opens a route once more, on top. */
export const push = openBy('PUSH');
/** The open screen, after the stacks and tabs around it. */
const wayToScreen = () => {
  const keys: (string | undefined)[] = [];
  let state = shownContainer()?.getRootState();
  while (state) {
    // What is still to be drawn has no index yet.
    const open = state.routes.at(state.index ?? -1);
    keys.push(open?.key);
    state = open?.state as NavigationState | undefined;
  }
  return keys;
};

/**
 * For what has to wait for an answer: gives a function that goes on while the same screen is on top. Who has left it, or
 * pays there by now, isn't led on, and a link is still one then. An app that still finds its first screen goes on inside
 * of what is open.
 */
export const markPlace = () => {
  const isLink = isLinkFollowed;
  const marked = wayToScreen();
  const wasPaying = getSession().isPaying;
  const isStillHere = () => {
    if (getSession().isPaying && !wasPaying) return false;
    const now = wayToScreen();
    return marked.every((key, depth) => now[depth] === key);
  };
  return (goOn: () => unknown) => isStillHere() && (isLink ? followLink(goOn) : goOn());
};
/** Closes the screen on top. */
export const goBack = () => shownContainer()?.goBack();
/** Closes all but the tabs or, while signed out, the first screen. */
export const resetToApp = () => {
  const container = shownContainer();
  // The first route is "App" while signed in; the stacks outside have a first screen of their own.
  container?.reset({ index: 0, routes: [{ name: container.getRootState()!.routeNames[0]! }] });
};

const handles = new WeakMap<PlatformHandle, Navigation>();

/** The handle that screens get, made once from the platform's. */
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
