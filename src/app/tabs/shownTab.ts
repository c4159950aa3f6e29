import { stacks } from '@/app/navigation/plans';
import { TAB_NAMES, type TabName } from '@/contract/tabs';

const { HOME, PRODUCTS } = TAB_NAMES;

interface TabState {
  index: number;
  routes: readonly { name: string; params?: object; state?: { index?: number; routes: readonly { name: string }[] } }[];
}

/**
 * The screen on top inside the open tab. Before the tab's stack has started, this is the screen that the tab will open,
 * or `undefined` if no screen was chosen.
 */
export const screenInTab = ({ index, routes }: TabState): string | undefined => {
  const { state, params } = routes[index]!;
  return state ? state.routes[state.index ?? state.routes.length - 1]?.name : (params as { screen?: string })?.screen;
};

const firstProductScreen = () => stacks.ProductStack?.firstRoute?.({});

/** The tab that the bar marks as open. The home is a screen of the products tab, but has its own tab in the bar. */
export const shownTab = (state: TabState): TabName => {
  const { name } = state.routes[state.index]!;
  const isAtHome = name === PRODUCTS && (screenInTab(state) ?? firstProductScreen()) === 'ProductHome';
  return isAtHome && state.routes.some((route) => route.name === HOME) ? HOME : (name as TabName);
};
