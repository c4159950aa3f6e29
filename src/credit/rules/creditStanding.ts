import { storageKeys } from '@/contract/names/storageKeys';
import type { CreditService, StoreCreditDetails } from '@/contract/records/credit';
import { keyValueStore } from '@/core/keyValueStore';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import { getLedraAmounts, isLedraAvailableByService } from './creditLines';

/** The store's credit details from the service's latest answer. They are empty if the store has no credit. */
export const getStoreCreditDetails = () =>
  keyValueStore.getJSONObject<StoreCreditDetails>(storageKeys.STORE_CREDIT_DETAILS) ?? {};

/** True if the store can't use its credit for now, because it has bills to pay. */
export const isBlockedForNow = ({ is_velora_blocked: flag }: StoreCreditDetails) =>
  toBoolean(flag) || toNumber(flag) !== 0;

interface Availability {
  isLedraEnabled: boolean;
  vudarurLimit: number;
  duriduLimit: number;
  vudarurEnabled: boolean;
  duriduEnabled: boolean;
  /** The weekdays when the store pays its bills. */
  collectionDay: string;
}

const unavailable: Availability = {
  isLedraEnabled: false,
  vudarurLimit: 0,
  duriduLimit: 0,
  vudarurEnabled: false,
  duriduEnabled: false,
  collectionDay: '',
};

/** Returns whether the store can use credit, and how much is left in each credit line. */
export const checkIsLedraAvailable = ({
  creditServices = [],
}: {
  creditServices?: readonly CreditService[];
} = {}): Availability => {
  const { is_kyc_done, max_credit_limit, collection_day = '' } = getStoreCreditDetails();
  if (!is_kyc_done || !toNumber(max_credit_limit)) return unavailable;
  const { vudarurResult, duriduResult, vudarurLimit, duriduLimit } = getLedraAmounts(creditServices);
  const vudarurEnabled = toBoolean(vudarurResult.is_enabled);
  const duriduEnabled = toBoolean(duriduResult.is_enabled);
  if (!vudarurEnabled && !duriduEnabled) return { ...unavailable, collectionDay: collection_day };
  return {
    isLedraEnabled: true,
    vudarurLimit,
    duriduLimit,
    vudarurEnabled,
    duriduEnabled,
    collectionDay: collection_day,
  };
};

/** Returns whether the store can use credit for purchases from one supplier. @public */
export const getLedraDataPerStoreMerchant = ({
  creditServices = [],
  merchant,
}: {
  creditServices?: readonly CreditService[];
  merchant?: { credit_service_key?: string };
}) => {
  const { isLedraEnabled, vudarurEnabled, vudarurLimit } = checkIsLedraAvailable({ creditServices });
  const creditServiceKey = merchant?.credit_service_key;
  return {
    vudarurEnabled,
    vudarurLimit,
    isLedraActivated: isLedraEnabled && isLedraAvailableByService({ creditServiceKey, creditServices }),
  };
};

/** Despite its name, this function returns whether the store may ask for a higher limit. */
export const checkIsActiveCreditLine = () => {
  const { allow_cli_inc_request, account_category_id, is_kyc_done, max_credit_limit } = getStoreCreditDetails();
  return (
    toBoolean(allow_cli_inc_request) &&
    account_category_id === 1 &&
    Boolean(is_kyc_done) &&
    toNumber(max_credit_limit) > 0
  );
};
