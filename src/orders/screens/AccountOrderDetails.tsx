import { useEffect } from 'react';
import { AppState } from 'react-native';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { resetToApp } from '@/core/navigation';
import { useFocusCheck, useOwnerReturn } from '@/core/screenFocus';
import { navigateToCategorizedActivityList } from '@/orders/components/navigateToCategorizedActivityList';
import { OrderDetails } from '@/orders/components/order/OrderDetails';
import { OrderDetailsLoader } from '@/orders/components/order/OrderDetailsLoader';
import { orderTexts as texts } from '@/orders/orderTexts';
import { GET_ORDER } from '@/orders/requests/orderDocuments';
import type { OrderAnswer, OrderIds } from '@/orders/requests/useGetOrder';
import { parcelStatus } from '@/orders/rules/orderStatusDisplay';
import { useLoaded } from '@/services/requests/useLoaded';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const openMyOrders = () =>
  navigateToCategorizedActivityList({
    activityCategoryName: ACTIVITY_CATEGORY_CAMELCASE_NAMES.myOrders,
    shouldUpdateActivityList: true,
  });

const minute = 60_000;

/** The screen of one order, in its current state. */
const AccountOrderDetails = ({ route: { params }, navigation }: ScreenProps<'AccountOrderDetails'>) => {
  const { orderUuid, merchantOrderId, fmcgOrderId, isFromOrders, fromDeepLink } = params;
  const handedOver = params.orderDetails || undefined;
  const id = orderUuid || handedOver?.id;
  const ids = id ? { id } : { reference_id: fmcgOrderId || merchantOrderId };
  const loaded = useLoaded<OrderAnswer, OrderIds>({ query: GET_ORDER, location: 'GET_ORDER' }, ids);
  useOwnerReturn(loaded.reload);
  // Until the order has loaded, show the one from the list, although it lacks some details.
  const order = loaded.data ? loaded.data.response : handedOver;

  // At the first step, the screen asks the owner to wait. So it loads the order again every minute until the supplier
  // has accepted it.
  const isWaiting = order?.parcels?.some((parcel) => parcelStatus(parcel).sort === 1);
  const isInFront = useFocusCheck();
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => isInFront() && AppState.currentState !== 'background' && loaded.reload(), minute);
    return () => clearInterval(timer);
  }, [isWaiting]);

  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else resetToApp();
    if (isFromOrders) openMyOrders();
  };
  return (
    <SimpleTemplate
      headerTitle={texts.ORDER_DETAILS}
      screenName={screenNames.OrderInvoiceActivity}
      showCartButton={false}
      onPressBack={leave}
    >
      {order ? (
        // While this screen is open, a link can open another order or parcel on it. Then the `key` changes, so that
        // `OrderDetails` keeps nothing of the earlier order.
        <OrderDetails
          key={JSON.stringify([ids, merchantOrderId, fmcgOrderId])}
          order={order}
          opened={params}
          reload={loaded.reload}
          onLeave={() => {
            leave();
            if (fromDeepLink) openMyOrders();
          }}
        />
      ) : (
        <LoadedView loaded={loaded} failedText={texts.ORDER_NOT_LOADED} skeleton={<OrderDetailsLoader />} style={style}>
          {() => (
            <ZTEmptyList
              message={texts.ORDER_NOT_FOUND}
              displayButton
              buttonLabel={appStrings.GO_BACK_SMALL}
              onButtonPress={leave}
            />
          )}
        </LoadedView>
      )}
    </SimpleTemplate>
  );
};

export default AccountOrderDetails;

const style = { paddingHorizontal: 14 };
