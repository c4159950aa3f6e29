import { TRANSACTION_STATUS } from '@/contract/transactions';
import { envConfig } from '@/core/settings/envConfig';
import { findSale } from '@/eservices/requests/findSale';
import { isOfRequest, knownTelcoOutcome } from '@/eservices/rules/outcomes';
import { servicePayments } from './servicePayments';

export const digitalCodes = servicePayments({
  name: 'digitalCode',
  offers: ['digital'],
  request: ({ storeId, product, payload }, reference) => ({
    baseURL: envConfig.DIGITAL_PRODUCTS_API_BASE_URL,
    path: 'transactions/',
    additionalHeaders: { 'client-request-id': reference },
    data: { storeId, product, payload },
  }),
  lookUp: async ({ reference }) => {
    const sale = await findSale(reference);
    return sale && { status: sale.app_status };
  },
  payee: ({ payload }) => [payload],
  statusOf: ({ coupon, status }) => {
    if (coupon?.code) return TRANSACTION_STATUS.SUCCESSFUL;
    return isOfRequest(status) ? undefined : knownTelcoOutcome(status);
  },
  describe: ({ coupon }) => ({ code: coupon?.code }),
});
