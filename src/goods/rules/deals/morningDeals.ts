import type { PromotionRecord, VoucherRecord } from '@/contract/records/voucher';
import { SORTING_ORDERS } from '@/contract/requests';
import { serviceNow } from '@/core/serviceClock';
import { getUtcTime } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { doesPromoStartAt7amAndEndAt9am } from './flashSales';
import { isTOCVoucher } from './kinds';
import { sortVouchersByTimeStamp } from './sorting';

const { ASC, DESC } = SORTING_ORDERS;

/**
 * The early-morning deals, with the highest reward first. From `vouchers`, only deals for a supplier's whole cart are
 * taken. From `others`, all early-morning deals are taken.
 */
export const getSevenAmVouchers = (vouchers: readonly VoucherRecord[], others: readonly VoucherRecord[]) =>
  orderBy(
    [...vouchers.filter(isTOCVoucher), ...others].filter(doesPromoStartAt7amAndEndAt9am),
    [({ rebate_value }) => toNumber(rebate_value), 'name'],
    [DESC, ASC],
  );

/** The next start of early-morning deals, in UTC, or null if none is known. */
export const getNearestUpcoming7AmPromotion = (promotions: readonly PromotionRecord[] = []) => {
  const coming = promotions.filter(
    (promotion) => doesPromoStartAt7amAndEndAt9am(promotion) && getUtcTime(promotion.display_start_time) > serviceNow(),
  );
  return sortVouchersByTimeStamp(coming, 'display_start_time')[0]?.display_start_time ?? null;
};
