import { telcoStatusCodes } from '@/contract/eServiceCodes';
import { storageKeys } from '@/contract/names/storageKeys';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { knownWalletOutcome } from '@/eservices/rules/outcomes';
import { askStatus } from '@/services/payments/askStatus';
import { isRefusedByCode, servicePayments } from './servicePayments';

const baseURL = envConfig.WALLETS_API_BASE_URL;
const { POST_LOAD_WALLET, GET_ORDER_STATUS } = eServicePaths.wallets;

/**
 * The service has two fields for ids. Both fields get the reference, so the service can find the payment by either
 * field.
 */
const named = (reference: string) => ({ order_id: reference, transaction_id: reference });

export const cashIns = servicePayments({
  name: 'cashIn',
  transactionType: 'WALLETS_CASHIN',
  offers: ['wallets'],
  request: (body, reference) => ({ baseURL, path: POST_LOAD_WALLET, data: { ...body, ...named(reference) } }),
  lookUp: ({ reference }) => {
    const from_account_id = keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);
    return askStatus(baseURL, GET_ORDER_STATUS, { ...named(reference), from_account_id });
  },
  payee: ({ wallet_id, to_account_id, amount }) => [wallet_id, to_account_id, amount],
  isRefusal: (reason) => reason.message === telcoStatusCodes.INVALID_VOUCHER || isRefusedByCode(reason),
  statusOf: ({ status }) => knownWalletOutcome(status),
  describe: ({ provider_txn_id, amount, to_account_id, net_bonus_points, wallet_order_id }, message) => ({
    message,
    reference_number: provider_txn_id,
    amount,
    customer_number: to_account_id,
    rebate: net_bonus_points,
    order_id: wallet_order_id,
  }),
});
