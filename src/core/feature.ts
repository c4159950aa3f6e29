import type { ComponentType, PropsWithChildren } from 'react';
import type { Reducer } from 'redux';
import type { Navigation } from './navigation';
import type { RouteOf, ScreenName, Screens, SignedInRoutes, StackName, StackParams, Stacks, Tabs } from './routes';

/** What the kit shows without knowing the feature behind it. Features add to it as to Screens. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Slots {}
export type SlotName = keyof Slots & string;

/**
 * The calls of a signed-in start, in their order. Each handles its own failure. Those of the first block load what
 * owners order; from `getMerchants` to `getCustomList` they run only for stores that may order.
 */
export interface StartUpSteps {
  /** Looks up how an order stands whose end is unknown. */
  settleOrder: () => void;
  getMerchants: () => void;
  getContentCards: () => void;
  getMissions: () => void;
  getCategories: () => void;
  getNewProducts: () => void;
  getCustomList: () => void;
  /** Ends when the coupons are stored, or could not be had. */
  getListCoupons: () => Promise<unknown>;
  /** Waits for the coupons. */
  getSuggestionBlock: () => void;
  getBanners: () => void;
  getClusterDetails: () => void;
  getStoreServiceStatuses: () => void;
  getStoreTier: () => void;

  getLumoAuthMe: () => void;
  getTrendingBrands: () => void;
  getTopUp: () => void;
  fetchMessages: () => void;
  getDripQuestions: () => void;
  firebaseAuthSignIn: () => void;
  getReleasedAppVersion: () => void;
  getActivityCategories: () => void;
  invokeEservInitAPIs: () => void;
  invokeFintechAPIs: () => void;
  /** The list of the store's own customers. */
  getSukiList: () => void;
  startMerchantSelectionTTIs: () => void;
  checkForPayBoundActivity: () => void;
}

export interface FeatureSlice {
  slice: { reducerPath: string; reducer: Reducer };
  saved?: true | { except: readonly string[] };
  /** What is saved of a state that grows without end. */
  toSaved?: (state: never) => object;
  /** What a saved state becomes when the app starts again. */
  restore?: (saved: Readonly<Record<string, unknown>>) => Readonly<Record<string, unknown>>;
  outlivesSignOut?: true;
}

/** What a screen is drawn with. Its parameters are an empty record when it was opened without any. */
export interface ScreenProps<N extends ScreenName> {
  route: { key: string; name: string; params: Screens[N] };
  navigation: Navigation;
}

/** What a stack was opened with. */
type OpenedWith<N extends StackName> = Partial<N extends keyof StackParams ? StackParams[N] : object> & {
  screen?: string;
  params?: object;
};

/** A stack of screens. Moves inside it are not animated, and every screen draws its own header. */
export interface StackPlan<N extends StackName> {
  routes: Stacks[N];
  /** The route to begin with, when it isn't the first one. */
  firstRoute?: (opened: OpenedWith<N>) => RouteOf<N>;
  /** Parameters that a route has from the stack, under those it is opened with itself. */
  handDown?: (route: RouteOf<N>, opened: OpenedWith<N>) => object | undefined;
  isAnimated?: true;
  /** Draws nothing: it moves the user inside the stack as the stack's own parameters ask. */
  Guide?: ComponentType<{ opened: OpenedWith<N>; navigation: Navigation }>;
}

/** All that the app takes from a feature. Only src/app/features.ts imports these. */
export interface Feature {
  screens?: { [N in ScreenName]?: () => Promise<{ default: ComponentType<ScreenProps<N>> }> };
  /** Where owners mostly go from a screen: the code for it is fetched while they look at that one. */
  nextScreens?: { readonly [N in ScreenName]?: readonly ScreenName[] };
  stacks?: { [N in StackName]?: StackPlan<N> };
  /** Its routes among those that open from anywhere while signed in. */
  routes?: Partial<SignedInRoutes>;
  tabs?: Partial<Tabs>;
  /** What a press on a tab does, when it is more than showing the tab. */
  openTab?: { readonly [T in keyof Tabs]?: () => void };
  state?: readonly FeatureSlice[];
  /** Called as long as the owner is signed in, before the first screen: holds listeners, and gives the feature's steps. */
  useStartUp?: () => Partial<StartUpSteps>;
  /** Listeners that live as long as the app does, signed in or not. They draw nothing. */
  listeners?: readonly ComponentType[];
  /** Sheets, pop-ups and listeners over the signed-in screens. Their code is fetched once the first screen shows. */
  frame?: readonly (() => Promise<ComponentType>)[];
  providers?: readonly ComponentType<PropsWithChildren>[];
  slots?: { [S in SlotName]?: ComponentType<Slots[S]> };
  onSignOut?: () => void;
}
