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

/** A sale through one of the services, and what the store has paid for it. */
interface Sale {
  reference: string;
  /** The kind of activity that the history shows for it. */
  subcategory: string;
  /** The customer and the product. They are the same if a payment is repeated. */
  payee: string;
  provider: string;
  product: string;
  /** The customer's number or account. */
  account: string;
  /** Pesos, after the discount. */
  amount: number;
  /**
   * The value that the customer gets, if a discount or a biller's fee makes it differ from `amount`. The fee for store
   * credit is calculated from it.
   */
  worth?: number;
  /**
   * The price that the customer pays, if it isn't `worth`. A coupon doesn't lower this price, because it is the store's
   * own.
   */
  price?: number;
  /** Coins that the store gets back after the sale has succeeded. */
  rebate: number;
  /** The session of the coupon that was used for the sale. */
  couponSession?: string;
  /** The key of the store credit that can pay the sale, if it isn't the key of most services. */
  creditKey?: string;
  /** The time until the sale succeeds, in milliseconds. */
  takes?: number;
}

export interface ServicePayment extends Sale {
  status: Status;
  endsAt: number;
  isByCredit: boolean;
  activity: ActivityRecord;
}

const paymentsOf = perStore((): ServicePayment[] => []);

/** Ends a payment, once. A failed payment gives back what it took. */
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

/** All payments of the store. Those that should have ended by now are ended first. */
export const servicePaymentsOf = (world: World, store: Store) =>
  paymentsOf(world, store).map((payment) =>
    payment.endsAt <= world.now() ? end(world, store, payment, STATUS_SUCCESSFUL) : payment,
  );

export const servicePaymentOf = (world: World, store: Store, reference: unknown) =>
  servicePaymentsOf(world, store).find((payment) => payment.reference === reference);

/** The coupon that a sale names. Refuses a coupon that can't be used any more. */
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

/** Ends a payment that is on its way. Used by the control path. */
export const endServicePayment = (world: World, reference: string, { status }: { status?: Status }) => {
  for (const store of world.stores) {
    const payment = servicePaymentOf(world, store, reference);
    if (payment) return status ? end(world, store, payment, status) : payment;
  }
  return undefined;
};
