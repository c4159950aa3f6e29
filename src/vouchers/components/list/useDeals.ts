import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { storageKeys } from '@/contract/names/storageKeys';
import { VoucherSource } from '@/contract/promotions';
import type { CouponFilter } from '@/contract/records/coupon';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { useShared } from '@/core/state/sharedContext';
import { isForSupplier } from '@/goods/rules/deals/chosenDeal';
import { isSKUVoucher } from '@/goods/rules/deals/kinds';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { getProductPromos, runningPromotions } from '@/goods/rules/products/matchingPromotions';
import { DataContext } from '@/goods/state/dataContext';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { usePromotionsStatus } from '@/goods/state/usePromotionsStatus';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { ordersSlice } from '@/orders/state/ordersSlice';
import { missionsSlice } from '@/rewards/state/missionsSlice';
import { useLoad } from '@/services/requests/useLoad';
import { loadServiceCoupons } from '@/vouchers/requests/coupons/loadCoupons';
import { reloadPromotions } from '@/vouchers/requests/loadPromotions';
import type { DealEntry } from '@/vouchers/rules/lists/entries';
import { getFinalData, wholePromotions } from '@/vouchers/rules/lists/finalData';
import { resolveQuantityFromCart, resolveQuantityFromSelectedProductsContext } from '@/vouchers/rules/lists/quantities';

const none: readonly VoucherRecord[] = [];

/** The coupons for services that match a filter. Lists of deals don't wait for these coupons. */
const useServiceCoupons = (filter?: CouponFilter) => {
  const {
    data = none,
    status,
    reload,
  } = useLoad(async () => (filter ? loadServiceCoupons(filter) : none), filter ? JSON.stringify(filter) : false);
  return { serviceCoupons: data, areCouponsToCome: filter !== undefined && status === 'loading', loadCoupons: reload };
};

interface Deals {
  source: string;
  /** The id of the supplier whose cart counts for the progress. The default is the app maker's own shop. */
  merchantId?: string;
  /** The packs of a product, on that product's screen. `selectedProducts` are the chosen ones. */
  products?: readonly ProductRecord[];
  selectedProducts?: readonly ProductRecord[];
  /** Returns whether a voucher belongs on the screen. */
  isMeant?: (voucher: VoucherRecord) => boolean;
  hasMissions?: boolean;
  /** Filters the coupons for services. Without this filter, no such coupons are loaded. */
  coupons?: CouponFilter;
}

const all = () => true;

/** The deals of a screen. They depend on what is in the cart now. */
export const useDeals = ({
  source,
  merchantId = envConfig.ZT_DEFAULT_MERCHANT_ID,
  products,
  selectedProducts,
  isMeant = all,
  hasMissions = true,
  coupons,
}: Deals) => {
  const promoProducts = useSelector(vouchersSlice.selectors.vouchers);
  const crpVouchers = useSelector(vouchersSlice.selectors.crpVouchers);
  const skuAndTocVouchers = useSelector(vouchersSlice.selectors.skuAndTocVouchers);
  const offered = useSelector(vouchersSlice.selectors.activeTOCCheckoutVoucher);
  const status = usePromotionsStatus();
  const objProductList = useSelector(myCartSlice.selectors.objProductList);
  const missions = useSelector(missionsSlice.selectors.missions);
  // After a restart, only the key-value store knows the last order.
  const lastOrderDate =
    useSelector(ordersSlice.selectors.lastOrderPlacedAt) || keyValueStore.get(storageKeys.LAST_PLACED_ORDER_ISO);
  const { serviceCoupons, areCouponsToCome, loadCoupons } = useServiceCoupons(coupons);
  const cartData = useCartDataPerMerchant({ merchantId });

  const { assortedList, count } = useMemo(
    () =>
      getFinalData({
        source,
        products:
          source === VoucherSource.PRODUCT
            ? resolveQuantityFromSelectedProductsContext({
                productsWithPromos: products ?? [],
                objProductList: selectedProducts ?? [],
              })
            : resolveQuantityFromCart({ productsWithPromos: promoProducts, objProductList }),
        cartData,
        crpVouchers: wholePromotions(crpVouchers, isMeant),
        skuAndTocVouchers: [...(offered ? [offered] : []), ...skuAndTocVouchers].filter(isMeant),
        missions: hasMissions ? missions : [],
        lastOrderDate,
        talonOneCoupons: serviceCoupons,
      }),
    [
      source,
      products,
      selectedProducts,
      promoProducts,
      objProductList,
      cartData,
      crpVouchers,
      skuAndTocVouchers,
      offered,
      isMeant,
      hasMissions,
      missions,
      lastOrderDate,
      serviceCoupons,
    ],
  );
  const deals: readonly DealEntry[] = assortedList;
  const reload = () => Promise.all([reloadPromotions(), loadCoupons()]);
  return {
    status,
    deals,
    count,
    areCouponsToCome,
    reload,
    /** Makes the `loaded` prop of a `LoadedView` that shows this data. */
    loadedWith: <Data>(data: Data) => (status === 'loaded' ? { status, data, reload } : { status, reload }),
  };
};

/** The deals that can apply to an order from one supplier. Without a supplier, these are all deals. */
export const useSupplierDeals = (merchantId: string | undefined, deals: Omit<Deals, 'merchantId' | 'isMeant'>) => {
  const merchant = useShared(DataContext, ({ merchants }) => getMerchant(merchantId, merchants));
  const promoProducts = useSelector(vouchersSlice.selectors.vouchers);
  const skuVouchers = useSelector(vouchersSlice.selectors.skuVouchers);
  const isMeant = useMemo(() => {
    if (!merchantId) return all;
    // A deal on a product holds wherever the product is sold, even if the deal names another supplier.
    const running = runningPromotions(skuVouchers);
    const goods = promoProducts.filter(({ merchant_id }) => String(merchant_id) === merchantId);
    const ofGoods = new Set(goods.flatMap((product) => getProductPromos(running, product)));
    // If the deal names no supplier, only loaded products can tell who sells the product.
    const dependsOnGoods = (voucher: VoucherRecord) =>
      isSKUVoucher(voucher) && !voucher.merchant_id && promoProducts.length > 0;
    return (voucher: VoucherRecord) =>
      ofGoods.has(voucher) || (!dependsOnGoods(voucher) && isForSupplier(voucher, merchant ?? { id: merchantId }));
  }, [merchant, merchantId, promoProducts, skuVouchers]);
  return useDeals({ ...deals, merchantId, isMeant });
};
