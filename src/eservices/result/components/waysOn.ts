import { getCurrentTime } from '@/analytics/timing';
import { isPaymentUsingLedra } from '@/checkout/rules/payment/paymentTests';
import { currentPurchase, removePaymentOption } from '@/checkout/state/paymentDetailsSlice';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { coinGroups } from '@/contract/coins';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { appStrings } from '@/core/appStrings';
import { isBillers, isLedra, isQRMerchants } from '@/core/eServices/serviceTests';
import { type Navigation, navigate } from '@/core/navigation';
import type { Screens } from '@/core/routes';
import { dispatch } from '@/core/state/store';
import { isBillGone } from '@/credit/requests/billStatus';
import { openServices } from '@/eservices/components/openServices';
import { endingTexts as texts } from '@/eservices/endingTexts';
import { navigateToCategorizedActivityList } from '@/orders/components/navigateToCategorizedActivityList';

interface Way {
  label: string;
  /** The button's name in events. */
  button: string;
  go: () => void;
}

interface Ways {
  first: Way;
  second?: Way;
  /** Runs on a press of the back button. */
  leave: () => void;
}

const { SUCCESSFUL, PROCESSING, FAILURE } = TRANSACTION_STATUS;

/** Opens the history of what the store has sold through the services. */
export const openServicesHistory = () => {
  navigate('App');
  navigateToCategorizedActivityList({ activityCategoryName: ACTIVITY_CATEGORY_CAMELCASE_NAMES.myDUridu });
};

/** Opens store credit, and closes the result. */
const openCredit = () => {
  navigate('App');
  navigate('MyLedraStack', { screen: 'MyLedraDashBoard', params: { ttiTimeStart: getCurrentTime() } });
};
const openMessages = () => {
  navigate('App');
  navigate('UpdatesAndMessages', { screen: 'Messages', params: { ttiTimeStart: getCurrentTime() } });
};
const openSuppliers = () => {
  navigate('App');
  const params = { ttiTimeStart: getCurrentTime(), showBottomSheet: false };
  navigate('BillersStack', { screen: 'PaySuppliersHome', params });
};

const home: Way = { label: texts.TO_SERVICES, button: ButtonNames.BUMALIK_SA_E_KALYO, go: openServices };
const history: Way = { label: texts.SEE_HISTORY, button: ButtonNames.VIEW_ALL_ACTIVITIES, go: openServicesHistory };
const credit: Way = { label: texts.TO_CREDIT, button: ButtonNames.ESERV_CANCEL, go: openCredit };

/** The next steps after a payment for a bill of store credit. */
const afterBill = (status: string | undefined): Ways => {
  const messages: Way = { label: texts.SEE_MESSAGES, button: ButtonNames.VIEW_DETAILS, go: openMessages };
  if (status === SUCCESSFUL) return { first: messages, second: credit, leave: openCredit };
  if (status === PROCESSING) return { first: credit, second: home, leave: openCredit };
  const payAgain = () => {
    const { billId = '', transactionIds, planId } = currentPurchase().selectedMerchant ?? {};
    if (isBillGone({ billId, transactionIds, planId })) openCredit();
    else navigate('PaymentDetails');
  };
  const again: Way = { label: appStrings.TRY_AGAIN, button: ButtonNames.LEDRA_SUBUKAN_MULI, go: payAgain };
  return { first: again, second: credit, leave: openCredit };
};

/** The next steps after a payment to a supplier. */
const afterTransfer = (
  { statusInfo, paymentMode }: Screens['TransactionStatusScreen'],
  navigation: Navigation,
): Ways => {
  const seeHistory = () => {
    if (isPaymentUsingLedra(paymentMode)) {
      const params = { eService: 'qr_merchants' };
      return navigation.replace('MyLedraStack', { screen: 'LedraTransactionHistory', params });
    }
    const transactionFilter = { label: coinGroups.rimbo, isDateFilter: false, productName: coinGroups.rimbo };
    const previousScreenName = screenNames.PayOutbound.RimboSuccessful;
    const params = { previousScreenName, transactionFilter, ttiTimeStart: getCurrentTime() };
    navigation.replace('TokaraStack', { screen: 'TokaraHistory', params });
  };
  const suppliers: Way = { label: texts.TO_SUPPLIERS, button: ButtonNames.VIEW_SUPPLIERS, go: openSuppliers };
  if (statusInfo?.status !== SUCCESSFUL) return { first: suppliers, second: home, leave: openSuppliers };
  return { first: { ...history, go: seeHistory }, leave: openSuppliers };
};

/** The next steps that a result offers to the owner. */
export const waysOn = (result: Screens['TransactionStatusScreen'], navigation: Navigation): Ways => {
  const { eServiceType, statusInfo = {}, requestObject, processingFee } = result;
  const { status, retry } = statusInfo;
  if (isLedra(eServiceType)) return afterBill(status);
  if (isQRMerchants(eServiceType)) return afterTransfer(result, navigation);
  const leave = openServices;
  if (status === SUCCESSFUL) {
    const hasReceipt = !isBillers(eServiceType) || statusInfo.hasReceipt;
    const openReceipt = () =>
      navigation.push('ProcessingScreen', { eServiceType, order_id: result.orderId, receipt: true });
    const receipt: Way = { label: texts.SEE_RECEIPT, button: ButtonNames.VIEW_RECEIPT, go: openReceipt };
    return { first: history, second: hasReceipt ? receipt : undefined, leave };
  }
  if (status === PROCESSING) return { first: history, second: home, leave };
  const isFailedBill = isBillers(eServiceType) && status === FAILURE;
  const toServices: Way = isFailedBill ? { ...home, button: ButtonNames.ESERV_CANCEL } : home;
  if (!retry) return { first: toServices, leave };
  const tryAgain = () =>
    navigation.replace('ProcessingScreen', {
      eServiceType,
      processingFee,
      tryAgainRequestObject: requestObject,
      ttiTimeStart: getCurrentTime(),
    });
  const again: Way = { label: appStrings.TRY_AGAIN, button: ButtonNames.ESERV_TRY_AGAIN, go: tryAgain };
  const second: Way = {
    ...toServices,
    go: () => {
      dispatch(removePaymentOption());
      openServices();
    },
  };
  return { first: again, second, leave };
};
