import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { allowTOCVoucher, isSKUVoucher } from '@/goods/rules/deals/kinds';
import { getVoucher } from '@/goods/rules/deals/lookUps';
import { getNoSkuPromos, type VoucherCart } from './orderVouchers';
import { getAssortedVouchers, groupVouchers, type VoucherLine } from './productVouchers';

interface OneVoucher {
  id: string;
  vouchers: readonly VoucherRecord[];
  cartData: VoucherCart;
  /** The products with their quantities in the cart. */
  products: readonly ProductRecord[];
}

/** The valid voucher of a promotion, with the progress of the cart towards it. */
export const voucherWithProgress = ({ id, vouchers, cartData, products }: OneVoucher): VoucherRecord | undefined => {
  const found = getVoucher(id, { productList: Object.values(cartData.objProductList) }, vouchers);
  if (allowTOCVoucher(found) && found) return getNoSkuPromos({ cartData, skuAndTocVouchers: [found] })[0];
  if (!found || !isSKUVoucher(found) || !products.length) return found;
  const skuAndTocVouchers = vouchers.filter(({ promotion_id }) => String(promotion_id) === id);
  const lines = getAssortedVouchers({ products, skuAndTocVouchers }) as VoucherLine[];
  return groupVouchers({ products: lines })[0] ?? found;
};
