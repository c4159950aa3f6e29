import { useEffect, useLayoutEffect, useState } from 'react';
import { StatusBar, View } from 'react-native';
import { open_app } from '@/analytics/screenHistory';
import { getTTIFlagsToRemove } from '@/analytics/timingStartKeys';
import { useMoEngage } from '@/analytics/userIdentity';
import { sendAccountDetails } from '@/auth/requests/shieldDeviceIntelligence';
import { storageKeys } from '@/contract/names/storageKeys';
import { useBottomTabsVisiblityHandler } from '@/core/bottomTabs';
import { keyValueStore } from '@/core/keyValueStore';
import { getSession, sessionOperations, useGate } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { Boundary } from '@/ui/components/Boundary';
import { noteTouch } from '@/ui/overlays/SecondTapGuard';
import { ScreenLoadFailed } from '@/ui/screens/ScreenLoadFailed';
import { getID } from '@/ui/testIds';
import { isLightTheme, useTheme } from '@/ui/theme/themeContext';
import { features } from './features';
import {
  useEmitterListenerCode1,
  useEmitterListenerCode2,
  useMessagesEmitterListener,
  useTestNativeEmitterListener,
} from './hostListeners';
import { LinkListener } from './links/LinkListener';
import { MPinRootStack } from './navigation/MPinRootStack';
import { Stacks } from './Stacks';
import { ForceUpdate } from './screens/ForceUpdate';
import { SplashScreen } from './screens/SplashScreen';
import { checkDatabase, isKnownNewest } from './start/databaseCheck';
import { migrateProfileDetailsToKeyValueStore } from './start/deviceRecords';
import { patience, useIsOver } from './start/patience';
import { useDeviceStatus } from './start/useDeviceStatus';
import { useAppConfig } from './useAppConfig';

/** Listens to the host app, whether the owner is signed in or not. */
const HostListeners = () => {
  useTestNativeEmitterListener();
  useBottomTabsVisiblityHandler();
  useEmitterListenerCode2();
  useEmitterListenerCode1();
  useMessagesEmitterListener();
  return null;
};

/** Makes the phone's status bar readable on the theme's background. */
const PhoneSigns = () => {
  useTheme();
  return <StatusBar barStyle={isLightTheme() ? 'dark-content' : 'light-content'} />;
};

const listeners = [HostListeners, LinkListener, ...features.flatMap((feature) => feature.listeners ?? [])];

const useStartUpChecks = () => {
  const isDevicePending = useDeviceStatus();
  const [isDatabasePending, setDatabasePending] = useState(() => !isKnownNewest());
  const [isKnownPhone] = useState(() => Boolean(keyValueStore.get(storageKeys.DEVICE_STATUS_TIMESTAMP)));
  const isLate = useIsOver(isKnownPhone ? patience.forNews : patience.withoutAnswer);
  const isUpgradeLate = useIsOver(patience.forUpgrade);
  const { getAppConfig, loading } = useAppConfig({
    onCompleted: (config) =>
      sessionOperations.learn({
        mustUpdate: Number(config?.minimum_app_version_code) > envConfig.BUNDLE_BUILD_CODE,
      }),
  });

  // `askForAppConfig` has already sent the request. If the request fails before `getAppConfig` runs, nothing handles
  // the error. So use `useLayoutEffect`, because it runs earlier than `useEffect`.
  useLayoutEffect(() => {
    getAppConfig();
  }, []);
  useEffect(() => {
    open_app().runEventOpenApp();
    keyValueStore.multiRemove(getTTIFlagsToRemove());
    checkDatabase(() => {
      migrateProfileDetailsToKeyValueStore();
      // Read the sign-in again, because an earlier version of the app may have stored it in the database.
      if (getSession().isSignout) sessionOperations.bootAppCheckToken();
      setDatabasePending(false);
    });
    sendAccountDetails();
  }, []);

  return {
    isAsking: (isDevicePending || loading) && !isLate,
    isDatabaseReady: !isDatabasePending || isUpgradeLate,
  };
};

const splash = <SplashScreen />;

const Root = () => {
  const { isAsking, isDatabaseReady } = useStartUpChecks();
  const [isReady, setReady] = useState(false);
  const gate = useGate();
  if (!isAsking && gate === 'update') return <ForceUpdate />;
  if (!isAsking && gate === 'blocked') return <MPinRootStack />;
  const isShown = isReady && !isAsking;
  return (
    <>
      {!isShown && splash}
      {isDatabaseReady && <Stacks isShown={isShown} onReady={() => setReady(true)} />}
    </>
  );
};

/** Shows the screen that asks for an update, the screen for a blocked phone, or the app itself. */
export const RootStack = () => {
  useMoEngage();
  return (
    <View style={{ flex: 1 }} onTouchStart={noteTouch} {...getID('storeline-root')}>
      <PhoneSigns />
      <Boundary instead={(tryAgain) => <ScreenLoadFailed isFault onTryAgain={tryAgain} />}>
        <Root />
      </Boundary>
      {listeners.map((Listener, index) => (
        <Boundary key={index}>
          <Listener />
        </Boundary>
      ))}
    </View>
  );
};
