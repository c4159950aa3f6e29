import type { StoreDataObject } from '@/account/routes';
import { setTTIStartTime } from '@/analytics/timing';
import { getStoreDetails } from '@/checkout/components/confirm/storeDetails';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { isNuro } from '@/core/settings/editions';
import { isEmpty } from '@/core/values/isEmpty';
import { isZentaroFMCGById } from '@/goods/rules/merchants/merchantHelpers';
import { isServed } from '@/profile/rules/deliveryCluster';

const { IS_DONE_COMPLETE_STORE_PROFILE, GSTIN, SHOW_ADD_GSTIN_POPUP } = storageKeys;

/**
 * True if the owner can check out without entering more details of the store. The Nuro edition also asks once for the
 * tax number.
 */
const isProfileComplete = ({ photo, cluster_id, store_address }: StoreDataObject) => {
  const isKnown = !isEmpty(photo) && isServed(cluster_id) && !isEmpty(store_address);
  if (!isKnown && !keyValueStore.getBoolean(IS_DONE_COMPLETE_STORE_PROFILE)) return false;
  return !isNuro() || !isEmpty(keyValueStore.get(GSTIN)) || keyValueStore.getBoolean(SHOW_ADD_GSTIN_POPUP) === true;
};

/**
 * Opens the confirmation of the ticked suppliers' orders. If details of the store are missing, the owner enters them
 * first.
 */
export const checkOutTicked = (payloads: readonly MerchantOrderPayload[]) => {
  const orderPayload = payloads.filter(({ isSelected }) => isSelected);
  const dataObject = getStoreDetails();
  if (!isProfileComplete(dataObject)) {
    return navigate('CompleteStoreProfile', { orderPayload, dataObject: { ...dataObject, stepsCompleted: '' } });
  }
  const own = payloads.find(({ merchant_id }) => isZentaroFMCGById(merchant_id));
  setTTIStartTime({ key: storageKeys.TTI_START_CONFIRM_ORDER_ACTIVITY });
  navigate('OrderConfirm', { orderPayload, ...(own && { merchantId: own.merchant_id }) });
};
