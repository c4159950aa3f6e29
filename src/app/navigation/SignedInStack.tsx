import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { BottomTabContainer } from '@/app/tabs/BottomTabContainer';
import { connectRoutes } from '@/core/routeWay';
import { Destination } from './Destination';
import { routeTable, signedInRoutes } from './plans';

connectRoutes(routeTable);

const Stack = createNativeStackNavigator();
const options = { headerShown: false, animation: 'none' } as const;

/** All that can be opened while signed in: the tabs, and the stacks and screens that cover them. */
export const SignedInStack = () => (
  <Stack.Navigator screenOptions={options}>
    <Stack.Screen name="App" component={BottomTabContainer} />
    {Object.entries(signedInRoutes).map(([name, target]) => (
      <Stack.Screen key={name} name={name}>
        {({ route, navigation }) => <Destination target={target} route={route} navigation={navigation} />}
      </Stack.Screen>
    ))}
  </Stack.Navigator>
);
