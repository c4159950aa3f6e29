import { loadProducts } from '@/catalog/requests/loadProducts';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/catalog/rules/productConstants';
import { read } from '@/core/state/store';
import { RequestFailure } from '@/services/requests/requestFailure';
import { loadPromotions } from '@/vouchers/requests/loadPromotions';
import { isLive } from '@/vouchers/rules/isLive';
import { isUUID } from '@/vouchers/rules/kinds';
import { vouchersSlice } from '@/vouchers/state/vouchersSlice';

const { PRODUCT_TEMPLATE_ID, MOTHER_PRODUCT_ID } = GET_PRODUCTS_INPUT_PARAMS;

/** Sees to it that all products that are on promotion now are stored: lists of deals are made from these. */
export const loadPromoted = async () => {
  const isKnown = read(vouchersSlice.selectors.isDoneFetching) || (await loadPromotions());
  if (!isKnown) throw new RequestFailure({});
  const targets = read(vouchersSlice.selectors.skuVouchers)
    .filter((voucher) => isLive(voucher))
    .map(({ motherProductId }) => String(motherProductId ?? ''));
  const ids = [...new Set(targets)].filter(Boolean);
  const load = (input: typeof PRODUCT_TEMPLATE_ID | typeof MOTHER_PRODUCT_ID, wanted: readonly string[]) =>
    loadProducts({ input, wanted, canBeStored: true });
  // A promotion names families of products, or single templates.
  await Promise.all([
    load(
      MOTHER_PRODUCT_ID,
      ids.filter((id) => !isUUID(id)),
    ),
    load(PRODUCT_TEMPLATE_ID, ids.filter(isUUID)),
  ]);
};
