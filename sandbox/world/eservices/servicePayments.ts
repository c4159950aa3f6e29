import { coinGroups } from '@/contract/coins';
import { telcoStatusCodes } from '@/contract/eServiceCodes';
import { paymentModeCodes } from '@/contract/eServices';
import { NOT_PAID } from '@/contract/payments';
import type { ActivityRecord } from '@/contract/records/activity';
import { notPaid, Refusal } from '../../service';
import { returnCredit, takeCredit } from '../credit/credit';
import { money } from '../money';
import { addActivity } from '../orders/activities';
import { couponInUse, returnCoupon } from '../rewards/coupons';
import type { Store } from '../store';
import { addCoins, payWithCoins, refund } from '../wallet/coins';
import { perStore, type World } from '../world';

const { STATUS_SUCCESSFUL, STATUS_PENDING, STATUS_FAILED } = telcoStatusCodes;
type Status = typeof STATUS_SUCCESSFUL | typeof STATUS_PENDING | typeof STATUS_FAILED;

/** Something that the store has sold to a customer through one of the services, such as load or a bill payment. */
interface Sale {
  reference: string;
  /** The kind of service, such as "TELCO". It decides which words the history shows for the sale. */
  subcategory: string;
  /**
   * The customer and the goods in one text. If two requests have the same reference, this text shows whether they are
   * for the same sale.
   */
  payee: string;
  provider: string;
  product: string;
  /** The customer's phone number, or the number of an account. */
  account: string;
  /** The pesos that the store pays, after the discount of a coupon. */
  amount: number;
  /**
   * The value that the customer gets, such as ₱500 for a bill. A coupon doesn't lower it. By default it is `amount`.
   */
  worth?: number;
  /**
   * The price that the customer pays to the store. By default it is `worth`. A coupon doesn't change this price,
   * because its discount is for the store.
   */
  price?: number;
  /** The coins that the store gets back if the sale succeeds. */
  rebate: number;
  /** The id of the coupon's session. If the sale fails, the owner can use the coupon again with this id. */
  couponSession?: string;
  /** The `credit_service_key` of the credit that can pay for the sale. By default it is "eservices". */
  creditKey?: string;
  /** The milliseconds until the sale succeeds. By default it succeeds at once. */
  takes?: number;
}

export interface ServicePayment extends Sale {
  status: Status;
  endsAt: number;
  isByCredit: boolean;
  activity: ActivityRecord;
}

const paymentsOf = perStore((): ServicePayment[] => []);

/**
 * Ends a payment as successful or failed, but only once. If it has failed, the store gets back its coins, its credit
 * and the coupon.
 */
const end = (world: World, store: Store, payment: ServicePayment, status: Status) => {
  if (payment.status !== STATUS_PENDING || status === STATUS_PENDING) return payment;
  const { reference, amount, rebate, provider, product, isByCredit, couponSession, activity } = payment;
  payment.status = status;
  activity.app_status = status;
  const coins = { group: coinGroups.services, title: provider, details: product };
  if (status === STATUS_SUCCESSFUL) {
    if (rebate > 0) addCoins(world, store, { ...coins, amount: rebate });
    return payment;
  }
  if (isByCredit) returnCredit(world, store, reference);
  else if (amount > 0) {
    addCoins(world, store, { amount, group: coins.group, title: refund, details: `${provider} ${product}`.trim() });
  }
  returnCoupon(world, store, couponSession);
  return payment;
};

/** Completes the payments that have had enough time to succeed, and returns all payments of the store. */
export const servicePaymentsOf = (world: World, store: Store) =>
  paymentsOf(world, store).map((payment) =>
    payment.endsAt <= world.now() ? end(world, store, payment, STATUS_SUCCESSFUL) : payment,
  );

export const servicePaymentOf = (world: World, store: Store, reference: unknown) =>
  servicePaymentsOf(world, store).find((payment) => payment.reference === reference);

/** The coupon that the request names, or undefined. Refuses a coupon that can't be used any more. */
export const couponOf = (world: World, store: Store, { coupon_code, coupon_session_id }: Record<string, unknown>) => {
  if (!coupon_code) return undefined;
  const coupon = couponInUse(world, store, coupon_session_id, coupon_code);
  if (coupon) return { ...coupon, session: String(coupon_session_id) };
  const { STATUS_CODE_400: code, INVALID_VOUCHER: message } = telcoStatusCodes;
  throw new Refusal(['Hindi na magagamit ang promo na ito.', 'This promo can no longer be used.'], {
    code: NOT_PAID,
    reason: { code, message },
  });
};

/** Pays a sale with coins or store credit, as the request says. */
export const paySale = (
  world: World,
  store: Store,
  { takes = 0, creditKey: key = 'eservices', ...sale }: Sale,
  { payment_mode, credit_service_option_id }: Record<string, unknown>,
) => {
  const { reference, provider, product, amount } = sale;
  const isByCredit = payment_mode === paymentModeCodes.LEDRA;
  if (isByCredit) {
    const option = String(credit_service_option_id ?? '');
    takeCredit(world, store, { key, option, amount, principal: sale.worth, reference, name: `${provider} ${product}` });
  } else if (payment_mode === paymentModeCodes.TOKARA) {
    if (amount > 0) {
      payWithCoins(world, store, { amount, group: coinGroups.services, title: provider, details: product });
    }
  } else throw notPaid('Pumili ng ibang paraan ng pagbayad.', 'Please choose another way to pay.');

  const activity = addActivity(world, store, {
    subcategory: sale.subcategory,
    provider_name: provider,
    product_offering: product,
    account_number: sale.account,
    user_reference_no: reference,
    app_status: STATUS_PENDING,
    txn_amount: money(amount),
    total_amount_paid: money(amount),
    payment_method: isByCredit ? 'ledra' : 'tokara',
  });
  const payment = { ...sale, status: STATUS_PENDING, endsAt: world.now() + takes, isByCredit, activity };
  paymentsOf(world, store).unshift(payment);
  return takes ? payment : end(world, store, payment, STATUS_SUCCESSFUL);
};

/** For tests. Ends a payment that isn't finished yet. */
export const endServicePayment = (world: World, reference: string, { status }: { status?: Status }) => {
  for (const store of world.stores) {
    const payment = servicePaymentOf(world, store, reference);
    if (payment) return status ? end(world, store, payment, status) : payment;
  }
  return undefined;
};
