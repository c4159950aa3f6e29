import { NETWORK_OFFLINE, telcoStatusCodes } from '@/contract/eServiceCodes';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import { envConfig } from '@/core/settings/envConfig';
import { knownTelcoOutcome } from '@/eservices/rules/outcomes';
import { forgetLoad, logLoad } from '@/eservices/state/recentLoads';
import { updateTelcoMerchantData } from '@/eservices/state/savedServices';
import { askStatus } from '@/services/payments/askStatus';
import { isRefusedByCode, reasonOf, servicePayments } from './servicePayments';

const baseURL = envConfig.TELCO_API_BASE_URL;
const { POST_TELCO_LOAD, GET_ORDER_STATUS } = eServicePaths.telco;

export const loads = servicePayments({
  name: 'load',
  transactionType: 'TELCO_LOAD',
  offers: ['telco'],
  request: (body, order_id) => ({ baseURL, path: POST_TELCO_LOAD, isUrlEncoded: true, data: { ...body, order_id } }),
  lookUp: ({ reference: order_id }) => askStatus(baseURL, GET_ORDER_STATUS, { order_id }),
  // Leave out the sum. It changes when a promo ends, but the load is still the same.
  payee: ({ provider, phone_number, sku_id }) => [provider, phone_number, sku_id],
  formerPayees: ({ provider, phone_number, sku_id, amount }) => [[provider, phone_number, sku_id, amount]],
  isRefusal: (reason) => reason.message === telcoStatusCodes.INVALID_VOUCHER || isRefusedByCode(reason),
  statusOf: ({ transaction_status }) => knownTelcoOutcome(transaction_status),
  describe: ({ estimated_telco_rebate_details: rebate }) => ({ rebate: rebate?.rebate_value }),
  noteSent: ({ load }, order_id) => {
    if (load) logLoad({ payload: { ...load.payload, order_id }, phone_number: load.phone_number });
  },
  note: ({ payment, answer, standing, refusal, isMissing, isProved }) => {
    const { reference, details } = payment;
    if (reasonOf(refusal).title === NETWORK_OFFLINE) updateTelcoMerchantData({ id: details?.load?.providerId });
    if (!answer && (standing === 'notPaid' || isMissing)) return forgetLoad(reference);
    if (!details?.load) return;
    const { payload, phone_number } = details.load;
    // If the owner had to confirm the load with a code or the MPIN, the screen only says that the load is being
    // processed. So log the load as unfinished. Then the app shows the result later.
    const status = isProved && standing !== 'notPaid' ? undefined : answer?.data?.transaction_status;
    logLoad({ payload: { ...payload, order_id: reference }, phone_number, status });
  },
});
