import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { navigationRef } from '@/core/navigation';
import { useAuthContext } from '@/core/session';
import { connectSlots } from '@/core/slots';
import { features } from './features';
import { FeatureStack } from './navigation/Destination';
import { stacks } from './navigation/plans';
import { RootNavigationContainer } from './navigation/RootNavigationContainer';
import { SignedInStack } from './navigation/SignedInStack';
import { store } from './store';

connectSlots(Object.assign({}, ...features.map(({ slots }) => slots)));

const Root = () => {
  const { isSignout } = useAuthContext();
  return (
    <RootNavigationContainer container={navigationRef}>
      {isSignout ? <FeatureStack plan={stacks.PublicStack!} /> : <SignedInStack />}
    </RootNavigationContainer>
  );
};

export const App = () => (
  <Provider store={store}>
    <SafeAreaProvider>
      <Root />
    </SafeAreaProvider>
  </Provider>
);
