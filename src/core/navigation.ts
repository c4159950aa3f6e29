import type { NavigationContainerRef, NavigationProp, NavigationState, ParamListBase } from '@react-navigation/native';
import type { RouteArguments, RouteName, RouteOf, RouteParams } from './routes';
import { type Destination, findDestination } from './routeWay';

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
export const isReadyRef = { current: false };
export const isReadyPublicRef = { current: false };
export const routeNameRef: { current: string | undefined } = { current: undefined };
export const pageRef: { current: { start: () => void } | undefined } = { current: undefined };

type Move = 'NAVIGATE' | 'PUSH' | 'REPLACE';

const moveTo = (move: Move, destination: Destination, isReachable: (name: string) => boolean) => {
  const { name, params } = findDestination(destination, isReachable);
  // The tabs exist once: a route inside them is gone back to, never added.
  return move === 'NAVIGATE' || (name === 'App' && destination.name !== 'App')
    ? { type: 'NAVIGATE', payload: { name, params, pop: true } }
    : { type: move, payload: { name, params } };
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

type Flags = [goBack?: boolean, resetToApp?: boolean, push?: boolean];
type Navigate = {
  <R extends RouteName>(route: R, ...params: RouteArguments<R>): void;
  <R extends RouteName>(route: R, params: RouteParams<R>, ...flags: Flags): void;
  <R extends RouteName>(route: { name: R; params?: RouteParams<R> }): void;
  /** For going back and for resetting, which need no route. */
  (route: '', params: object, ...flags: Flags): void;
};

/** Moves the user from outside a screen. A call made while no container is ready is dropped. */
export const navigate: Navigate = (
  route: string | Destination,
  params?: object,
  goBack = false,
  resetToApp = false,
  push = false,
) => {
  const container = ready(navigationRef) ?? ready(navigationPublicRef);
  if (!container) return;
  if (goBack) container.goBack();
  // The first route is "App" while signed in; the stacks outside have a first screen of their own.
  else if (resetToApp) container.reset({ index: 0, routes: [{ name: container.getRootState()!.routeNames[0]! }] });
  else {
    const destination = typeof route === 'string' ? { name: route, params } : route;
    container.dispatch(moveTo(push ? 'PUSH' : 'NAVIGATE', destination, reachableOnScreen(container)));
  }
};

/** Moves the user inside the signed-out stack, and does nothing while signed in. */
export const navigatePublic = <R extends RouteOf<'PublicStack'>>(route: R, ...[params]: RouteArguments<R>) => {
  const container = ready(navigationPublicRef);
  container?.dispatch(moveTo('NAVIGATE', { name: route, params }, reachableOnScreen(container)));
};

export const navigationService = { navigate, navigatePublic };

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

interface ScreenTarget<R extends RouteName> {
  navigation: Navigation;
  parentScreenName: R;
  navigationOptions?: RouteParams<R>;
}

const dropErrors = (action: () => void) => {
  try {
    action();
  } catch {}
};

/** What screens do with their own handle. */
export const navigationHelpers = {
  navigateToScreen: <R extends RouteName>({ navigation, parentScreenName, navigationOptions }: ScreenTarget<R>) =>
    dropErrors(() => navigation.navigate(parentScreenName, ...([navigationOptions ?? {}] as RouteArguments<R>))),

  pushToScreen: <R extends RouteName>({ navigation, parentScreenName, navigationOptions }: ScreenTarget<R>) =>
    dropErrors(() => navigation.push(parentScreenName, ...([navigationOptions ?? {}] as RouteArguments<R>))),

  composeNavigationOption: <const S extends string, P = undefined>({ screen, params }: { screen: S; params?: P }) =>
    params ? { screen, params } : { screen },

  navigationReplace: <R extends RouteName, S extends RouteName>({
    navigation,
    stackName,
    screenName,
    params,
  }: {
    navigation: Navigation;
    stackName: R;
    screenName: S;
    params?: RouteParams<S>;
  }) => navigation.replace(stackName, ...([{ screen: screenName, params: params ?? {} }] as never)),
};

/** Routes that several stacks share. */
export const ZTNavigationScreenNames = {
  OrderStatus: 'OrderStatus',
  CreditCardPayment: 'CreditCardPayment',
  Activities: 'ActivitiesDashboard',
  ProductHome: 'ProductHome',
  PaymentDetails: 'PaymentDetails',
  Vudarur: 'Vudarur',
} as const;
