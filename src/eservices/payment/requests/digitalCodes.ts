import { ACTIVITIES_PATHS } from '@/contract/activities';
import { TRANSACTION_STATUS, telcoStatusCodes } from '@/contract/eServiceCodes';
import type { ActivityRecord } from '@/contract/records/activity';
import { envConfig } from '@/core/settings/envConfig';
import { setTelcoPaymentStatus } from '@/eservices/rules/outcomes';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { servicePayments } from './servicePayments';

const known: readonly unknown[] = Object.values(telcoStatusCodes);

export const digitalCodes = servicePayments({
  name: 'digitalCode',
  request: ({ storeId, product, payload }, reference) => ({
    baseURL: envConfig.DIGITAL_PRODUCTS_API_BASE_URL,
    path: 'transactions/',
    additionalHeaders: { 'client-request-id': reference },
    data: { storeId, product, payload },
  }),
  /** The service itself can't be asked: the store's history has what was sold. */
  lookUp: async ({ reference: user_reference_no }) => {
    const { data } = await sendSignedIn<{ data?: ActivityRecord }>({
      baseURL: envConfig.TRANSACTION_HISTORY_API_BASE_URL,
      path: ACTIVITIES_PATHS.activity,
      params: { user_reference_no },
    });
    if (data.success === false) return {};
    const sale = data.data?.data;
    return sale && { status: sale.app_status };
  },
  payee: ({ payload }) => [payload],
  statusOf: ({ coupon, status }) => {
    if (coupon?.code) return TRANSACTION_STATUS.SUCCESSFUL;
    return known.includes(status) ? setTelcoPaymentStatus(status) : undefined;
  },
  describe: ({ coupon }) => ({ code: coupon?.code }),
});
