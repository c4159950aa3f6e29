import { eServicePaths } from '@/contract/paths/eServicePaths';
import type { RemittanceRequest } from '@/contract/records/remittance';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { envConfig } from '@/core/settings/envConfig';
import { remittanceStatus } from '@/eservices/remittance/requests/remittanceStatus';
import { getFormData, getReceiverMobileNumber } from '@/eservices/remittance/rules/formData';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { isOfRequest, knownTelcoOutcome } from '@/eservices/rules/outcomes';
import { markOf } from '@/services/payments/unsettledPayments';
import { isRefusedByCode, servicePayments } from './servicePayments';

const { POST_SEND, POST_RECEIVE } = eServicePaths.remittance;
const { REMITTANCE_TYPES } = ESERVICE_MERCHANT_DATA.finance;

const isSent = (flow: unknown) => flow === REMITTANCE_TYPES.SEND_MONEY.label;

export const remittances = servicePayments({
  name: 'remittance',
  transactionType: 'WALLETS_REMITTANCE',
  offers: ['finance'],
  request: async (body, reference) => ({
    baseURL: envConfig.REMITTANCE_API_BASE_URL,
    path: isSent(body.flow) ? POST_SEND : POST_RECEIVE,
    data: await getFormData(body as Partial<RemittanceRequest>, reference),
  }),
  lookUp: ({ reference }) => remittanceStatus(reference),
  // The payee is stored until the result is known, so it must not contain names or numbers of people.
  payee: (body) => {
    const { partner, flow, receiveCode, processingFeeData, data } = body as Partial<RemittanceRequest>;
    // The code is enough to recognise a payout, because anybody who has the code gets the money. So leave out the
    // receiver.
    if (receiveCode) return [partner?.id, flow, receiveCode];
    return [partner?.id, flow, processingFeeData?.amount, markOf(getReceiverMobileNumber(data))];
  },
  formerPayees: (body) => {
    const { partner, flow, receiveCode, processingFeeData } = body as Partial<RemittanceRequest>;
    return [[partner?.id, flow, receiveCode ?? processingFeeData?.total]];
  },
  isSingle: (body) => Boolean(body.receiveCode),
  isFinalAfterProof: true,
  isRefusal: isRefusedByCode,
  // If the answer doesn't say how the remittance stands, an order id shows that it was successful.
  statusOf: ({ status, c_order_id, order_id }) => {
    if (status && !isOfRequest(status)) return knownTelcoOutcome(status);
    return c_order_id || order_id ? TRANSACTION_STATUS.SUCCESSFUL : undefined;
  },
  describe: ({ c_order_id, order_id, rebate, amount }, _, reference) => ({
    // Some services send the app's own reference back, but the partner doesn't know it.
    code: [c_order_id, order_id].find((id) => id && String(id) !== reference),
    rebate,
    amount,
  }),
});
