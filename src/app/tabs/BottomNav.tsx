import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { useUnauthorizedListener } from '@/app/hostListeners';
import { screenNames } from '@/contract/names/screenNames';
import { TAB_NAMES, type TabName } from '@/contract/tabs';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { dispatch, read } from '@/core/state/store';
import { useIsEserveFirst } from '@/eservices/components/useIsEserveFirst';
import { handleRepeatOrderRedirection, repeatOrderSlice } from '@/orders/state/repeatOrderSlice';
import { afterPaint } from '@/platform/device/idle';
import { loadedWhenShown } from '@/ui/modals/loadedWhenShown';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { BottomTab } from './BottomTab';
import { HomeTabSale } from './HomeTabSale';
import { IntentTooltip } from './IntentTooltip';
import { isTabDrawn } from './isTabDrawn';
import { OrdersHint } from './OrdersHint';
import { openTab, type Refusal } from './openTab';
import { reportPress, startTabTTI } from './pressReports';
import { screenInTab, shownTab } from './shownTab';
import { storedTierColor } from './tierColor';
import { useHostTabs } from './useHostTabs';

const { ACCOUNT, ACTIVITIES, HOME, PRODUCTS } = TAB_NAMES;

const TabRefusal = loadedWhenShown(async () => (await import('./TabRefusal')).TabRefusal, 'refusal');

const useStyles = createStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
}));

/** Returns functions that open a tab. They read the state only when they run, so they stay the same at every redraw. */
const usePress = ({ navigation }: Pick<BottomTabBarProps, 'navigation'>) => {
  const { isEserveFirst } = useIsEserveFirst();
  const [refusal, setRefusal] = useState<Refusal>();
  const [pressed, setPressed] = useState<TabName>();
  const latest = useRef({ isEserveFirst });
  latest.current = { isEserveFirst };

  const [actions] = useState(() => {
    const show = (tab: TabName) => setRefusal(openTab(tab, latest.current.isEserveFirst));

    const goTo = (tab: TabName, isSevenAmDeals = false) => {
      const state = navigation.getState();
      const isOpen = shownTab(state) === tab;
      reportPress(tab, isSevenAmDeals);
      // A press on the open tab takes its stack back to the first screen. The products tab does this in its own way.
      const target = state.routes.find(({ name }) => name === tab)?.key;
      if (tab !== PRODUCTS) navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
      if (tab === PRODUCTS || !isOpen) show(tab);
    };

    const press = (tab: TabName, isSevenAmDeals: boolean) => {
      startTabTTI(tab, shownTab(navigation.getState()) === tab);
      // While the owner is repeating an earlier order, ask for a confirmation before another tab opens.
      if (read(repeatOrderSlice.selectors.isRepeatOrderFlow)) {
        return dispatch(handleRepeatOrderRedirection({ routeToNavigate: tab, showRedirectionModal: true }));
      }
      // Mark the tab at once, because a screen that opens for the first time takes longer.
      setPressed(tab);
      afterPaint(() => {
        goTo(tab, isSevenAmDeals);
        setPressed(undefined);
      });
    };

    return { press, goTo, show };
  });
  return { ...actions, pressed, refusal, closeRefusal: () => setRefusal(undefined) };
};

/** The tab to open when the owner stops repeating an earlier order. */
const leftFor = (state: object) => {
  const { goToBottomTab, showRedirectionModal, routeToNavigate } = repeatOrderSlice.selectors.all(state);
  return goToBottomTab && !showRedirectionModal ? routeToNavigate : '';
};

export const isBarHidden = (state: object) =>
  !repeatOrderSlice.selectors.showBottomTabs(state) ||
  screensHistorySlice.selectors.currentScreen(state) === screenNames.SearchBrandCategoryActivity;

export const BottomNav = memo(({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) => {
  const theme = useTheme();
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const isHidden = useSelector(isBarHidden);
  const destination = useSelector(leftFor);
  const tierColor = useMemo(() => storedTierColor(theme), [theme]);
  const { press, goTo, show, pressed, refusal, closeRefusal } = usePress({ navigation });

  useUnauthorizedListener();
  useHostTabs((tab) => {
    if (shownTab(navigation.getState()) !== tab) show(tab);
  });
  useEffect(() => {
    if (state.routeNames.includes(destination)) goTo(destination as TabName);
  }, [destination]);

  if (isHidden) return null;
  const open = pressed ?? shownTab(state);
  const isInCategories = screenInTab(state) === 'ProductCategories';
  const tabs = state.routes.map(({ name }) => name as TabName).filter((tab) => isTabDrawn(tab, flags));
  const ordersTab = tabs.includes(ACTIVITIES) ? ACTIVITIES : ACCOUNT;
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]} accessibilityRole="tablist">
      {tabs.map((tab) => {
        const common = { tab, isFocused: tab === open, onPress: press };
        if (tab === HOME) return <HomeTabSale key={tab} {...common} />;
        const button = (
          <BottomTab
            {...common}
            color={tab === ACCOUNT ? tierColor : undefined}
            isDisabled={tab === PRODUCTS && isInCategories}
          />
        );
        return (
          <IntentTooltip key={tab} tab={tab}>
            {tab === ordersTab ? <OrdersHint>{button}</OrdersHint> : button}
          </IntentTooltip>
        );
      })}
      <TabRefusal refusal={refusal} onClose={closeRefusal} />
    </View>
  );
});
