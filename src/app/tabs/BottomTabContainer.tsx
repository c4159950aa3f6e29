import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type PropsWithChildren, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useCode13Listener } from '@/app/hostListeners';
import { Destination } from '@/app/navigation/Destination';
import { screens, tabRoutes } from '@/app/navigation/plans';
import { prepareWhenIdle } from '@/app/navigation/screenCode';
import { TAB_NAMES, type TabName } from '@/contract/tabs';
import { AppConfigContext } from '@/core/appConfigContext';
import { keyValueStore } from '@/core/keyValueStore';
import { connectTabs } from '@/core/routeWay';
import { isCrumbo, isLedraIntent, isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { useShared } from '@/core/state/sharedContext';
import { useNavigation } from '@/core/useNavigation';
import { toBoolean } from '@/core/values/typeTests';
import { brivoIntentSlice } from '@/education/state/brivoIntentSlice';
import { useIsEserveFirst } from '@/eservices/components/useIsEserveFirst';
import { isEserveStore } from '@/profile/rules/storeStatus';
import { Boundary } from '@/ui/components/Boundary';
import { AboveBar } from '@/ui/templates/ScreenFrame';
import { BottomNav, isBarHidden } from './BottomNav';
import { listTabs } from './listTabs';
import { isShortcut, TabShortcut } from './TabShortcut';

const TabFrame = ({ children }: PropsWithChildren) => <AboveBar value={!useSelector(isBarHidden)}>{children}</AboveBar>;

const { BORROW, HOME, PRODUCTS, SERVICES } = TAB_NAMES;

const Tab = createBottomTabNavigator();
const options = { headerShown: false, animation: 'none' } as const;

const useTabs = () => {
  const { isEserveFirst, storeType } = useIsEserveFirst();
  const config = useShared(AppConfigContext, ({ vantiroConfig }) => vantiroConfig);
  const tabs = listTabs(isEserveFirst ? envConfig.ESERVE_APP_CONFIG : config, isEserveFirst);
  return { tabs, isEserveFirst, storeType };
};

/** Opens the profile step for a store that has just signed up. */
const useNewStoreRedirect = () => {
  const navigation = useNavigation();
  useEffect(() => {
    if (!toBoolean(keyValueStore.get(envConfig.IS_NEW_SELF_SIGNUP))) return;
    const hasProfileStep = screens.UpgradeProfileScreen && !isCrumbo() && !isNuro() && !envConfig.IS_MINIMAL_SIGNUP;
    if (hasProfileStep) navigation.navigate('UpgradeProfile', { isNewStore: true });
    // The introduction shows at every start until this value is FALSE. The profile step sets it to FALSE. If the app
    // has no such step, set it here.
    else keyValueStore.set(envConfig.IS_NEW_SELF_SIGNUP, 'FALSE');
  }, []);
};

/**
 * The tab that is open at the start. The home is a screen of the products tab, so the products tab opens instead of the
 * home tab.
 */
const firstOf = (tabs: readonly TabName[]) => (tabs[0] === HOME && tabs.includes(PRODUCTS) ? PRODUCTS : tabs[0]);

export const BottomTabContainer = () => {
  const { tabs, isEserveFirst, storeType } = useTabs();
  const navigation = useNavigation();
  const intent = useSelector(brivoIntentSlice.selectors.brivoIntent);
  connectTabs(Object.fromEntries(tabs.map((name) => [name, tabRoutes[name]!])));
  useCode13Listener();
  useEffect(() => prepareWhenIdle(tabs.map((name) => tabRoutes[name]!)), []);

  useEffect(() => {
    if (!isEserveFirst) return;
    if (isLedraIntent(intent) && !isEserveStore(storeType)) {
      navigation.navigate(BORROW, { screen: 'LoanCenter', params: { showNavBar: false } });
    } else navigation.navigate(SERVICES, { screen: 'EServicesHome', params: { paramsAvailable: false } });
  }, [isEserveFirst, storeType, intent]);
  // Call it after the effect above, which would close the profile step again.
  useNewStoreRedirect();

  if (!tabs.length) return null;
  return (
    <Tab.Navigator
      initialRouteName={firstOf(tabs)}
      backBehavior="initialRoute"
      UNSTABLE_router={(original) => ({
        // A link can open the tabs over another screen. The back button then leads to that screen, not to the first
        // tab.
        getStateForAction: (state, action, options) =>
          action.type === 'GO_BACK' && navigation.getState().routes[0]?.name !== 'App'
            ? null
            : original.getStateForAction(state, action, options),
      })}
      screenOptions={options}
      screenLayout={({ children }) => <TabFrame>{children}</TabFrame>}
      tabBar={({ state, navigation }) => (
        <Boundary subject={state}>
          <BottomNav state={state} navigation={navigation} />
        </Boundary>
      )}
    >
      {tabs.map((name) => {
        const target = tabRoutes[name]!;
        return (
          <Tab.Screen key={name} name={name}>
            {(props) =>
              isShortcut(target) ? <TabShortcut target={target} /> : <Destination target={target} {...props} />
            }
          </Tab.Screen>
        );
      })}
    </Tab.Navigator>
  );
};
