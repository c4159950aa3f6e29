import type { MerchantOrderPayload } from '@/contract/records/cart';
import { chosenDeal, type HeldVouchers, metOrderRules } from '@/goods/rules/deals/chosenDeal';
import { reachedGoals } from '@/goods/rules/deals/reachedGoals';

/** Adds the chosen deal, the cart rules that the order meets, and the coins that it earns without a voucher. */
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
