import { storageKeys } from '@/contract/names/storageKeys';
import { VoucherSource } from '@/contract/promotions';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { ttiComponentNames } from './timingNames';

interface ServiceList {
  eServiceType?: string;
  showBillerCategories?: boolean;
  isOnlineShopping?: boolean;
}

const { SERVICE_ITEMS_ACTIVITY: lists } = ttiComponentNames;

/** The name under which the loading time of a list of providers is reported. */
export const generateDisplayAvailableMerchantsTTIParams = ({
  eServiceType = '',
  showBillerCategories = false,
  isOnlineShopping = false,
}: ServiceList) => {
  const parts: Readonly<Record<string, string>> = {
    [envConfig.DB_TELCO]: lists.serviceItemsMerchants,
    [envConfig.DB_WALLETS]: lists.serviceItemsEWalletMerchants,
    [envConfig.DB_BILLERS]: showBillerCategories
      ? lists.serviceItemsPayBillersList1
      : lists.serviceItemsPayBillersList2,
    [envConfig.DB_MERCHANTS]: isOnlineShopping ? lists.serviceItemsOnlineShoppingMerchants : '',
    [envConfig.DB_DIGITAL]: lists.serviceItemsWifiMerchants,
  };
  return { componentName: parts[eServiceType] ?? '', service: eServiceType };
};

/**
 * The name under which the app reports how long a payment took. `flow` shows whether a remittance sends or receives
 * money.
 */
export const generateEServicePaymentSummaryTransactionTTIParams = ({
  eServiceType = '',
  flow = '',
}: {
  eServiceType?: string;
  flow?: string;
}) => {
  const parts: Readonly<Record<string, string>> = {
    [envConfig.DB_TELCO]: ttiComponentNames.LOAD_REQUEST_PROCESSING_ACTIVITY.doneTelcoOrderTransaction,
    [envConfig.DB_WALLETS]: ttiComponentNames.TOP_UP_REQUEST_PROCESSING_ACTIVITY.doneEWalletOrderTransaction,
    [envConfig.DB_BILLERS]: ttiComponentNames.BILLER_PAYMENT_PROCESSING_ACTIVITY.donePayBillOrderTransaction,
    [envConfig.DB_FINANCE]:
      flow === appStrings.RECEIVE_MONEY
        ? ttiComponentNames.REMITTANCE_ACTIVITY.remittanceRecieveOrder
        : ttiComponentNames.REMITTANCE_PAYMENT_PROCESSING_ACTIVITY.doneRemittancePaymentTransaction,
  };
  return { componentName: parts[eServiceType] ?? '', service: eServiceType };
};

const { MERCHANT_SELECTION, ORDER_DASHBOARD_ACTIVITY, SKU_ACTIVITY } = ttiComponentNames;

const voucherLists: Readonly<Record<string, { key: string; name: string; hasId?: true }>> = {
  [VoucherSource.HOME]: {
    key: storageKeys.TTI_START_PRODUCT_CATEGORIES_VOUCHERS,
    name: ORDER_DASHBOARD_ACTIVITY.vouchers,
    hasId: true,
  },
  [VoucherSource.PRODUCT_CATALOG]: {
    key: storageKeys.TTI_START_SKU_ACTIVITY_VOUCHERS,
    name: SKU_ACTIVITY.vouchers,
    hasId: true,
  },
  [VoucherSource.E_SERVICES]: { key: storageKeys.TTI_START_E_KALYO_TAB, name: MERCHANT_SELECTION.eVouchers },
  [VoucherSource.EKAL_MISSIONS]: {
    key: storageKeys.TTI_START_MERCHANT_SELECTION_EKAL_MISSION,
    name: MERCHANT_SELECTION.eVouchers,
  },
  [VoucherSource.MERCHANT_SELECTION]: {
    key: storageKeys.TTI_START_MERCHANT_SELECTION_VOUCHERS,
    name: MERCHANT_SELECTION.vouchers,
  },
  [VoucherSource.NON_EKAL_MISSIONS]: {
    key: storageKeys.TTI_START_MERCHANT_SELECTION_NON_EKAL_MISSION,
    name: MERCHANT_SELECTION.nonEKalMissions,
    hasId: true,
  },
  [VoucherSource.BUY_LANDING_PAGE]: {
    key: storageKeys.TTI_START_VOUCHER_BUY_LANDING,
    name: MERCHANT_SELECTION.vouchers,
    hasId: true,
  },
};

/**
 * Describes how the app reports the loading time of a voucher list. `key` is the storage key of the start time. `name`
 * and the supplier's `id` go into the report.
 */
export const getVouchersListTTIParams = (source: string, id: string) => {
  const { key, name, hasId } = voucherLists[source] ?? { key: '', name: '', hasId: true };
  return { key, name, id: hasId ? id : '' };
};
