import { loadProducts } from '@/catalog/requests/loadProducts';
import { read } from '@/core/state/store';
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
  const targets = read(vouchersSlice.selectors.skuVouchers)
    .filter((voucher) => isLive(voucher))
    .map(({ motherProductId }) => String(motherProductId ?? ''));
  const ids = [...new Set(targets)].filter(Boolean);
  const load = (input: typeof PRODUCT_TEMPLATE_ID | typeof MOTHER_PRODUCT_ID, wanted: readonly string[]) =>
    loadProducts({ input, wanted, canBeStored: true });
  // `ids` contains ids of products and ids of templates. Only ids of templates are UUIDs.
  await Promise.all([
    load(
      MOTHER_PRODUCT_ID,
      ids.filter((id) => !isUUID(id)),
    ),
    load(PRODUCT_TEMPLATE_ID, ids.filter(isUUID)),
  ]);
};
