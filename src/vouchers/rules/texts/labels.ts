import { isPercentage } from '@/contract/payments';
import { Metrics } from '@/contract/promotions';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { VoucherRecord } from '@/contract/records/voucher';
import { envConfig } from '@/core/settings/envConfig';
import { getFormattedPesos, getShortPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { isCRPVoucher, isDiscountVoucher, isRebateVoucher, isSponsoredVoucher } from '@/goods/rules/deals/kinds';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { texts } from '@/vouchers/texts';
import { VOUCHER_LOCAL_MERCHANT } from '@/vouchers/voucherConstants';

type Voucher = Partial<VoucherRecord>;

/** The word for the kind of reward. */
const getSimplifiedReward = (voucher: Voucher) => (isDiscountVoucher(voucher) ? texts.off : texts.inCoins);

/** Some deals name their reward only in words, such as "A free SIM". */
export const rewardInWords = ({ rebate_value, voucher_value = '' }: Voucher) =>
  toNumber(rebate_value) > 0 ? '' : voucher_value;

/** The reward as the voucher's card shows it, such as "₱50" or "5% off". Empty if the service doesn't name it. */
export const rewardOf = (voucher: Voucher) => {
  if (toNumber(voucher.rebate_value) <= 0) return voucher.voucher_value ?? '';
  const value = isPercentage(voucher.rebate_type)
    ? `${toNumber(voucher.rebate_value)}%`
    : getShortPesos(voucher.rebate_value);
  return isDiscountVoucher(voucher) ? `${value} ${texts.off}` : value;
};

const paysCoins = (voucher: Voucher) => isRebateVoucher(voucher) || isSponsoredVoucher(voucher);

export const getCompletedVoucherLabel = (voucher: Voucher) => {
  if (paysCoins(voucher)) return texts.YAY_YOU_WILL_GET_A_CASH_BACK;
  if (isDiscountVoucher(voucher)) return texts.YAY_YOU_WILL_GET_A_DISCOUNT;
  return `${texts.YAY_YOU_WILL_GET} ${voucher.voucher_value ?? ''}`;
};

/**
 * Says what the owner must order for a voucher, and what the reward is. The caller joins the returned texts to one
 * sentence, such as "Order ₱500 to get ₱50 in coins".
 */
export const getVoucherOrderLabel = (voucher: Voucher = {}) => {
  const { metric, rebate_type, rebate_value } = voucher;
  const target = toNumber(voucher.target_value);
  const words = rewardInWords(voucher);
  const isOfCategories = metric === Metrics.CATEGORY_COUNT;
  const write = () => {
    if (isOfCategories) return texts.differentCategories(target);
    return metric === Metrics.SKU_COUNT ? texts.differentItems(target) : getShortPesos(target);
  };
  return {
    orderText: isOfCategories && target ? texts.ORDER_FROM : texts.ORDER,
    targetAmount: target ? write() : '',
    toGetText: texts.TO_GET,
    rewardAmount: words || (isPercentage(rebate_type) ? `${rebate_value ?? 0}%` : getShortPesos(rebate_value)),
    rewardType: words ? '' : getSimplifiedReward(voucher),
  };
};

/** The amount that is still missing for a voucher, with its unit. */
export const getVoucherTargetValueWithUnit = ({ metric, crpRules }: Voucher, remaining: number | '') => {
  const counted = crpRules?.length ? crpRules[0]?.metric : metric;
  if (counted === Metrics.ORDER_VALUE) return getFormattedPesos(remaining);
  const count = toNumber(remaining);
  if (counted === Metrics.CATEGORY_COUNT) return texts.categories(count);
  return counted === Metrics.SKU_COUNT ? texts.products(count) : texts.pieces(count);
};

/** The name of the supplier whose goods the voucher is for. */
export const getCouponMerchantName = ({ merchant_id }: Voucher, merchants: readonly MerchantRecord[]) =>
  getMerchant(merchant_id || envConfig.ZT_DEFAULT_MERCHANT_ID, merchants)?.name || VOUCHER_LOCAL_MERCHANT;

/** Puts each sentence on its own line, with a bullet. */
export const generateTextWithBullets = (details = '') =>
  details
    .replace(/([.!])\s+/g, '$1\n')
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .map((line) => `• ${line}`)
    .join('\n');

/**
 * The link that the voucher's button opens. If the voucher has only one cart rule, and this rule has a link, it is the
 * rule's link. Otherwise, it is the voucher's own link.
 */
export const getVoucherRedirectionLink = (voucher: Voucher) => {
  const { crpRules = [], redirection_link } = voucher;
  const own = isCRPVoucher(voucher) && crpRules.length === 1 ? crpRules[0]?.rule_redirection_link : undefined;
  return own || redirection_link || '';
};
