import { telcoStatusCodes, walletStatusCodes } from '@/contract/eServiceCodes';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import { NOT_PAID } from '@/contract/payments';
import { payment } from '../../payment';
import { Refusal, type RestCall, type Service } from '../../service';
import type { Words } from '../../settings';
import { couponOf, paySale, type ServicePayment, servicePaymentOf } from '../../world/eservices/servicePayments';
import { slowWallet, walletsOf } from '../../world/eservices/wallets';
import { inPesos, toCentavo } from '../../world/money';
import { withAddresses } from '../../world/pictures/withAddresses';
import { localNumber } from '../../world/world';

const { GET_WALLETS, POST_LOAD_WALLET, GET_ORDER_STATUS } = eServicePaths.wallets;
const { INVALID_CLIENT_ID, STATUS_CODE_400, STATUS_CODE_403 } = telcoStatusCodes;

const refuse = (words: Words, code: number = STATUS_CODE_400) =>
  new Refusal(words, { code: NOT_PAID, reason: { code } });

/**
 * The wallet that the request names. Refuses the request if the store can't put this amount into the customer's wallet.
 */
const wanted = ({ world, store, body }: RestCall, amount: number) => {
  const wallet = walletsOf(world, store).find(({ wallet_id }) => wallet_id === String(body.wallet_id));
  if (!wallet?.is_enabled || wallet.is_blocked || String(body.from_account_id) !== store.accountId) {
    throw refuse(['Hindi ka pa puwedeng mag-cash in dito.', "You can't cash in here yet."], STATUS_CODE_403);
  }
  const customer = String(body.to_account_id ?? '');
  if (!/^0?9\d{9}$/.test(customer)) throw refuse(['Hindi tama ang number.', 'This number isn’t right.']);
  if (localNumber(customer) === store.mobile) {
    throw refuse(['Hindi puwede ang sarili mong number.', 'You can’t cash in to your own number.']);
  }
  const { min_amount, max_amount } = wallet;
  if (amount < Number(min_amount) || amount > Number(max_amount)) {
    throw refuse([
      `${inPesos(min_amount, 0)} hanggang ${inPesos(max_amount, 0)} lang.`,
      `Only ${inPesos(min_amount, 0)} to ${inPesos(max_amount, 0)}.`,
    ]);
  }
  return { wallet, customer: localNumber(customer) };
};

const payeeOf = ({ body }: RestCall) =>
  [body.wallet_id, localNumber(body.to_account_id), Number(body.amount)].join(' ');

const cashIn = payment({
  reference: ({ body }) => body.order_id,
  amount: ({ body }) => body.amount,
  pay: (call, amount) => {
    const { world, store, body } = call;
    const { wallet, customer } = wanted(call, amount);
    const coupon = couponOf(world, store, body);
    const sale = {
      reference: String(body.order_id || world.newId('cash-in-')),
      subcategory: 'WALLETS',
      payee: payeeOf(call),
      provider: wallet.name,
      product: 'Cash-in',
      account: customer,
      worth: amount,
      amount: Math.max(0, toCentavo(amount - (coupon?.discount ?? 0))),
      rebate: coupon?.rebate ?? 0,
      couponSession: coupon?.session,
      takes: wallet.wallet_id === slowWallet ? 120_000 : 0,
    };
    const paid = paySale(world, store, sale, body);
    coupon?.take();
    return paid;
  },
});

const statuses = {
  SUCCESSFUL: walletStatusCodes.STATUS_COMPLETED,
  PENDING: walletStatusCodes.STATUS_PROCESSING,
  FAILED: walletStatusCodes.STATUS_FAILED,
} as const;

const told = ({ reference, status, activity, worth, account, rebate }: ServicePayment) => ({
  status: statuses[status],
  wallet_order_id: reference,
  provider_txn_id: `W${activity.id}`,
  amount: worth,
  to_account_id: account,
  net_bonus_points: rebate,
});

const findCashIn = ({ world, store }: RestCall, reference: unknown) => {
  const found = servicePaymentOf(world, store, reference);
  return found?.subcategory === 'WALLETS' ? found : undefined;
};

/** Cash-ins: a customer pays the store in cash, and gets the sum in an e-wallet. */
export default {
  rest: {
    WALLETS_API_BASE_URL: {
      [`GET ${GET_WALLETS}`]: ({ world, store, origin }) => withAddresses(walletsOf(world, store), origin),
      [`POST ${POST_LOAD_WALLET}`]: (call) => {
        const known = findCashIn(call, call.body.order_id);
        if (known && known.payee !== payeeOf(call)) {
          throw refuse(
            ['Ibang cash-in na ang may ganitong number.', 'Another cash-in goes by this id.'],
            INVALID_CLIENT_ID,
          );
        }
        return told(known ?? (cashIn(call) as ServicePayment));
      },
      [`GET ${GET_ORDER_STATUS}`]: (call) => {
        const found = findCashIn(call, call.query.order_id);
        return found ? told(found) : null;
      },
    },
  },
} satisfies Service;
