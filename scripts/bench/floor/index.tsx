import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

// This file is an almost empty app with two screens. It uses the same libraries as Storeline. The bench compares the
// speed of the two apps.
const store = createStore(() => ({ words: { first: 'First screen', second: 'Second screen' } }));
type State = ReturnType<typeof store.getState>;

const Screen = ({ word }: { word: keyof State['words'] }) => (
  <View>
    <Text>{useSelector((state: State) => state.words[word])}</Text>
  </View>
);
const First = () => <Screen word="first" />;
const Second = () => <Screen word="second" />;

const Tab = createBottomTabNavigator();
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="One" component={First} />
    <Tab.Screen name="Two" component={Second} />
  </Tab.Navigator>
);

const Stack = createNativeStackNavigator();
const Floor = () => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Tabs" component={Tabs} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
);

registerRootComponent(Floor);
