import { BonusCoinSource } from '@/contract/catalog';
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { VOUCHERS_TABS } from '@/core/appTexts/rewards';
import { shuffled } from '@/core/values/lists';
import { getDiscountedPrice, getRoundedPrice, numberWithCommas, tokaraRoundedDown } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { groupCRPVouchers } from './evaluation/cartRules';
import { isLive } from './isLive';
import { isCRPVoucher, isVoucherApplied } from './kinds';

/** Finds a promotion's voucher. It must be valid now and have a `voucher_code`. */
export const getVoucher = (
  promotionId: string | number,
  cartData: { productList: readonly CartProductEntry[] },
  vouchers: readonly VoucherRecord[],
): VoucherRecord | undefined => {
  const own = vouchers.filter(
    (voucher) => String(voucher.promotion_id) === String(promotionId) && voucher.voucher_code && isLive(voucher),
  );
  return isCRPVoucher(own[0]) ? groupCRPVouchers(own, cartData)[0] : own[0];
};

const isReduced = ({ isDynamicRebate, isDynamicRebateWholeSale, discountRate }: ProductRecord) =>
  isDynamicRebate === '1' || isDynamicRebateWholeSale === '1' || toNumber(discountRate) !== 0;

const isAdvertised = ({ isAdvertisement, isAdvertisementWholeSale }: ProductRecord) =>
  isAdvertisement === '1' || isAdvertisementWholeSale === '1';

/**
 * A few deals of a supplier. Discounts and extra coins come first, then new products, then adverts. Each group is
 * shuffled.
 * @public
 */
export const sliceSuperDeals = ({
  maxCount = 5,
  superDeals = [],
  merchantId = '',
}: {
  maxCount?: number;
  superDeals?: readonly ProductRecord[];
  merchantId?: string;
}) => {
  const inStock = superDeals.filter((one) => one.merchant_id === merchantId && !one.isTotalOutOfStock);
  const reduced = inStock.filter((product) => !product.is_new && isReduced(product));
  const fresh = inStock.filter(({ is_new }) => is_new);
  const others = inStock.filter((product) => !product.is_new && !isReduced(product) && isAdvertised(product));
  return [reduced, fresh, others].flatMap(shuffled).slice(0, maxCount);
};

/** The amount of coins as text, for example "1,234.50". */
export const getRebate = ({ option = '', value = 0 }: { option?: string; value?: unknown }) => {
  const text = numberWithCommas(getRoundedPrice(value));
  if (option !== BonusCoinSource.VANTIRO_RECOMMENDATION) return text;
  return toNumber(value) >= 1 ? text.replace(/\..*/, '') : String(tokaraRoundedDown(value));
};

/** The price of a line, after the discount of its product. */
export const getAmount = ({ product }: { product: Partial<ProductRecord> }) =>
  toNumber(product.quantity) * getDiscountedPrice(product.price, product.discountRate);

export const getAppliedVouchers = (vouchers: readonly VoucherRecord[]) => vouchers.filter(isVoucherApplied);
export const getNotAppliedVouchers = (vouchers: readonly VoucherRecord[]) =>
  vouchers.filter((voucher) => !isVoucherApplied(voucher));

/** The number of items in a list, for the event that reports how long the list took to load. */
export const stringifyCounts = (vouchers = 0, missions = 0) => `vouchers: ${vouchers}, missions: ${missions}`;

/** The position of a tab on the screen that shows all vouchers. */
export const getSuperDealsTabIndex = ({ key }: { key: string }) => VOUCHERS_TABS.findIndex((tab) => tab.key === key);
