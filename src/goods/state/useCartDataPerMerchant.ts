import { useSelector } from 'react-redux';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { CartData } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { useShared } from '@/core/state/sharedContext';
import { read } from '@/core/state/store';
import { type CartQuestion, cartData } from '@/goods/rules/cart/cartData';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from './dataContext';
import { myCartSlice } from './myCartSlice';
import { productsSlice } from './productsSlice';

const questionFields = ['supplier', 'reservedDeliveryDates', 'bonusProducts'] as const;
interface Answer {
  question: CartQuestion;
  data: CartData;
}
const answers = new WeakMap<CartQuestion['objProductList'], Map<string, Answer>>();

/** The data is calculated once and then kept, because each product card asks for it. */
const knownCartData = (question: CartQuestion): CartData => {
  const { objProductList, merchantId } = question;
  const ofCart = answers.get(objProductList) ?? new Map<string, Answer>();
  answers.set(objProductList, ofCart);
  const known = ofCart.get(merchantId);
  if (known && questionFields.every((field) => known.question[field] === question[field])) return known.data;
  const data = cartData(question);
  ofCart.set(merchantId, { question, data });
  return data;
};

const none: readonly ProductRecord[] = [];

/** Reads the cart data once, for example after a press. It never redraws the component. */
export const readCartData = (merchantId = '') =>
  knownCartData({
    merchantId,
    objProductList: read(myCartSlice.selectors.objProductList),
    supplier: merchantId ? getMerchant(merchantId, DataContext.get().merchants) : undefined,
    reservedDeliveryDates: read(myCartSlice.selectors.reservedDeliveryDates),
    bonusProducts: isFlagEnabled(featureFlagKeys.IS_OWS_ENABLED) ? read(productsSlice.selectors.products) : none,
  });

/**
 * The goods in the cart from one supplier, with their totals. Without an id, it is the whole cart. So never pass "" for
 * an unknown supplier.
 */
export const useCartDataPerMerchant = ({ merchantId = '' }: { merchantId?: string } = {}): CartData => {
  const hasBonus = isFlagEnabled(featureFlagKeys.IS_OWS_ENABLED);
  return knownCartData({
    merchantId,
    objProductList: useSelector(myCartSlice.selectors.objProductList),
    supplier: useShared(DataContext, ({ merchants }) => (merchantId ? getMerchant(merchantId, merchants) : undefined)),
    reservedDeliveryDates: useSelector(myCartSlice.selectors.reservedDeliveryDates),
    bonusProducts: useSelector((state: object) => (hasBonus ? productsSlice.selectors.products(state) : none)),
  });
};
