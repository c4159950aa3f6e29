import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo, useEffect, useMemo, useState } from 'react';
import { type PlatformHandle, toNavigation } from '@/core/navigation';
import { withoutNestedRoute } from '@/core/routeWay';
import { Boundary } from '@/ui/components/Boundary';
import { LazyScreen } from './LazyScreen';
import { keepUnderLinks } from './openedByLink';
import { nextScreens, type Opened, type Plan, screens, stacks } from './plans';
import { prepareWhenIdle } from './screenCode';

const Stack = createNativeStackNavigator();
const animated = { headerShown: false } as const;
const still = { headerShown: false, animation: 'none' } as const;

const nothing: Opened = {};

export const FeatureStack = ({ plan, opened = nothing }: { plan: Plan; opened?: Opened }) => {
  const { routes, firstRoute, handDown, isAnimated, Guide } = plan;
  const [initialRouteName] = useState(() => firstRoute?.(opened));
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={isAnimated ? animated : still}
      UNSTABLE_router={keepUnderLinks}
      layout={({ children, navigation }) => (
        <>
          {children}
          {Guide && (
            <Boundary subject={opened}>
              <Guide opened={opened} navigation={toNavigation(navigation as unknown as PlatformHandle)} />
            </Boundary>
          )}
        </>
      )}
    >
      {Object.entries(routes).map(([name, target]) => (
        <Stack.Screen key={name} name={name} initialParams={handDown && withoutNestedRoute(handDown(name, opened))}>
          {({ route, navigation }) => <Destination target={target} route={route} navigation={navigation} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
};

interface Props {
  /** The name of a screen or stack. */
  target: string;
  route: { key: string; name: string; params?: object };
  navigation: PlatformHandle;
}

/** The screen or stack behind a route. It redraws only when its own route changes. */
export const Destination = memo(({ target, route, navigation }: Props) => {
  const props = useMemo(
    () => ({ route: { ...route, params: route.params ?? {} }, navigation: toNavigation(navigation) }),
    [route, navigation],
  );
  useEffect(() => prepareWhenIdle(nextScreens[target]), [target]);
  const plan = stacks[target];
  if (plan) return <FeatureStack plan={plan} opened={route.params} />;
  return <LazyScreen load={screens[target]!} {...props} />;
});
