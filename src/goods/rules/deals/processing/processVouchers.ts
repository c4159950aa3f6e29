import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { PromotionRecord, VoucherRecord } from '@/contract/records/voucher';
import { isCrumbo, isNuro } from '@/core/settings/editions';
import { isFlagEnabled } from '@/core/state/featureFlags';
import {
  isCRPVoucher,
  isPaymentOptionsVoucher,
  isProductGone,
  isPromoFlowFMCG,
  isPromoFlowOutboundPayments,
  isSKUVoucher,
  isTOCCheckoutVoucher,
  isTOCVoucher,
} from '@/goods/rules/deals/kinds';
import { sortPaymentOptionsVouchers, sortTOCCheckoutVouchers } from '@/goods/rules/deals/sorting';
import { log, recordError } from '@/platform/vendors/crashReports';
import { handleDuplicatePromos } from './duplicates';
import { getFormattedVoucher, processPromos } from './expansion';

const file = (all: readonly VoucherRecord[]) => {
  const vouchers = isFlagEnabled(featureFlagKeys.IS_BYPASS_SKU_AVAILABILITY)
    ? all.filter((voucher) => !isProductGone(voucher))
    : all;
  const ofOrders = vouchers.filter((promo) => isPromoFlowFMCG({ promo }));
  const hasCartPromos = !isCrumbo() && !isNuro();
  return {
    vouchers,
    skus: ofOrders.filter((voucher) => isSKUVoucher(voucher) && String(voucher.motherProductId) !== '-1'),
    crps: hasCartPromos ? ofOrders.filter(isCRPVoucher) : [],
    skuTOCs: ofOrders.filter((voucher) => isTOCVoucher(voucher) || isSKUVoucher(voucher)),
    tocCheckouts: hasCartPromos ? sortTOCCheckoutVouchers(ofOrders.filter(isTOCCheckoutVoucher)) : [],
    paymentOptions: sortPaymentOptionsVouchers(ofOrders.filter(isPaymentOptionsVoucher)),
    outboundPaymentOptionsVouchers: sortPaymentOptionsVouchers(
      vouchers.filter((promo) => isPaymentOptionsVoucher(promo) && isPromoFlowOutboundPayments({ promo })),
    ),
  };
};

/** The vouchers, grouped by where they are used. If grouping them fails, the result is empty. */
export const processVouchers = (vouchers: readonly VoucherRecord[]): Partial<ReturnType<typeof file>> => {
  try {
    return file(vouchers);
  } catch (error) {
    log('error: productsProcessAllVouchers');
    recordError(new Error(`productsProcessAllVouchers: ${error}`));
    return {};
  }
};

/**
 * Makes vouchers from fetched promotions. If a promotion applies to several products, categories or brands, each of
 * them gets its own voucher.
 */
export const vouchersOf = (promotions: readonly PromotionRecord[]) =>
  processPromos(handleDuplicatePromos(promotions)).map(getFormattedVoucher);
