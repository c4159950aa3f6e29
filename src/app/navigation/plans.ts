import type { ComponentType } from 'react';
import { features } from '@/app/features';
import { tabs } from '@/app/routes';
import type { Feature } from '@/core/feature';
import type { Navigation } from '@/core/navigation';

export interface FeatureScreenProps {
  route: { key: string; name: string; params: object };
  navigation: Navigation;
}
export type LoadScreen = () => Promise<{ default: ComponentType<FeatureScreenProps> }>;

export interface Opened {
  screen?: string;
  params?: object;
}

/** The same as `StackPlan`, but with `string` as the type of all names. */
export interface Plan {
  routes: Readonly<Record<string, string>>;
  firstRoute?: (opened: Opened) => string;
  handDown?: (route: string, opened: Opened) => object | undefined;
  isAnimated?: true;
  Guide?: ComponentType<{ opened: Opened; navigation: Navigation }>;
}

const gather = <T>(part: keyof Feature): Readonly<Record<string, T>> =>
  Object.assign({}, ...features.map((feature) => feature[part]));

export const stacks = gather<Plan>('stacks');
export const screens = gather<LoadScreen>('screens');
export const nextScreens = gather<readonly string[]>('nextScreens');
export const tabRoutes: Readonly<Record<string, string>> = { ...gather<string>('tabs'), ...tabs };
/** The routes that can be opened from anywhere while signed in, besides the tabs. */
export const signedInRoutes = gather<string>('routes');

export const routeTable = {
  SignedIn: { App: 'App', ...signedInRoutes },
  App: tabRoutes,
  ...Object.fromEntries(Object.entries(stacks).map(([name, plan]) => [name, plan.routes])),
};
