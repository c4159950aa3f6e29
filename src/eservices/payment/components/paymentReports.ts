import { connect_to_biller } from '@/analytics/events/eservices';
import { generateEServicePaymentSummaryTransactionTTIParams } from '@/analytics/timedParts';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ServiceOutcome } from '@/contract/records/eServicePayment';
import type { PaymentInProgress } from '@/contract/records/payment';
import { isBillers, isFinance, isLedra } from '@/core/eServices/serviceTests';
import { keyValueStore } from '@/core/keyValueStore';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { entryOf } from '@/eservices/rules/eServiceMerchantData';
import { isPaidOrOpen } from '@/eservices/rules/outcomes';
import {
  logEservPaymentEvent,
  logFinishEservTransactionEvent,
  logProcessingEservTransactionEvent,
} from '@/eservices/rules/paymentEvents';
import { getProviderName, getScreenName } from '@/eservices/rules/processing';

interface Sold {
  eServiceType: string;
  purchase: PaymentInProgress;
  fromQuickLoad?: boolean;
}

const { SET_DURATION_AUTHORIZE, TTI_START_REMITTANCE_CONFIRM_ORDER } = storageKeys;

const describe = ({ eServiceType, purchase, fromQuickLoad }: Sold) => {
  const { LEANPLUM_ESERVICE_NAME: service = '', USE_CASE } = entryOf(eServiceType);
  const { name = '', selectedMerchant } = purchase;
  const ofService = isLedra(eServiceType) ? getProviderName(eServiceType) : name;
  return {
    provider: (isFinance(eServiceType) && selectedMerchant?.partner?.short_name) || ofService,
    service,
    screenName: getScreenName(eServiceType),
    useCase: USE_CASE?.DEFAULT,
    fromQuickLoad,
  };
};

/** Reports that the owner pays. `available` is the credit or the number of coins that the owner can spend. */
export const reportPaying = (sold: Sold, screenName: string, available: { credit?: number; coins?: number }) => {
  const { fromQuickLoad: _, ...described } = describe(sold);
  logEservPaymentEvent({ ...described, screenName, ...available, amount: sold.purchase.amountInfo?.totalAmount });
};

export const reportSending = (sold: Sold) => {
  const described = describe(sold);
  if (isBillers(sold.eServiceType)) {
    connect_to_biller({ parameters: { provider: described.provider, current_screen_name: described.screenName } });
  }
  logProcessingEservTransactionEvent({ ...described, startTime: Date.now() });
};

/** Reports how long the payment took. The time for confirming it with a code or the MPIN doesn't count. */
const reportTime = ({ eServiceType, purchase }: Sold, startTime?: number) => {
  const { flow } = purchase.selectedMerchant ?? {};
  const { provider, screenName = '' } = describe({ eServiceType, purchase });
  const { componentName, service } = generateEServicePaymentSummaryTransactionTTIParams({ eServiceType, flow });
  const proving = toNumber(keyValueStore.get(SET_DURATION_AUTHORIZE));
  if (proving) keyValueStore.deleteItem(SET_DURATION_AUTHORIZE);
  callTTIEvent({
    startTime,
    componentName,
    service,
    provider,
    flow,
    ...(isFinance(eServiceType) && { startTimeToInteractionKey: TTI_START_REMITTANCE_CONFIRM_ORDER }),
    current_screen_name: screenName,
    previousScreenName: screenName,
    payment_option: purchase.selectedPayment?.mode,
    eventDuration: proving && startTime ? roundNumberToTwoDecimals(getCurrentTime() - startTime - proving) : 0,
  });
};

export const reportEnd = (sold: Sold, { status, rebate, errorMessage }: ServiceOutcome, startTime?: number) => {
  reportTime(sold, startTime);
  if (isFinance(sold.eServiceType)) return;
  const { purchase } = sold;
  const end = isLedra(sold.eServiceType) && status ? status : isPaidOrOpen(status);
  logFinishEservTransactionEvent({ ...describe(sold), status: end, reason: errorMessage, rebate, purchase });
};

export const reportRetry = (sold: Sold, { errorMessage: reason }: ServiceOutcome) => {
  const { purchase } = sold;
  logFinishEservTransactionEvent({ ...describe(sold), purchase, reason, retry: true, status: false });
};
