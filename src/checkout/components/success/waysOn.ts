import { setTTIStartTimes } from '@/analytics/timing';
import { navigateToMerchantHome } from '@/catalog/components/merchants/openMerchants';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { CartListMerchant } from '@/contract/records/cart';
import type { PlacedOrder } from '@/contract/records/order';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate, resetToApp } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { creditChanged } from '@/credit/requests/creditChanged';
import { updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';
import { navigateToCategorizedActivityList } from '@/orders/components/navigateToCategorizedActivityList';
import { emitOrderTrackAccount } from '@/orders/rules/orderTrackingEmitters';
import { afterPaint } from '@/platform/device/idle';

// Each way leaves nothing of the purchase open below, where a press or two would buy it again.

/** The service books coins and credit a little after the order. In milliseconds. */
const bookingTime = 10_000;

const onlyMerchant = () => {
  const [only, ...others] = DataContext.get().merchants;
  return others.length ? undefined : only;
};

/** Shows owners where to find their first order, once. */
export const startOrderTour = () => {
  const { IS_DONE_FIRST_APP_ORDER, ORDER_TRACK_ACTIVITIES } = storageKeys;
  if (keyValueStore.get(IS_DONE_FIRST_APP_ORDER) && !keyValueStore.get(ORDER_TRACK_ACTIVITIES)) emitOrderTrackAccount();
};

const leaveFor = (open: () => unknown) => {
  setTimeout(creditChanged, bookingTime);
  resetToApp();
  open();
  // The tabs are new, and hear it once they are drawn.
  afterPaint(startOrderTour);
};

/** Home. For a store with one supplier, that is where it buys. */
export const leaveForHome = () =>
  leaveFor(() => {
    const merchant = onlyMerchant();
    if (merchant) navigateToMerchantHome({ merchant });
  });

/** Where stores buy that order from several suppliers at once. */
export const leaveForCatalog = () => leaveFor(() => navigate('Products', { screen: 'Vudarur' }));

/** The list of all orders. */
export const openOrders = () => {
  resetToApp();
  navigateToCategorizedActivityList({
    activityCategoryName: ACTIVITY_CATEGORY_CAMELCASE_NAMES.myOrders,
    from: screenNames.OrderCompleteActivity,
  });
};

export const onTrackOrder = ({ id = '', parcels = [] }: Partial<PlacedOrder> = {}) => {
  setTTIStartTimes({ startTimeKeys: [storageKeys.TTI_START_INVOICE_ACTIVITY] });
  resetToApp();
  navigate('AccountOrderDetails', {
    orderDetails: false,
    from: '',
    orderUuid: id,
    fromDeepLink: false,
    isFromOrders: true,
    merchantOrderId: parcels[0]?.parcelId ?? '',
    fmcgOrderId: '',
  });
};

interface Next {
  /** Those that still hold goods. */
  carts: readonly CartListMerchant[];
  /** The screen shows a banner of the e-services. */
  hasBanner: boolean;
  order?: PlacedOrder;
}

/** On to what the owner most likely does next: the other carts, or else the e-services, or the order. */
export const goOn = ({ carts: [cart], hasBanner, order }: Next) => {
  if (cart) {
    const { productList, ...merchant } = cart;
    resetToApp();
    dispatch(updateActiveMerchant(merchant));
    const opened = { merchantId: merchant.id, merchantName: merchant.name ?? '' };
    return navigate('Cart', { ...opened, id: String(Math.floor(Date.now() / 1000)) });
  }
  if (!hasBanner && !onlyMerchant()) return onTrackOrder(order);
  if (!hasBanner) return leaveForHome();
  resetToApp();
  navigate('Services', { screen: 'EServicesHome' });
};
