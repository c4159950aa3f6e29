import { type PayloadChange, resetSelectedPaymentOption } from '@/cart/rules/checkoutPayloads';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { CreditService } from '@/contract/records/credit';
import { tokaraRoundedDown } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { creditOffer, usableCredit } from '@/credit/rules/creditOffer';
import { orderFigures } from './orderFigures';

type Payloads = readonly MerchantOrderPayload[];

const othersThan = (merchantId: string, payloads: Payloads) =>
  payloads.filter(({ isSelected, merchant_id }) => isSelected && merchant_id !== merchantId);

/** The coins that no other ticked supplier's order takes. */
export const coinsLeftFor = (merchantId: string, payloads: Payloads, balance?: number) =>
  Math.max(
    0,
    sum([tokaraRoundedDown(balance), ...othersThan(merchantId, payloads).map(({ points_to_use }) => -points_to_use)]),
  );

/** What the other orders leave of store credit for one supplier's. */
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

interface Balances {
  points?: number;
  creditServices?: readonly CreditService[];
}

/** Ticks a supplier. Coins and credit that others have taken since they were chosen for its order become cash. */
export const tick = (
  payload: MerchantOrderPayload,
  payloads: Payloads,
  { points, creditServices = [] }: Balances,
): PayloadChange => {
  const { merchant_id, points_to_use, credits_to_use } = payload;
  const isShort =
    points_to_use > coinsLeftFor(merchant_id, payloads, points) ||
    credits_to_use > usableCredit(creditLeftFor(payload, payloads, creditServices));
  return { ...(isShort && resetSelectedPaymentOption({})), merchant_id, isSelected: true };
};
