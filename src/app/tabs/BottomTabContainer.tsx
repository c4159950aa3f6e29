import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Destination } from '@/app/navigation/Destination';
import { tabRoutes } from '@/app/navigation/plans';

const Tab = createBottomTabNavigator();

export const BottomTabContainer = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    {Object.entries(tabRoutes).map(([name, target]) => (
      <Tab.Screen key={name} name={name}>
        {({ route, navigation }) => <Destination target={target} route={route} navigation={navigation} />}
      </Tab.Screen>
    ))}
  </Tab.Navigator>
);
