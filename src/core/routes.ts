/**
 * Every screen and stack of the app. Each feature adds its own from its routes.ts:
 *   export const cartStack = { OrderHome: 'OrderHome', OrderPerMerchant: 'OrderPerMerchant' } as const;
 *   declare module '@/core/routes' {
 *     interface Screens { OrderPerMerchant: { merchantId: string } }
 *     interface Stacks { Cart: typeof cartStack }
 *   }
 */

/** The parameters of each screen. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Screens {}

/** The parameters that a stack takes besides `screen` and `params`. Every stack takes those two. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface StackParams {}

/** The routes that can be opened from anywhere while signed in, each with the screen or stack it shows. */
export interface SignedInRoutes {
  App: 'App';
}

/** The tabs of the bottom bar. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Tabs {}

/**
 * The routes of each stack. The value of a route is the screen or stack that it shows. Two stacks may use the same
 * route name for different screens.
 */
export interface Stacks {
  SignedIn: SignedInRoutes;
  App: Tabs;
}

export type ScreenName = keyof Screens & string;
export type StackName = keyof Stacks & string;
export type RouteOf<N extends StackName> = keyof Stacks[N] & string;
export type RouteName = { [N in StackName]: RouteOf<N> }[StackName];

/** For screens without parameters. */
export type NoParams = Readonly<Record<string, never>>;

/** The parameters of a screen whose feature doesn't list them. They can have any name and value. */
// biome-ignore lint/suspicious/noExplicitAny: they are whatever the openers give
export type OpenParams = Readonly<Record<string, any>>;

/**
 * The time in seconds, from getCurrentTime, at which a screen began to open. The screen's loading time is measured from
 * this time.
 */
export type StartTime = number;

type OwnParams<N extends StackName> = N extends keyof StackParams ? StackParams[N] : object;

type NestedParams<N extends StackName> = OwnParams<N> &
  (
    | { screen?: undefined; params?: undefined }
    | { [R in RouteOf<N>]: { screen: R; params?: ParamsOf<Stacks[N][R]> } }[RouteOf<N>]
  );

/** The parameters that a screen or stack is opened with. */
type ParamsOf<Target> = Target extends StackName
  ? NestedParams<Target>
  : Target extends ScreenName
    ? Screens[Target]
    : never;

export type RouteParams<R extends RouteName> = {
  [N in StackName]: R extends RouteOf<N> ? ParamsOf<Stacks[N][R]> : never;
}[StackName];

/** The arguments that open a route. The parameters can be left out if none of them is required. */
export type RouteArguments<R extends RouteName> =
  Record<never, never> extends RouteParams<R> ? [params?: RouteParams<R>] : [params: RouteParams<R>];
