import { Provider } from 'react-redux';
import { navigationRef } from '@/core/navigation';
import { useAuthContext } from '@/core/session';
import { FeatureStack } from './navigation/Destination';
import { stacks } from './navigation/plans';
import { RootNavigationContainer } from './navigation/RootNavigationContainer';
import { SignedInStack } from './navigation/SignedInStack';
import { store } from './store';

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
    <Root />
  </Provider>
);
