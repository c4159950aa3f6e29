import type { NoParams } from '@/core/routes';

/** Tabs that have no screens of their own. `TabShortcut` opens a screen of another tab instead. */
export const tabs = { Home: 'HomeTab', Manage: 'NullScreen' } as const;
type FrameTabs = typeof tabs;

declare module '@/core/routes' {
  interface Tabs extends FrameTabs {}
  interface Screens {
    HomeTab: NoParams;
    NullScreen: NoParams;
  }
}
