import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { CreditService } from '@/contract/records/credit';
import { tokaraRoundedDown } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { creditOffer, usableCredit } from '@/credit/rules/creditOffer';
import { installmentPlan } from '@/credit/rules/installments';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { type PayloadChange, resetSelectedPaymentOption } from '@/goods/rules/cart/payloads/checkoutPayloads';

type Payloads = readonly MerchantOrderPayload[];

const othersThan = (merchantId: string, payloads: Payloads) =>
  payloads.filter(({ isSelected, merchant_id }) => isSelected && merchant_id !== merchantId);

/** The coins that no other ticked order uses. */
export const coinsLeftFor = (merchantId: string, payloads: Payloads, balance?: number) =>
  Math.max(
    0,
    sum([tokaraRoundedDown(balance), ...othersThan(merchantId, payloads).map(({ points_to_use }) => -points_to_use)]),
  );

/** The store credit left for this supplier's order. */
export const creditLeftFor = (
  payload: MerchantOrderPayload,
  payloads: Payloads,
  creditServices: readonly CreditService[],
) =>
  creditOffer({
    creditServices,
    creditServiceKey: payload.credit_service_key,
    amount: orderFigures(payload).due,
    takenByOthers: sum(othersThan(payload.merchant_id, payloads).map(({ credits_to_use }) => credits_to_use)),
  });

export const isOnCredit = ({ credits_to_use }: MerchantOrderPayload) => credits_to_use > 0;

/** Updates the fees of the orders that are paid with store credit. */
export const withCreditFees = (payloads: Payloads, creditServices: readonly CreditService[]): Payloads =>
  payloads.map((payload) => {
    const { credits_to_use: amount, credit_service_option_id: id } = payload;
    const option = creditServices.find((one) => id && String(one.credit_service_option_id) === id);
    if (!option) return payload;
    const { fee: creditFee, dueOnDelivery } = installmentPlan({ amount, option });
    return { ...payload, creditFee, dueOnDelivery };
  });

export interface Balances {
  points?: number;
  creditServices?: readonly CreditService[];
}

const isShort = (payload: MerchantOrderPayload, payloads: Payloads, { points, creditServices = [] }: Balances) =>
  payload.points_to_use > coinsLeftFor(payload.merchant_id, payloads, points) ||
  payload.credits_to_use > usableCredit(creditLeftFor(payload, payloads, creditServices));

/**
 * Selects a supplier's order. If the other selected orders leave too few coins or too little credit, this order is paid
 * in cash.
 */
export const tick = (payload: MerchantOrderPayload, payloads: Payloads, balances: Balances): PayloadChange => ({
  ...(isShort(payload, payloads, balances) && resetSelectedPaymentOption({})),
  merchant_id: payload.merchant_id,
  isSelected: true,
});

/**
 * Changes orders to cash if the balances aren't enough for them any more. Orders at the top of the list use the
 * balances first.
 */
export const withinBalances = (payloads: Payloads, balances: Balances): Payloads => {
  const settled: MerchantOrderPayload[] = [];
  for (const payload of payloads) {
    settled.push(
      payload.isSelected && isShort(payload, settled, balances) ? resetSelectedPaymentOption(payload) : payload,
    );
  }
  return settled;
};
