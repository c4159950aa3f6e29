import { useEffect, useMemo, useRef } from 'react';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { MY_ORDER_TABS, ORDER_LIST_EMPTY } from '@/checkout/rules/payment/orderPaymentConstants';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { OrderRecord } from '@/contract/records/order';
import { useRefetchAPI } from '@/core/screenFocus';
import { NoActivities } from '@/orders/components/list/NoActivities';
import { historyTexts as texts } from '@/orders/historyTexts';
import { ordersOfTab } from '@/orders/rules/ordersOfTab';
import type { Pages } from '@/services/requests/usePages';
import { RoundTabs } from '@/ui/components/RoundTabs';
import { LoadedList } from '@/ui/lists/LoadedList';
import { createStyles } from '@/ui/theme/createStyles';
import { AccountOrdersItem } from './AccountOrdersItem';

const tabs: readonly { name: string; label: string }[] = MY_ORDER_TABS.map((label) => ({ name: label, label }));

interface AccountOrdersProps {
  loaded: Pages<OrderRecord>;
  orders: readonly OrderRecord[];
  /** The open tab. */
  route: string;
  onPress: (tab: string) => void;
}

/**
 * The store's orders in three tabs. The first tab loads more pages while the owner scrolls. If another tab is empty,
 * pages load until it has an order to show.
 */
export const AccountOrders = ({ loaded, orders, route, onPress }: AccountOrdersProps) => {
  const styles = useStyles();
  const rows = useMemo(() => ordersOfTab(orders, route), [orders, route]);
  const goesOn = route === MY_ORDER_TABS[0] || !rows.length;
  useRefetchAPI({ refetchCallback: loaded.reload });

  const isReported = useRef(false);
  useEffect(() => {
    if (isReported.current || !orders.length) return;
    isReported.current = true;
    callTTIEvent({
      startTimeToInteractionKey: storageKeys.TTI_START_ACCOUNT_ORDERS_ACTIVITY,
      componentName: ttiComponentNames.ORDER_HISTORY_ACTIVITY,
      current_screen_name: screenNames.orderHistory.Activity,
      previousScreenName: screenNames.AccountActivity,
      shouldRemoveTTIKey: true,
    });
  }, [orders]);

  return (
    <LoadedList
      loaded={{ ...loaded, loadMore: goesOn ? loaded.loadMore : undefined }}
      data={rows}
      keyExtractor={({ id = '' }) => id}
      renderItem={({ item }) => <AccountOrdersItem order={item} />}
      ListHeaderComponent={<RoundTabs tabs={tabs} openTab={route} onPress={onPress} />}
      onEndReachedThreshold={0.5}
      style={rows.length ? styles.filled : styles.empty}
      empty={<NoActivities title="" message={ORDER_LIST_EMPTY} />}
      failedText={texts.ORDERS_NOT_LOADED}
    />
  );
};

const useStyles = createStyles((theme) => ({
  filled: { backgroundColor: theme.backgroundColor },
  empty: { backgroundColor: theme.surface },
}));
