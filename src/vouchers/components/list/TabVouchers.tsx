import { useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { screenHistory } from '@/analytics/screenHistory';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { listCouponParams, VoucherSource } from '@/contract/promotions';
import { VOUCHERS_TABS } from '@/core/appTexts/rewards';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { isBuyCustomListSource } from '@/goods/rules/deals/kinds';
import { texts as missionTexts } from '@/rewards/missions/texts';
import { useMissions } from '@/rewards/requests/useMissions';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { SevenAmSuperDealsBanner } from '@/vouchers/components/sales/SevenAmSuperDealsBanner';
import { SevenAmUpcomingDealsBanner } from '@/vouchers/components/sales/SevenAmUpcomingDealsBanner';
import { getVouchersFromRoute } from '@/vouchers/rules/lists/tabs';
import { texts } from '@/vouchers/texts';
import { SCREENS_WITH_ALL_VOUCHERS_COUNT } from '@/vouchers/voucherConstants';
import { AllSuperDeals } from './AllSuperDeals';
import { TabHeaders } from './TabHeaders';
import { useSupplierDeals } from './useDeals';
import { useDealsReport } from './useDealsReport';

const coupons = { flow: [listCouponParams.eserv, listCouponParams.ordering] };

interface TabVouchersProps {
  source?: string;
  /** The supplier whose page has opened the list. */
  merchantId?: string;
  /** The index of the tab that is open first. */
  tabIndex?: number;
  screenName: string;
}

/** All deals and missions of the store, in tabs by their kinds. */
export const TabVouchers = ({ source, merchantId, tabIndex = 0, screenName }: TabVouchersProps) => {
  const styles = useStyles();
  const first = VOUCHERS_TABS[tabIndex] ?? VOUCHERS_TABS[0];
  const [tab, setTab] = useState<string>(first.key);
  const isEserviceEnabled = useSelector((state: object) =>
    isFeatureEnabled(featureFlagsSlice.selectors.featureFlags(state), featureFlagKeys.ESERVICES),
  );
  const listSource = isBuyCustomListSource(source) ? VoucherSource.BUY_CUSTOM_LIST : VoucherSource.ALL;
  const { deals, count, areCouponsToCome, status, loadedWith, reload } = useSupplierDeals(merchantId, {
    source: listSource,
    coupons: source ? undefined : coupons,
  });
  const shown = useMemo(
    () => getVouchersFromRoute({ finalVouchers: deals, route: tab, isEserviceEnabled }),
    [deals, tab, isEserviceEnabled],
  );
  const missions = useMissions();
  // If the open tab is empty, show the missions as loading until the coupons have loaded, too.
  const others =
    areCouponsToCome && !shown.length && missions.status === 'loaded'
      ? { ...missions, status: 'loading' as const, data: undefined }
      : missions;
  const isComplete = listSource !== VoucherSource.ALL || others.status === 'loaded';
  const [isCounted] = useState(() => SCREENS_WITH_ALL_VOUCHERS_COUNT.includes(screenHistory().previousScreen));
  useDealsReport({
    deals: status === 'loaded' && deals,
    merchantId,
    screenName,
    componentName: first.label,
    countString: isCounted ? count : undefined,
  });

  const header = (
    <View style={styles.header}>
      <SevenAmSuperDealsBanner screenName={screenName} style={styles.morning} />
      <SevenAmUpcomingDealsBanner screenName={screenName} style={styles.morning} />
      <Text style={styles.title}>{texts.EVERY_DAY_DEALS}</Text>
      <Text style={styles.text}>{texts.TAP_A_DEAL}</Text>
      <View style={styles.tabs}>
        <TabHeaders handlePress={setTab} routeKey={tab} isEserviceEnabled={isEserviceEnabled} />
      </View>
      {!isComplete && (
        <LoadedView loaded={others} failedText={missionTexts.MISSIONS_NOT_LOADED} style={styles.missions} isSmall>
          {() => null}
        </LoadedView>
      )}
    </View>
  );
  // Deals and missions are in one list, so the button for trying again loads both.
  const reloadAll = () => Promise.all([reload(), missions.reload()]);
  return (
    <LoadedView
      loaded={{ ...loadedWith(shown), reload: reloadAll }}
      failedText={texts.DEALS_NOT_LOADED}
      style={styles.waiting}
    >
      {(vouchers) => (
        <AllSuperDeals
          vouchers={vouchers}
          source={listSource}
          screenName={screenName}
          renderListHeaderComponent={header}
          isComplete={isComplete}
        />
      )}
    </LoadedView>
  );
};

const useStyles = createStyles((theme) => ({
  header: { paddingTop: 12 },
  morning: { marginHorizontal: 14, marginBottom: 12 },
  title: { ...Typography.boldText, paddingHorizontal: 14, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, paddingHorizontal: 14, color: theme.textMid },
  tabs: { marginTop: 12 },
  missions: { paddingTop: 14, paddingHorizontal: 14 },
  waiting: { flex: 1, padding: 14 },
}));
