import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

type State = StackNavigationState<ParamListBase>;
type Route = State['routes'][number] & { isOfLink?: true };

export const withRoutes = (state: State, routes: State['routes']): State => ({
  ...state,
  index: routes.length - 1,
  routes,
});

/** Marks the top screen if a link has just opened it. The screens below it stay as they are. */
export const markOpenedByLink = <T extends object | null>(before: State, after: T): T => {
  const { routes = [] } = (after ?? {}) as Partial<State>;
  const top = routes.at(-1);
  if (!top || top.key === before.routes.at(-1)?.key) return after;
  return { ...after, routes: [...routes.slice(0, -1), { ...top, isOfLink: true }] } as T;
};

/**
 * Call it before the screen `name` opens. If this screen is already open below a screen that a link has opened, the old
 * copy is removed, because it may be about another supplier or customer. The screens that were opened from the old copy
 * are removed too.
 */
export const withoutOldCopy = (state: State, name: string) => {
  const { routes } = state;
  const link = routes.findLastIndex((route: Route) => route.isOfLink);
  const same = routes.findIndex((open) => open.name === name);
  if (same < 0 || same >= link || routes.slice(link).some((open) => open.name === name)) return state;
  return withRoutes(state, [...routes.slice(0, same), ...routes.slice(link)]);
};

/**
 * If a link opens a screen in a feature's stack, the screens below it stay open. The app sets `pop` to false only for
 * links.
 */
export const keepUnderLinks = <A extends NavigationAction>(original: Router<State, A>): Partial<Router<State, A>> => ({
  getStateForAction: (state, action, options) => {
    const { name = '', pop } = (action.payload ?? {}) as { name?: string; pop?: boolean };
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    if (pop === false) return markOpenedByLink(state, original.getStateForAction(state, action, options));
    return original.getStateForAction(withoutOldCopy(state, name), action, options);
  },
});
