import { myCartSlice } from '@/cart/state/myCartSlice';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { read } from '@/core/state/store';
import { toJSONStringify } from '@/core/values/json';
import { groupCRPVouchers } from '@/vouchers/rules/evaluation/cartRules';
import { vouchersSlice } from '@/vouchers/state/vouchersSlice';

/**
 * Judges the cart rules by what is in the cart. Prices everywhere follow what is stored of it, so that how far the cart
 * has come with each rule, which changes all the time, isn't.
 */
export const evaluateCRPVouchers = () => {
  const productList = Object.values(read(myCartSlice.selectors.objProductList));
  const rules = productList.length ? groupCRPVouchers(read(vouchersSlice.selectors.crpVouchers), { productList }) : [];
  const status = toJSONStringify(rules.map(({ crpRules: _, ...rule }) => rule));
  const key = storageKeys.CRP_VOUCHERS_COMPLETION_STATUS;
  if (status !== keyValueStore.get(key)) keyValueStore.set(key, status);
};
