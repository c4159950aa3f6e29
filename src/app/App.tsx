import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AuthContextProvider } from '@/core/session';
import { connectSlots } from '@/core/slots';
import { ThemeContextProvider } from '@/ui/theme/themeContext';
import { features } from './features';
import { RootStack } from './RootStack';
import { keepDeviceId } from './start/deviceRecords';
import { store } from './store';

connectSlots(Object.assign({}, ...features.map(({ slots }) => slots)));
keepDeviceId();

const providers = [
  ThemeContextProvider,
  AuthContextProvider,
  ...features.flatMap((feature) => feature.providers ?? []),
];

export const App = () => (
  <Provider store={store}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      {providers.reduceRight<ReactNode>(
        (inner, Around, index) => (
          <Around key={index}>{inner}</Around>
        ),
        <RootStack />,
      )}
    </SafeAreaProvider>
  </Provider>
);
