import { BANK_ACCOUNT_STATES } from '@/contract/banks';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import type { ResponseUrls } from '@/contract/records/topUp';
import { PLAIN_RECHARGE_TYPE, TOP_UP_REQUEST_STATUS, TOPUP_CATEGORIES, TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { notPaid, type RestCall, type Service } from '../../service';
import { inPesos } from '../../world/money';
import { bankPaymentPath, openBankPayment } from '../../world/payments/bankPayments';
import { localDate } from '../../world/time';
import { ownAccount } from '../../world/wallet/bankLinks';
import { topUpBanksOf } from '../../world/wallet/banks';
import { checkFee, collectionFee } from '../../world/wallet/riderDates';
import { feeOf, topUpOption } from '../../world/wallet/topUpOptions';
import { endTopUp, requestTopUp, topUpsOf } from '../../world/wallet/topUps';
import { checkoutAddress, counterAddress, endAddresses } from '../payments/paymentPages';

const { SHIPPER_TOP_UP, SHIPPER_TOP_UP_WITHOUT_FEE, UNPLANNED_TOPUP } = TOPUP_RECHARGE_TYPE;
const byRider: readonly number[] = [SHIPPER_TOP_UP, SHIPPER_TOP_UP_WITHOUT_FEE, UNPLANNED_TOPUP];

/**
 * The limits and the fee for the chosen way to top up, or for the bank of the chosen account. Undefined if the store
 * can't use this way or this bank now.
 */
const wayOf = ({ world, store, body }: RestCall) => {
  if (!body.bank_account_id) {
    const option = topUpOption(world, body.provider_source_id);
    return option?.is_enabled ? { ...option, name: option.heading } : undefined;
  }
  const account = ownAccount(world, store, body.bank_account_id);
  const known = topUpBanksOf(world).find(({ bank }) => bank.provider_bank_id === account.xendit_source_id);
  const isUsable =
    account.status === BANK_ACCOUNT_STATES.ACTIVE && known?.bank.provider_bank_id === Number(body.provider_bank_id);
  return known && isUsable ? { ...known, name: known.bank.name ?? '', account } : undefined;
};

/** Begins a top-up that the owner pays online. Returns the URL of the page on which the owner pays. */
const askOnline = (call: RestCall, amount: number): ResponseUrls => {
  const { world, store, body, base } = call;
  const way = wayOf(call);
  if (!way) throw notPaid('Hindi ito magagamit ngayon.', "This can't be used now.");
  const { min_amount = 0, max_amount = Number.POSITIVE_INFINITY } = way;
  if (amount < min_amount || amount > max_amount) {
    throw notPaid(
      `Mula ${inPesos(min_amount, 0)} hanggang ${inPesos(max_amount, 0)} lang.`,
      `Only from ${inPesos(min_amount, 0)} to ${inPesos(max_amount, 0)}.`,
    );
  }
  const fee = feeOf(way, amount);
  checkFee(fee, body.processing_fee);
  const topUp = requestTopUp(world, store, {
    c_order_id: String(body.c_order_id),
    by: 'online',
    way: way.name,
    amount,
    fee,
  });
  const reference_id = topUp.id;
  if (way.category_id === TOPUP_CATEGORIES.OVER_THE_COUNTER) {
    return { payment_url: counterAddress(base, topUp), reference_id };
  }
  const isPortal = way.category_id === TOPUP_CATEGORIES.ONE_TIME_PAYMENT;
  const ends = endAddresses(base, topUp, isPortal);
  if (!('account' in way)) return { checkout_url: checkoutAddress(base, topUp, isPortal), ...ends, reference_id };
  const { success_redirect_url: success = '', failure_redirect_url: failure = '' } = ends;
  const { COMPLETED_SUCCESS, CANCELLED } = TOP_UP_REQUEST_STATUS;
  const payment = openBankPayment(world, {
    accountId: way.account.id,
    amount: amount + fee,
    ends: { success, failure },
    settle: (isPaid) => endTopUp(world, store, topUp, isPaid ? COMPLETED_SUCCESS : CANCELLED),
  });
  return { checkout_url: `${base}${bankPaymentPath}${payment.id}`, ...ends, reference_id };
};

/** The fees of riders who take cash without an appointment. The key is the rider's id. */
const riders: Readonly<Record<string, number>> = { 'RIDER-7': 10 };

/** Asks a rider to collect cash. The store gets its coins only when the rider has the cash. */
const askRider = ({ world, store, body }: RestCall, amount: number) => {
  const { has_scheduled_delivery = true, rider_id, recharge_type_id } = body;
  const c_order_id = String(body.c_order_id);
  // If the app sends the same request again, return the first top-up. Don't check it again, because its day may have
  // passed or its fee may have changed.
  const known = topUpsOf(world, store).find((one) => one.c_order_id === c_order_id);
  if (known) return { ...known, status: 'REQUESTED' };
  const date = String(body.date ?? localDate(world.now()));
  let fee = riders[String(rider_id)];
  if (recharge_type_id === UNPLANNED_TOPUP) {
    if (fee === undefined || fee !== Number(body.processing_fee)) {
      throw notPaid('Hindi namin kilala ang code na ito.', "We don't know this code.");
    }
  } else {
    fee = collectionFee(world, store, { date, amount, isWithGoods: Boolean(has_scheduled_delivery) });
    checkFee(fee, body.processing_fee);
  }
  const topUp = requestTopUp(world, store, {
    c_order_id,
    by: 'rider',
    amount,
    fee,
    has_scheduled_delivery: Boolean(has_scheduled_delivery),
    requested_delivery_date: date,
  });
  return { ...topUp, status: 'REQUESTED' };
};

/** Records a top-up that the owner pays at a bank. The owner sends the receipt later. */
const askByDeposit = ({ world, store, body }: RestCall, amount: number) => {
  const asked = { c_order_id: String(body.c_order_id), by: 'deposit', way: 'Deposit', amount, fee: 0 } as const;
  return { reference_id: requestTopUp(world, store, asked).id };
};

export default {
  rest: {
    WALLETS_API_BASE_URL: {
      [`POST ${eServicePaths.wallets.POST_REQUEST_TOPUP}`]: (call) => {
        const { store, body } = call;
        const amount = Number(body.amount);
        if (!(amount > 0)) throw notPaid('Ilagay ang halaga ng top-up.', 'Enter how much you will top up.');
        if (String(body.store_username) !== store.username) {
          throw notPaid('Hindi ito ang tindahan mo.', "This isn't your store.");
        }
        if (Number(body.recharge_type_id) === PLAIN_RECHARGE_TYPE) return askByDeposit(call, amount);
        return byRider.includes(Number(body.recharge_type_id)) ? askRider(call, amount) : askOnline(call, amount);
      },
    },
  },
} satisfies Service;
