import { useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { view_my_orders } from '@/analytics/events/orders';
import { MY_ORDER_TABS } from '@/checkout/rules/payment/orderPaymentConstants';
import { screenNames } from '@/contract/names/screenNames';
import { appEventChannels, emitAppEvent } from '@/core/events';
import type { ScreenProps } from '@/core/feature';
import { AccountOrders } from '@/orders/components/history/AccountOrders';
import { historyTexts as texts } from '@/orders/historyTexts';
import { useGetOrdersQuery } from '@/orders/requests/useGetOrdersQuery';
import { ordersSlice } from '@/orders/state/ordersSlice';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { AccountTemplate } from '@/ui/templates/AccountTemplate';

const Orders = ({ route: { params }, navigation }: ScreenProps<'Orders'>) => {
  const [tab, setTab] = useState<string>(MY_ORDER_TABS[0]);
  const loaded = useGetOrdersQuery();
  const stored = useSelector(ordersSlice.selectors.orders);
  const changed = params?.orderDetails;
  const orders = useMemo(() => {
    const known = loaded.items.length ? loaded.items : stored;
    return changed?.id ? known.map((order) => (order.id === changed.id ? changed : order)) : known;
  }, [loaded.items, stored, changed]);
  useEffect(() => {
    emitAppEvent(appEventChannels.ON_RUN_UPDATES_ICON_ANIMATION);
    view_my_orders().runViewMyOrdersEvent();
  }, []);
  return (
    <AccountTemplate
      headerTitle={texts.MY_ORDERS}
      screenName={screenNames.orderHistory.Activity}
      metaDataParam={{ status: tab }}
      showAccountDetails={false}
      theme="dark"
      showChatButton
      showUpdateButton
    >
      <AccountOrders loaded={loaded} orders={orders} route={tab} onPress={setTab} />
      <LoadingModal
        show={loaded.isReloading || ['loading', 'loadingMore'].includes(loaded.status)}
        message={texts.GETTING_ORDER_LIST_PLEASE_WAIT}
        onCloseModal={navigation.goBack}
      />
    </AccountTemplate>
  );
};

export default Orders;
