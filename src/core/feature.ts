import type { ComponentType, PropsWithChildren } from 'react';
import type { Reducer } from 'redux';
import type { Navigation } from './navigation';
import type { RouteOf, ScreenName, Screens, SignedInRoutes, StackName, StackParams, Stacks, Tabs } from './routes';

/**
 * Places that features fill with their own components, because src/ui must not import a feature. The file that draws
 * such a place adds it here, and a feature names its component in `Feature.slots`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Slots {}
export type SlotName = keyof Slots & string;

/** The steps that run, in this sequence, when the app starts with a signed-in owner. Each handles its own failure. */
export interface StartUpSteps {
  /** If the result of an order is unknown, asks the service for it. */
  settleOrder: () => void;
  // The steps from here to `getCustomList` run only if the store may order goods.
  getMerchants: () => void;
  getContentCards: () => void;
  getMissions: () => void;
  getCategories: () => void;
  getNewProducts: () => void;
  getCustomList: () => void;
  /** Resolves when the coupons are stored or the request has failed. */
  getListCoupons: () => Promise<unknown>;
  /** Runs after `getListCoupons` has ended. */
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
  /** Gets the list of the store's own customers. */
  getSukiList: () => void;
  startMerchantSelectionTTIs: () => void;
  checkForPayBoundActivity: () => void;
}

export interface FeatureSlice {
  slice: { reducerPath: string; reducer: Reducer };
  saved?: true | { except: readonly string[] };
  /** Shortens the state before it is saved. Use it for lists that grow without end. */
  toSaved?: (state: never) => object;
  /** Turns the saved state into the state for the next start. */
  restore?: (saved: Readonly<Record<string, unknown>>) => Readonly<Record<string, unknown>>;
  outlivesSignOut?: true;
}

/** The props of a screen. `params` is an empty record if the screen was opened without parameters. */
export interface ScreenProps<N extends ScreenName> {
  route: { key: string; name: string; params: Screens[N] };
  navigation: Navigation;
}

type OpenedWith<N extends StackName> = Partial<N extends keyof StackParams ? StackParams[N] : object> & {
  screen?: string;
  params?: object;
};

/**
 * A stack of screens. Every screen draws its own header. Without `isAnimated`, screens open and close without an
 * animation.
 */
export interface StackPlan<N extends StackName> {
  routes: Stacks[N];
  /** Returns the route that the stack begins with. Without this function, it is the first of `routes`. */
  firstRoute?: (opened: OpenedWith<N>) => RouteOf<N>;
  /** Parameters that the stack adds to a route. They don't replace parameters that the route already has. */
  handDown?: (route: RouteOf<N>, opened: OpenedWith<N>) => object | undefined;
  isAnimated?: true;
  /** Draws nothing. It opens another route of the stack when the stack's parameters ask for it. */
  Guide?: ComponentType<{ opened: OpenedWith<N>; navigation: Navigation }>;
}

/** Everything that a feature gives to the app. Each feature exports one such record for src/app/features.ts. */
export interface Feature {
  screens?: { [N in ScreenName]?: () => Promise<{ default: ComponentType<ScreenProps<N>> }> };
  /**
   * For each screen, the screens that owners mostly open after it. While a screen is open, the app already loads the
   * code of the screens that may follow.
   */
  nextScreens?: { readonly [N in ScreenName]?: readonly ScreenName[] };
  stacks?: { [N in StackName]?: StackPlan<N> };
  /** The feature's routes that can be opened from anywhere while signed in. */
  routes?: Partial<SignedInRoutes>;
  tabs?: Partial<Tabs>;
  /** Functions that open a tab. Only the tabs "Products" and "Manage" can have one. */
  openTab?: { readonly [T in keyof Tabs]?: () => void };
  state?: readonly FeatureSlice[];
  /**
   * A hook that runs from before the first screen until the sign-out. It sets up listeners, and returns the feature's
   * start-up steps.
   */
  useStartUp?: () => Partial<StartUpSteps>;
  /** Listeners that live as long as the app does, signed in or not. They draw nothing. */
  listeners?: readonly ComponentType[];
  /** Sheets, pop-ups and listeners over the signed-in screens. Their code loads after the first screen is drawn. */
  frame?: readonly (() => Promise<ComponentType>)[];
  providers?: readonly ComponentType<PropsWithChildren>[];
  slots?: { [S in SlotName]?: ComponentType<Slots[S]> };
  onSignOut?: () => void;
}
