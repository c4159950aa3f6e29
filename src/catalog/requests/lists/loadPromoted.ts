import { loadProducts } from '@/catalog/requests/loadProducts';
import { read } from '@/core/state/store';
import { combinePromoProductIDandMerchant, separatePromoProductIDs } from '@/goods/rules/deals/coupons/productIds';
import { isLive } from '@/goods/rules/deals/isLive';
import { isUUID } from '@/goods/rules/deals/kinds';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { RequestFailure } from '@/services/requests/requestFailure';
import { loadPromotions } from '@/vouchers/requests/loadPromotions';

const { PRODUCT_TEMPLATE_ID, MOTHER_PRODUCT_ID } = GET_PRODUCTS_INPUT_PARAMS;

/** Makes sure that all products on promotion are stored, because the lists of deals are made from them. */
export const loadPromoted = async () => {
  const isKnown = read(vouchersSlice.selectors.isDoneFetching) || (await loadPromotions());
  if (!isKnown) throw new RequestFailure({});
  // A deal is for a family of products, whoever sells them, or for one supplier's template. Only template ids are UUIDs.
  const targets = read(vouchersSlice.selectors.skuVouchers)
    .filter((voucher) => isLive(voucher))
    .map(({ motherProductId, merchant_id }) =>
      combinePromoProductIDandMerchant({ motherProductId, merchant_id: isUUID(motherProductId) ? merchant_id : '' }),
    );
  const { motherProductsIDs, productTemplateIDs } = separatePromoProductIDs([...new Set(targets)]);
  await Promise.all([
    loadProducts({ input: MOTHER_PRODUCT_ID, wanted: motherProductsIDs, canBeStored: true }),
    ...Object.entries(productTemplateIDs).map(([merchantId, wanted]) =>
      loadProducts({ input: PRODUCT_TEMPLATE_ID, wanted, variables: { merchantId }, canBeStored: true }),
    ),
  ]);
};
