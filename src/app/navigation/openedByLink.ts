import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

type State = StackNavigationState<ParamListBase>;
type Route = State['routes'][number] & { isOfLink?: true };

export const withRoutes = (state: State, routes: State['routes']): State => ({
  ...state,
  index: routes.length - 1,
  routes,
});

/** The screen on top has come by a link, over others that stay as they are. */
export const markOfLink = <T extends object | null>(before: State, after: T): T => {
  const { routes = [] } = (after ?? {}) as Partial<State>;
  const top = routes.at(-1);
  if (!top || top.key === before.routes.at(-1)?.key) return after;
  return { ...after, routes: [...routes.slice(0, -1), { ...top, isOfLink: true }] } as T;
};

/**
 * What the owner opens from there begins anew. The same screen below the link may be about another supplier or customer:
 * it is given up, with what was opened from it.
 */
export const withoutGivenUp = (state: State, name: string) => {
  const { routes } = state;
  const link = routes.findLastIndex((route: Route) => route.isOfLink);
  const same = routes.findIndex((open) => open.name === name);
  if (same < 0 || same >= link || routes.slice(link).some((open) => open.name === name)) return state;
  return withRoutes(state, [...routes.slice(0, same), ...routes.slice(link)]);
};

/** For the stack of a feature. Only links ask it to close nothing. */
export const keepUnderLinks = <A extends NavigationAction>(original: Router<State, A>): Partial<Router<State, A>> => ({
  getStateForAction: (state, action, options) => {
    const { name = '', pop } = (action.payload ?? {}) as { name?: string; pop?: boolean };
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    if (pop === false) return markOfLink(state, original.getStateForAction(state, action, options));
    return original.getStateForAction(withoutGivenUp(state, name), action, options);
  },
});
