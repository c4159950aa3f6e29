import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AuthContextProvider } from '@/core/session';
import { getAccessToken } from '@/core/session/tokens';
import { connectSlots } from '@/core/slots';
import { isNonEnglish } from '@/core/texts';
import { setPageLanguage } from '@/platform/views/page';
import { ThemeContextProvider } from '@/ui/theme/themeContext';
import { features } from './features';
import { followPageUpdates } from './navigation/pageUpdate';
import { tabRoutes } from './navigation/plans';
import { prepareScreen } from './navigation/screenCode';
import { RootStack } from './RootStack';
import { keepDeviceId } from './start/deviceRecords';
import { store } from './store';
import { askForAppConfig } from './useAppConfig';

// Load the first screen's code while the frame around it is drawn.
prepareScreen(getAccessToken() ? tabRoutes.Products! : 'PublicStack');
askForAppConfig();
connectSlots(Object.assign({}, ...features.map(({ slots }) => slots)));
keepDeviceId();
followPageUpdates();
setPageLanguage(isNonEnglish() ? 'tl' : 'en');

const providers = [
  ThemeContextProvider,
  AuthContextProvider,
  ...features.flatMap((feature) => feature.providers ?? []),
];

/**
 * The size of the window and its safe areas. A browser knows the safe areas only after it has drawn something, so they
 * start at 0 in a browser.
 */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export const App = () => (
  <Provider store={store}>
    <SafeAreaProvider initialMetrics={metrics}>
      {providers.reduceRight<ReactNode>(
        (inner, Around, index) => (
          <Around key={index}>{inner}</Around>
        ),
        <RootStack />,
      )}
    </SafeAreaProvider>
  </Provider>
);
