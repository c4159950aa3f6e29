import { CRPCriterias, VoucherSource } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { isBuyLandingSource } from '@/core/values/screenTests';
import { groupCRPVouchers } from '@/goods/rules/deals/evaluation/cartRules';
import { getNoSkuPromos, type VoucherCart } from '@/goods/rules/deals/evaluation/orderVouchers';
import {
  getAssortedVouchers,
  groupProductVouchers,
  groupSKUVouchers,
  groupVouchers,
} from '@/goods/rules/deals/evaluation/productVouchers';
import { isBuyCustomListSource, isRegularCRPVoucher, isTOCVoucher } from '@/goods/rules/deals/kinds';
import { getAppliedVouchers, getNotAppliedVouchers, stringifyCounts } from '@/goods/rules/deals/lookUps';
import { sortVouchers } from '@/goods/rules/deals/sorting';
import type { Mission } from '@/rewards/rules/missions';
import { isDUriduMission } from '@/rewards/rules/missionTests';
import type { DealEntry } from './entries';
import { type DealsOfScreen, getSortedVouchers } from './sortedVouchers';

type Vouchers = readonly VoucherRecord[];

export interface ScreenDeals {
  /** The products of the screen, each with the wanted `quantity`. */
  products?: readonly ProductRecord[];
  source?: string;
  cartData: VoucherCart;
  crpVouchers?: Vouchers;
  skuAndTocVouchers?: Vouchers;
  missions?: readonly Mission[];
  lastOrderDate?: string | number | null;
  talonOneCoupons?: Vouchers;
}

/** The cart rules that are wanted, and the other rules of the same promotions, because all of them count together. */
export const wholePromotions = (crpVouchers: Vouchers, isWanted: (rule: VoucherRecord) => unknown) => {
  const ids = new Set(crpVouchers.filter(isWanted).map(({ promotion_id }) => promotion_id));
  return crpVouchers.filter(({ promotion_id }) => ids.has(promotion_id));
};

/** The promotions with a cart rule for at least one of these products. */
const rulesFor = (products: readonly ProductRecord[], crpVouchers: Vouchers) =>
  wholePromotions(crpVouchers, ({ criteria, motherProductId }) => {
    const field = CRPCriterias[criteria ?? ''];
    return field && products.some((product) => String(product[field] ?? '') === String(motherProductId));
  });

/**
 * Returns the deals that a screen shows, already sorted, and how many there are. `source` decides which deals these
 * are.
 */
export const getFinalData = ({
  products = [],
  source = VoucherSource.HOME,
  cartData,
  crpVouchers = [],
  skuAndTocVouchers = [],
  missions = [],
  lastOrderDate,
  talonOneCoupons = [],
}: ScreenDeals): { assortedList: DealEntry[]; count: string } => {
  // For cart rules, the goods of all suppliers count. `cartData.productList` may have only the goods of one supplier,
  // so use `objProductList`.
  const wholeCart = { productList: Object.values(cartData.objProductList) };
  const cartRules = (rules = crpVouchers.filter(isRegularCRPVoucher)) => groupCRPVouchers(rules, wholeCart);
  const ofOrders = (rules = crpVouchers) => getNoSkuPromos({ cartData, skuAndTocVouchers, crpVouchers: rules });
  const ofProducts = () => {
    if (!products.length) return groupSKUVouchers(getAssortedVouchers({ skuAndTocVouchers }));
    return groupVouchers({ products: getAssortedVouchers({ products, skuAndTocVouchers }) });
  };

  const sorted = (deals: Partial<DealsOfScreen>) => {
    const { crpVouchers: rules = [], tocVouchers = [], skuVouchers = [] } = deals;
    return {
      assortedList: getSortedVouchers({ ...deals, source, lastOrderDate }),
      count: stringifyCounts(rules.length + tocVouchers.length + skuVouchers.length, deals.missions?.length),
    };
  };
  const plain = (vouchers: Vouchers) => ({ assortedList: [...vouchers], count: stringifyCounts(vouchers.length) });

  if (isBuyLandingSource(source)) return plain(getNotAppliedVouchers(cartRules()).slice(0, 3));
  if (isBuyCustomListSource(source)) return sorted({ tocVouchers: ofOrders([]), skuVouchers: ofProducts() });
  switch (source) {
    case VoucherSource.PRODUCT:
      return sorted({
        crpVouchers: cartRules(rulesFor(products, crpVouchers.filter(isRegularCRPVoucher))),
        tocVouchers: ofOrders([]),
        skuVouchers: groupProductVouchers({ products: getAssortedVouchers({ products, skuAndTocVouchers }) }),
      });
    case VoucherSource.NON_EKAL_MISSIONS:
      return sorted({ missions: missions.filter(({ classification }) => !isDUriduMission(classification)) });
    case VoucherSource.E_SERVICES:
    case VoucherSource.EKAL_MISSIONS:
      return sorted({
        missions: missions.filter(({ classification }) => isDUriduMission(classification)),
        talonOneCoupons,
      });
    case VoucherSource.NO_CART:
      return plain(sortVouchers(ofOrders([]).filter(isTOCVoucher)));
    case VoucherSource.CART:
      return sorted({
        crpVouchers: cartRules(),
        tocVouchers: ofOrders(),
        skuVouchers: getAppliedVouchers(ofProducts()),
      });
    case VoucherSource.NEAREST:
      return sorted({
        crpVouchers: getNotAppliedVouchers(cartRules()),
        tocVouchers: getNotAppliedVouchers(ofOrders()),
        skuVouchers: getNotAppliedVouchers(ofProducts()),
      });
    case VoucherSource.PRODUCT_CATALOG:
      return sorted({ crpVouchers: cartRules(), tocVouchers: ofOrders([]).filter(isTOCVoucher) });
    case VoucherSource.DETAILS:
      return sorted({ crpVouchers: cartRules(), tocVouchers: ofOrders(), skuVouchers: ofProducts() });
    case VoucherSource.HOME:
    case VoucherSource.MERCHANT_SELECTION:
    case VoucherSource.ALL:
      return sorted({
        crpVouchers: cartRules(),
        tocVouchers: ofOrders(),
        skuVouchers: ofProducts(),
        missions,
        talonOneCoupons,
      });
    default:
      return sorted({ tocVouchers: ofOrders(), skuVouchers: ofProducts() });
  }
};
