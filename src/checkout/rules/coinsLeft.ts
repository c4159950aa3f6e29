import { type PayloadChange, resetSelectedPaymentOption } from '@/cart/rules/checkoutPayloads';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { tokaraRoundedDown } from '@/core/values/money';
import { sum } from '@/core/values/numbers';

type Payloads = readonly MerchantOrderPayload[];

/** The coins that no other ticked supplier's order takes. */
export const coinsLeftFor = (merchantId: string, payloads: Payloads, balance?: number) => {
  const others = payloads.filter(({ isSelected, merchant_id }) => isSelected && merchant_id !== merchantId);
  return Math.max(0, sum([tokaraRoundedDown(balance), ...others.map(({ points_to_use }) => -points_to_use)]));
};

/** Ticks a supplier. Coins that others have taken since they were chosen for its order become cash. */
export const tick = (
  { merchant_id, points_to_use }: MerchantOrderPayload,
  payloads: Payloads,
  balance?: number,
): PayloadChange => ({
  ...(points_to_use > coinsLeftFor(merchant_id, payloads, balance) && resetSelectedPaymentOption({})),
  merchant_id,
  isSelected: true,
});
