import type { ComponentType, PropsWithChildren } from 'react';
import type { Reducer } from 'redux';
import type { Navigation } from './navigation';
import type { RouteOf, ScreenName, Screens, SignedInRoutes, StackName, StackParams, Stacks, Tabs } from './routes';

/** A link into the app: its command's parameters, as they stood in the address. */
export interface Link {
  id?: string;
  category?: string;
  query?: string;
  merchant_id?: string;
  source?: string;
  subcat_id?: string;
  title?: string;
  [parameter: string]: string | undefined;
}

/** What the kit shows without knowing the feature behind it. Features add to it as to Screens. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Slots {}
export type SlotName = keyof Slots & string;

/** The calls of a signed-in start. src/app/startUp.ts fixes their order. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface StartUpSteps {}
export type StartUpStep = keyof StartUpSteps & string;

export interface FeatureSlice {
  slice: { reducerPath: string; reducer: Reducer };
  saved?: true | { except: readonly string[] };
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
export type OpenedWith<N extends StackName> = Partial<N extends keyof StackParams ? StackParams[N] : object> & {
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
  stacks?: { [N in StackName]?: StackPlan<N> };
  /** Its routes among those that open from anywhere while signed in. */
  routes?: Partial<SignedInRoutes>;
  tabs?: Partial<Tabs>;
  state?: readonly FeatureSlice[];
  useStartUp?: () => Partial<Record<StartUpStep, () => void>>;
  links?: Record<string, (link: Link) => void>;
  frame?: readonly ComponentType[];
  providers?: readonly ComponentType<PropsWithChildren>[];
  slots?: { [S in SlotName]?: ComponentType<Slots[S]> };
  onSignOut?: () => void;
}
