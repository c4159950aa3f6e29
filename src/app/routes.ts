import type { NoParams } from '@/core/routes';

/** The tabs that have no screens of their own. */
export const tabs = { Home: 'HomeTab', Manage: 'NullScreen' } as const;
type FrameTabs = typeof tabs;

declare module '@/core/routes' {
  interface Tabs extends FrameTabs {}
  interface Screens {
    HomeTab: NoParams;
    NullScreen: NoParams;
  }
}
