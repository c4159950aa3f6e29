import type { Feature } from '@/core/feature';
import { activeMerchantSlice } from './state/activeMerchantSlice';
import { clusterDeliveryInfoSlice } from './state/clusterDeliveryInfoSlice';
import { myCartSlice, restoreCart } from './state/myCartSlice';
import { productCategoriesSlice } from './state/productCategoriesSlice';
import { productQuantitySlice } from './state/productQuantitySlice';
import { withFirstProducts } from './state/products/withFirstProducts';
import { productsSlice } from './state/productsSlice';
import { sevenAmSlice } from './state/sevenAmSlice';
import { superDealsSlice } from './state/superDealsSlice';
import { vouchersSlice } from './state/vouchersSlice';

export const goods: Feature = {
  state: [
    { slice: productsSlice, saved: true, toSaved: withFirstProducts },
    { slice: productCategoriesSlice },
    { slice: activeMerchantSlice },
    { slice: clusterDeliveryInfoSlice },
    { slice: vouchersSlice },
    { slice: superDealsSlice },
    { slice: sevenAmSlice },
    { slice: myCartSlice, saved: true, restore: restoreCart },
    { slice: productQuantitySlice },
  ],
};
