import { useEffect, useState } from 'react';
import { StatusBar, View } from 'react-native';
import { open_app } from '@/analytics/screenHistory';
import { getTTIFlagsToRemove } from '@/analytics/timingStartKeys';
import { useMoEngage } from '@/analytics/userIdentity';
import { sendAccountDetails } from '@/auth/requests/shieldDeviceIntelligence';
import { useBottomTabsVisiblityHandler } from '@/core/bottomTabs';
import { keyValueStore } from '@/core/keyValueStore';
import { getAccessToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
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
import { tabRoutes } from './navigation/plans';
import { prepareScreen } from './navigation/screenCode';
import { Stacks } from './Stacks';
import { ForceUpdate } from './screens/ForceUpdate';
import { SplashScreen } from './screens/SplashScreen';
import { checkDatabase } from './start/databaseCheck';
import { migrateProfileDetailsToKeyValueStore } from './start/deviceRecords';
import { useDeviceStatus } from './start/useDeviceStatus';
import { useAppConfig } from './useAppConfig';

/** Whatever the host app tells, whether the owner is signed in or not. */
const HostListeners = () => {
  useTestNativeEmitterListener();
  useBottomTabsVisiblityHandler();
  useEmitterListenerCode2();
  useEmitterListenerCode1();
  useMessagesEmitterListener();
  return null;
};

/** The phone's own signs at the top have to read on the theme's ground. */
const PhoneSigns = () => {
  useTheme();
  return <StatusBar barStyle={isLightTheme() ? 'dark-content' : 'light-content'} />;
};

const listeners = [HostListeners, LinkListener, ...features.flatMap((feature) => feature.listeners ?? [])];

/** However long the checks take, an owner who waits at the counter gets into the app. */
const patience = 12_000;

const useStartUpChecks = () => {
  const device = useDeviceStatus();
  const [isDatabasePending, setDatabasePending] = useState(true);
  const [isLate, setLate] = useState(false);
  const [mustUpdate, setMustUpdate] = useState(false);
  const { getAppConfig, loading } = useAppConfig({
    onCompleted: (config) => setMustUpdate(Number(config?.minimum_app_version_code) > envConfig.BUNDLE_BUILD_CODE),
  });

  useEffect(() => {
    open_app().runEventOpenApp();
    keyValueStore.multiRemove(getTTIFlagsToRemove());
    prepareScreen(getAccessToken() ? tabRoutes.Products! : 'PublicStack');
    getAppConfig();
    checkDatabase(() => {
      migrateProfileDetailsToKeyValueStore();
      setDatabasePending(false);
    });
    sendAccountDetails();
    const timer = setTimeout(() => setLate(true), patience);
    return () => clearTimeout(timer);
  }, []);

  const isWaiting = device.isPending || (isDatabasePending && !device.isBlocked) || loading;
  return { isWaiting: isWaiting && !isLate, mustUpdate, isBlocked: device.isBlocked };
};

const splash = <SplashScreen />;

const Root = () => {
  const { isWaiting, mustUpdate, isBlocked } = useStartUpChecks();
  const [isSplashOver, setSplashOver] = useState(false);
  if (!isWaiting && mustUpdate) return <ForceUpdate />;
  if (!isWaiting && isBlocked) return <MPinRootStack />;
  return (
    <>
      {!isSplashOver && splash}
      {!isWaiting && <Stacks isShown={isSplashOver} onReady={() => setSplashOver(true)} />}
    </>
  );
};

/** Chooses what the owner sees first: a newer version, the check of a blocked device, or the session. */
export const RootStack = () => {
  useMoEngage();
  return (
    <View style={{ flex: 1 }} {...getID('storeline-root')}>
      <PhoneSigns />
      <Root />
      {listeners.map((Listener, index) => (
        <Listener key={index} />
      ))}
    </View>
  );
};
