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

// The functions in this file call `resetToApp` before they open another screen. It closes the purchase screens, so that
// the owner can't order the same goods twice.

/** The time in milliseconds that the service needs after an order to update the store's coins and credit. */
const bookingTime = 10_000;

const onlyMerchant = () => {
  const [only, ...others] = DataContext.get().merchants;
  return others.length ? undefined : only;
};

/** Shows owners once where to find their first order. */
export const startOrderTour = () => {
  const { IS_DONE_FIRST_APP_ORDER, ORDER_TRACK_ACTIVITIES } = storageKeys;
  if (keyValueStore.get(IS_DONE_FIRST_APP_ORDER) && !keyValueStore.get(ORDER_TRACK_ACTIVITIES)) emitOrderTrackAccount();
};

const leaveFor = (open: () => unknown) => {
  setTimeout(creditChanged, bookingTime);
  resetToApp();
  open();
  // `resetToApp` creates the tabs again. Start the tour only after they are rendered.
  afterPaint(startOrderTour);
};

/** Opens the home. If the store has only one supplier, the supplier's shop opens instead. */
export const leaveForHome = () =>
  leaveFor(() => {
    const merchant = onlyMerchant();
    if (merchant) navigateToMerchantHome({ merchant });
  });

/** Opens the catalog. Use it after the owner has ordered from several suppliers together. */
export const leaveForCatalog = () => leaveFor(() => navigate('Products', { screen: 'Vudarur' }));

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

/** Opens the next cart that still has goods. */
export const openNextCart = ({ productList: _, ...merchant }: CartListMerchant) => {
  resetToApp();
  dispatch(updateActiveMerchant(merchant));
  const opened = { merchantId: merchant.id, merchantName: merchant.name ?? '' };
  navigate('Cart', { ...opened, id: String(Math.floor(Date.now() / 1000)) });
};

export const openServices = () => {
  resetToApp();
  navigate('Services', { screen: 'EServicesHome' });
};
