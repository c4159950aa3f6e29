import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { appStrings } from '@/core/appStrings';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { noteTexts as texts } from '@/goods/noteTexts';
import { ATC_UPTRADE_BUNDLE_REBATE_VALUE } from '@/goods/rules/cart/lines/uptrade';
import { earnsBundleCashback } from '@/goods/rules/cart/payloads/orderItems';
import { cartBonusItemsTotalSum } from '@/goods/rules/cart/totals';
import { CART_BONUS_CATEGORY } from '@/goods/rules/categories/builtInCategories';
import { singleMissionDelivery } from '@/goods/rules/deliveryDateConstants';
import { isZentaroFMCGById } from '@/goods/rules/merchants/merchantHelpers';

const { IS_OWS_ENABLED, IS_SINGLE_MISSION_DELIVERY_ENABLED } = featureFlagKeys;
const { cartBonusID, cartBonusTargetAmount, cashBackAmount } = CART_BONUS_CATEGORY;
const { minOrderForCashback, cashbackAmount } = singleMissionDelivery;

interface Order {
  merchant_id: string;
  productList: readonly CartProductEntry[];
  amount: number;
}

const reward = (id: string, voucher_code: string, totalRebateFromPromo: number) =>
  ({ id, voucher_code, totalRebateFromPromo }) as VoucherRecord;

/**
 * The coins that an order earns without a voucher, for example for a cashback bundle. They have the form of vouchers,
 * because the order lists them together with its vouchers.
 */
export const reachedGoals = (
  { merchant_id, productList, amount }: Order,
  bonusProducts: readonly ProductRecord[] = [],
): VoucherRecord[] => {
  const isOwnShop = isZentaroFMCGById(merchant_id);
  const hasBonus =
    isOwnShop &&
    isFlagEnabled(IS_OWS_ENABLED) &&
    cartBonusItemsTotalSum(productList, bonusProducts, merchant_id) >= cartBonusTargetAmount;
  const hasCashback = isOwnShop && isFlagEnabled(IS_SINGLE_MISSION_DELIVERY_ENABLED) && amount >= minOrderForCashback;
  return [
    ...(hasBonus ? [reward(cartBonusID, appStrings.CART_BONUS, cashBackAmount)] : []),
    ...(hasCashback ? [reward('large-order', texts.LARGE_ORDER_CASHBACK, cashbackAmount)] : []),
    ...(earnsBundleCashback(productList)
      ? [reward('cashback-bundle', appStrings.CASHBACK_BUNDLE, ATC_UPTRADE_BUNDLE_REBATE_VALUE)]
      : []),
  ];
};
