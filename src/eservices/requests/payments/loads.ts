import { telcoStatusCodes } from '@/contract/eServiceCodes';
import { eServicePaths } from '@/contract/eServicePaths';
import { envConfig } from '@/core/settings/envConfig';
import { setTelcoPaymentStatus } from '@/eservices/rules/outcomes';
import { forgetLoad, logLoad } from '@/eservices/state/recentLoads';
import { servicePayments } from './servicePayments';

const { POST_TELCO_LOAD, GET_ORDER_STATUS } = eServicePaths.telco;
const { INVALID_CLIENT_ID, STATUS_CODE_400, STATUS_CODE_403, INVALID_VOUCHER } = telcoStatusCodes;
const refusals: readonly unknown[] = [INVALID_CLIENT_ID, STATUS_CODE_400, STATUS_CODE_403];
const known: readonly unknown[] = Object.values(telcoStatusCodes);

export const loads = servicePayments({
  name: 'load',
  transactionType: 'TELCO_LOAD',
  to: { baseURL: envConfig.TELCO_API_BASE_URL, path: POST_TELCO_LOAD, isUrlEncoded: true },
  status: { path: GET_ORDER_STATUS, params: (order_id) => ({ order_id }) },
  ids: ['order_id'],
  payee: ({ provider, phone_number, sku_id, amount }) => [provider, phone_number, sku_id, amount],
  isRefusal: ({ code, message }) => message === INVALID_VOUCHER || refusals.includes(code),
  statusOf: ({ transaction_status }) =>
    known.includes(transaction_status) ? setTelcoPaymentStatus(transaction_status) : undefined,
  describe: ({ estimated_telco_rebate_details: rebate }) => ({ rebate: rebate?.rebate_value }),
  note: ({ payment, answer, standing, isMissing, isProved }) => {
    const { reference, details } = payment;
    if (!answer && (standing === 'notPaid' || isMissing)) return forgetLoad(reference);
    if (!details?.load) return;
    const { payload, phone_number } = details.load;
    // Of a load that was just proved, its owner still has to hear the end.
    const status = isProved && standing !== 'notPaid' ? undefined : answer?.data?.transaction_status;
    logLoad({ payload: { ...payload, order_id: reference }, phone_number, status });
  },
});
