import type { MerchantOrderPayload } from '@/contract/records/cart';
import { chosenDeal, type HeldVouchers, metOrderRules } from '@/goods/rules/deals/chosenDeal';
import { reachedGoals } from '@/goods/rules/deals/reachedGoals';

/** Adds to an order the deal that it gets now, and the cart rules and goals that it has met. */
export const withDeals = (
  order: MerchantOrderPayload,
  vouchers: HeldVouchers,
  choice = order.promotion_id,
): MerchantOrderPayload => ({
  ...order,
  selectedTOCVoucher: chosenDeal({
    choice,
    merchantId: order.merchant_id,
    cart: order,
    vouchers,
  }),
  appliedTOCCRPVouchers: [...metOrderRules(order, vouchers), ...reachedGoals(order, vouchers.bonusProducts)],
});
