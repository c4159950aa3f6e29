import type {
  NavigationAction,
  ParamListBase,
  PartialState,
  Router,
  StackNavigationState,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { BottomTabContainer } from '@/app/tabs/BottomTabContainer';
import { connectRoutes } from '@/core/routeWay';
import { Destination } from './Destination';
import { markOpenedByLink, withoutOldCopy, withRoutes } from './openedByLink';
import { routeTable, signedInRoutes } from './plans';

connectRoutes(routeTable);

const Stack = createNativeStackNavigator();
const options = { headerShown: false, animation: 'none' } as const;

type State = StackNavigationState<ParamListBase>;
type AnyState = State | PartialState<State>;

const isTabs = ({ name }: { name: string }) => name === 'App';

/**
 * If the owner goes back to a screen behind the tabs, the navigation library removes the tabs from the stack. This
 * function puts the tabs back, at the bottom of the stack.
 */
const withTabs = <T extends AnyState | null>(before: State, after: T): T => {
  const tabs = before.routes.find(isTabs);
  if (!tabs || !after || after.routes.some(isTabs)) return after;
  return { ...after, index: after.routes.length, routes: [tabs, ...after.routes] };
};

/**
 * Runs before a link opens the screen `name`. If that screen is already open, this function moves it to the top. But if
 * `name` is a stack with several open screens, nothing moves, and the link opens the stack a second time.
 */
const toFront = (state: State, name: string) => {
  const { routes } = state;
  const route = routes.findLast((open) => open.name === name);
  if (!route || route === routes.at(-1)) return state;
  if (!isTabs(route) && (route.state?.routes.length ?? 0) > 1) return state;
  // If the tabs move to the top, close the screens behind them. Otherwise each link would leave more screens there.
  const kept = isTabs(route) ? routes.slice(routes.indexOf(route)) : routes;
  return withRoutes(state, [...kept.filter((open) => open !== route), route]);
};

/**
 * Closes the screen `name` if it is still open behind the tabs, so that the owner gets a new one. The old screen may
 * belong to a purchase that the owner has given up.
 */
const withoutCovered = (state: State, name: string) => {
  const tabs = state.routes.findIndex(isTabs);
  return withRoutes(
    state,
    state.routes.filter((open, place) => place >= tabs || open.name !== name),
  );
};

const keepScreens = <A extends NavigationAction>(original: Router<State, A>): Partial<Router<State, A>> => ({
  getStateForAction: (state, action, options) => {
    const { name, isLink } = (action.payload ?? {}) as { name?: string; isLink?: boolean };
    if (!name) return withTabs(state, original.getStateForAction(state, action, options));
    if (isLink)
      return markOpenedByLink(
        state,
        withTabs(state, original.getStateForAction(toFront(state, name), action, options)),
      );
    const uncovered = withoutCovered(state, name);
    const ready = action.type === 'NAVIGATE' && name !== 'App' ? withoutOldCopy(uncovered, name) : uncovered;
    return withTabs(state, original.getStateForAction(ready, action, options));
  },
  getStateForRouteFocus: (state, key) => withTabs(state, original.getStateForRouteFocus(state, key)),
});

/** Everything that can be opened while signed in: the tabs, and the stacks and screens that cover them. */
export const SignedInStack = () => (
  <Stack.Navigator screenOptions={options} UNSTABLE_router={keepScreens}>
    <Stack.Screen name="App" component={BottomTabContainer} />
    {Object.entries(signedInRoutes).map(([name, target]) => (
      <Stack.Screen key={name} name={name}>
        {({ route, navigation }) => <Destination target={target} route={route} navigation={navigation} />}
      </Stack.Screen>
    ))}
  </Stack.Navigator>
);
