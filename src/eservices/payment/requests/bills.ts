import { FormFieldType } from '@/contract/eServices';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import { envConfig } from '@/core/settings/envConfig';
import { isBillPaymentProcessing, knownBillOutcome } from '@/eservices/rules/outcomes';
import { setFrequentlyUsedBillers } from '@/eservices/state/frequentBillers';
import { askStatus } from '@/services/payments/askStatus';
import { servicePayments } from './servicePayments';

const baseURL = envConfig.BILL_PAYMENTS_API_BASE_URL;
const { POST_PAY_BILL, GET_PAYMENT_STATUS } = eServicePaths.billers;

const entriesOf = (fields: unknown) =>
  Object.entries(Object(fields)).flatMap(([key, value]) =>
    key === FormFieldType.AMOUNT ? [] : `${key} ${value ?? ''}`.trim(),
  );

export const bills = servicePayments({
  name: 'bill',
  transactionType: 'BAYAD_PAYMENT',
  offers: ['billers', 'billersByType'],
  request: (body, client_id) => ({ baseURL, path: POST_PAY_BILL, data: { ...body, client_id } }),
  lookUp: ({ reference: client_id, details }) =>
    askStatus(baseURL, GET_PAYMENT_STATUS, { client_id, biller_id: details?.billerId }),
  // The fields hold what the owner has typed, so leave out the amount there: "500" and "500.00" are the same bill.
  payee: ({ biller_id, fields, amount }) => [String(biller_id), entriesOf(fields), Number(amount)],
  // Earlier versions of the app stored the fields with the typed amount, and before that without the checkboxes that the
  // owner hadn't touched.
  formerPayees: ({ biller_id, fields, amount }) => [
    [biller_id, fields, amount],
    [biller_id, Object.fromEntries(Object.entries(Object(fields)).filter(([, value]) => value !== false)), amount],
  ],
  statusOf: ({ status }) => knownBillOutcome(status),
  describe: ({ id, status, rebate_amount, unique_identifier, view_receipt }) => ({
    order_id: id === undefined ? undefined : String(id),
    isProcessing: isBillPaymentProcessing(status),
    rebate: rebate_amount,
    uniqueIdentifier: unique_identifier ?? null,
    hasReceipt: view_receipt,
  }),
  note: ({ payment, standing }) => {
    const billerId = payment.details?.billerId;
    if (standing !== 'notPaid' && billerId !== undefined) setFrequentlyUsedBillers(billerId);
  },
});
