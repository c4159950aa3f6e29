import type { CartData } from '@/contract/records/cart';
import type { VoucherRecord } from '@/contract/records/voucher';
import { toNumber } from '@/core/values/numbers';
import { cartData as figuresOf } from '@/goods/rules/cart/cartData';
import { cartProgressFor } from '@/goods/rules/deals/chosenDeal';
import { computeTOCRebates } from '@/goods/rules/deals/computeTOCRebates';
import { isLive } from '@/goods/rules/deals/isLive';
import { allowTOCVoucher, isDiscountVoucher, isTOCCRPVoucher } from '@/goods/rules/deals/kinds';
import { getAppliedVouchers, getNotAppliedVouchers } from '@/goods/rules/deals/lookUps';
import { getProductVouchersFromCart } from './appliedVouchers';
import { groupCRPVouchers } from './cartRules';

type Vouchers = readonly VoucherRecord[];

/**
 * The data that decides if a voucher is earned. `objProductList` always has the goods of the whole cart. The other
 * fields may be about one supplier only.
 */
export type VoucherCart = Pick<
  CartData,
  'productList' | 'objProductList' | 'amountNoShippingFee' | 'productIdsWithBundleItems' | 'categoryIdsWithBundleItems'
>;

const statusAt = (progress: number, target: number) => {
  if (progress >= target) return 2;
  return progress > 0 ? 1 : 0;
};

interface OrderVouchers {
  cartData: VoucherCart;
  skuAndTocVouchers?: Vouchers;
  crpVouchers?: Vouchers;
  /** If it is set, only this voucher is checked. With -1, no voucher is checked. */
  selectedTOCId?: string | number;
  /**
   * The vouchers for payment methods. Their rewards are calculated from `totalWalletPayments`, not from the price of
   * the cart.
   */
  paymentOptionsVouchers?: Vouchers;
}

/** The vouchers for whole orders. Each voucher says whether the cart has earned it, and how much it gives. */
export const getNoSkuPromos = ({
  cartData,
  skuAndTocVouchers = [],
  crpVouchers = [],
  selectedTOCId = '',
  paymentOptionsVouchers = [],
}: OrderVouchers): VoucherRecord[] => {
  const { objProductList } = cartData;
  const carts = new Map<string, VoucherCart>();
  /** If a voucher belongs to one supplier, only the goods of that supplier count. */
  const cartFor = ({ merchant_id: merchantId }: VoucherRecord) => {
    if (!merchantId) return cartData;
    const others = { supplier: undefined, reservedDeliveryDates: null, bonusProducts: [] };
    const cart = carts.get(merchantId) ?? figuresOf({ merchantId, objProductList, ...others });
    carts.set(merchantId, cart);
    return cart;
  };

  const isMeant = ({ promotion_id }: VoucherRecord) =>
    selectedTOCId === '' || String(promotion_id) === String(selectedTOCId);
  const withWorth = (voucher: VoucherRecord, status: VoucherRecord['voucherAppliedStatus'], amount: number) => ({
    ...voucher,
    ...computeTOCRebates({ voucherAppliedStatus: status, amount, promo: voucher }),
    voucherAppliedStatus: status,
    nearestQuantity: -1,
    sort: isDiscountVoucher(voucher) ? 0 : 1,
  });
  const judged = (voucher: VoucherRecord) => {
    const cart = cartFor(voucher);
    const amount = cart.amountNoShippingFee;
    const progress = cartProgressFor({ ...cart, amount }, voucher);
    // An empty cart earns nothing.
    const status = amount > 0 ? statusAt(progress, toNumber(voucher.target_value)) : 0;
    return { ...withWorth(voucher, status, amount), progress };
  };

  return [
    ...skuAndTocVouchers
      .filter((voucher) => allowTOCVoucher(voucher) && isMeant(voucher) && isLive(voucher))
      .map(judged),
    ...groupCRPVouchers(crpVouchers.filter(isTOCCRPVoucher), cartData).map((voucher) =>
      withWorth(voucher, voucher.voucherAppliedStatus, cartData.amountNoShippingFee),
    ),
    ...paymentOptionsVouchers
      .filter((voucher) => isLive(voucher))
      .map((voucher) => {
        const { totalWalletPayments: amount = 0 } = voucher;
        const status = statusAt(cartData.amountNoShippingFee, toNumber(voucher.target_value));
        const worth = computeTOCRebates({
          voucherAppliedStatus: status,
          amount,
          promo: voucher,
          ignoreMaxDiscount: true,
        });
        return { ...withWorth(voucher, status, amount), ...worth };
      }),
  ];
};

const joined = (ids: readonly unknown[]) => [...new Set(ids.filter(Boolean).map(String))];

/** The ids of a supplier's promotions, for events. One list has the earned promotions, the other the rest. */
export const getCartVouchers = ({
  cartData,
  skuAndTocVouchers = [],
  crpVouchers = [],
}: Pick<OrderVouchers, 'cartData' | 'skuAndTocVouchers' | 'crpVouchers'>) => {
  const ofLines = cartData.productList.map((sku) => getProductVouchersFromCart({ sku }));
  const others = [
    ...getNoSkuPromos({ cartData, skuAndTocVouchers }),
    ...groupCRPVouchers(crpVouchers, { productList: Object.values(cartData.objProductList) }),
  ];
  const idsOf = (vouchers: Vouchers) => vouchers.map(({ promotion_id }) => promotion_id);
  return {
    allAppliedVouchersIds: joined([...ofLines.map(({ applied }) => applied), ...idsOf(getAppliedVouchers(others))]),
    allNonAppliedVouchersIds: joined([
      ...ofLines.map(({ nonApplied }) => nonApplied),
      ...idsOf(getNotAppliedVouchers(others)),
    ]),
  };
};
