import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getFlashSaleProducts, getNonFlashSalePromoProducts } from '@/goods/rules/deals/flashSales';
import { PRODUCTS_LIST_SOURCE } from '@/goods/rules/productConstants';
import { sortProductsByOOS } from '@/goods/rules/products/orders';

export interface Deals {
  products: readonly ProductRecord[];
  superDeals: readonly ProductRecord[];
  vouchers: readonly VoucherRecord[];
}

/** Makes each list of deals from stored data, so that the list changes with the promotions. */
export const storedDeals: Readonly<Record<string, (deals: Deals) => readonly ProductRecord[]>> = {
  [PRODUCTS_LIST_SOURCE.SUPER_DEALS]: ({ superDeals }) => superDeals.filter((product) => !product.isTotalOutOfStock),
  [PRODUCTS_LIST_SOURCE.FLASH_SALE]: ({ vouchers, products }) =>
    sortProductsByOOS(getFlashSaleProducts(vouchers, products)),
  [PRODUCTS_LIST_SOURCE.SUGGESTION_BLOCK.ON_SALE]: ({ products }) =>
    sortProductsByOOS(getNonFlashSalePromoProducts(products)),
};
