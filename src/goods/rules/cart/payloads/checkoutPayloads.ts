import { PAYMENT_METHODS, PAYMENT_OPTIONS } from '@/contract/payments';
import type { CartListMerchant, CartProductEntry, CartTotals, MerchantOrderPayload } from '@/contract/records/cart';
import type { CategoryRecord } from '@/contract/records/category';
import type { MerchantRecord } from '@/contract/records/merchant';
import { formatDate } from '@/core/values/dates';
import { isEmpty } from '@/core/values/isEmpty';
import { sum } from '@/core/values/numbers';
import { getCartDeliveryFee } from '@/goods/rules/cart/deliveryFee';
import { isCheckoutAllowed, validateProductsMinQtyAddToCart } from '@/goods/rules/cart/minimumOrder';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { productListTotalAmount, productListTotalPoint } from '@/goods/rules/cart/totals';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { getPaymentMethod } from './paymentMethod';

type Payloads = readonly MerchantOrderPayload[];

/** The supplier's id, and the fields of its payload that change. */
export type PayloadChange = Partial<MerchantOrderPayload> & Pick<MerchantOrderPayload, 'merchant_id'>;

const inCash = {
  payment_option_id: PAYMENT_OPTIONS.COD,
  points_to_use: 0,
  credit_service_option_id: '',
  credits_to_use: 0,
  creditFee: 0,
  dueOnDelivery: 0,
} as const;

export const resetSelectedPaymentOption = <P extends object>(payload: P) => ({ ...payload, ...inCash });

/**
 * Updates the sums and the fee. If the order can't be placed any more, its tick is removed. If its price is now lower
 * than the chosen coins or credit, the payment changes to cash.
 */
const withFigures = (payload: Omit<MerchantOrderPayload, keyof CartTotals | 'deliveryFee'>): MerchantOrderPayload => {
  const { productList, deliveryDates, with_existing_order } = payload;
  const amounts = productListTotalAmount(productList);
  const rewards = productListTotalPoint(productList);
  const amount = sum([amounts.amount, -rewards.crpDiscount]);
  const current: MerchantOrderPayload = {
    ...payload,
    ...amounts,
    ...rewards,
    amount,
    deliveryFee: getCartDeliveryFee(payload, amounts.amount, deliveryDates),
    isSelected:
      payload.isSelected &&
      productList.length > 0 &&
      isCheckoutAllowed(payload, amount, with_existing_order) &&
      validateProductsMinQtyAddToCart(productList),
  };
  const { due } = orderFigures(current);
  return Math.max(current.points_to_use, current.credits_to_use) > due ? resetSelectedPaymentOption(current) : current;
};

/** Leaves out undefined fields, because they would replace the defaults of a payload. */
const chosenIn = (previous: PayloadChange | undefined): Partial<MerchantOrderPayload> =>
  Object.fromEntries(Object.entries(previous ?? {}).filter(([, value]) => value !== undefined));

/** A payload for each supplier's cart. It keeps what the owner has chosen in the earlier payload. */
export const getMultiCartCheckoutPayload = (
  carts: readonly CartListMerchant[],
  previous: readonly PayloadChange[] = [],
): MerchantOrderPayload[] =>
  carts.map((cart) =>
    withFigures({
      isSelected: false,
      deliveryDates: [],
      promotion_id: '',
      appliedTOCCRPVouchers: [],
      ...inCash,
      ...chosenIn(previous.find(({ merchant_id }) => merchant_id === cart.id)),
      ...cart,
      merchant_id: cart.id,
    }),
  );

const chosenDay = (dates: MerchantOrderPayload['deliveryDates'] = []) => {
  const chosen = dates.find(({ selected }) => selected);
  return chosen && `${formatDate(chosen.date)} ${chosen.with_existing_order === true}`;
};

/** True if the order changes from one delivery day to another. It is false when the order gets its first day. */
const isAnotherDay = ({ deliveryDates }: PayloadChange, payload: MerchantOrderPayload) => {
  const day = chosenDay(payload.deliveryDates);
  return deliveryDates !== undefined && day !== undefined && chosenDay(deliveryDates) !== day;
};

/**
 * The payloads after one of them has changed. A new delivery day can have another fee, so the payment changes back to
 * cash.
 */
export const recalculateOrderPayload = (change: PayloadChange, payloads: Payloads): MerchantOrderPayload[] =>
  payloads.map((payload) =>
    payload.merchant_id === change.merchant_id
      ? withFigures({
          ...payload,
          ...(isAnotherDay(change, payload) && inCash),
          ...change,
        })
      : payload,
  );

const isPaymentChosen = (payload: MerchantOrderPayload) => {
  const { payment_option_id, points_to_use, credits_to_use, credit_service_option_id } = payload;
  if (payment_option_id === PAYMENT_OPTIONS.COD) return true;
  const method = getPaymentMethod(payment_option_id);
  if (method === PAYMENT_METHODS.TOKARA) return points_to_use > 0;
  return method === PAYMENT_METHODS.LEDRA && !isEmpty(credit_service_option_id) && credits_to_use > 0;
};

/**
 * True if each ticked order has goods, a delivery day, and cash, coins or credit as its payment. A card doesn't
 * count, because owners choose it only later.
 */
export const isValidCart = (payloads: Payloads) => {
  const ticked = payloads.filter(({ isSelected }) => isSelected);
  return (
    ticked.length > 0 &&
    ticked.every(
      (payload) =>
        payload.productList.length > 0 &&
        payload.deliveryDates.some(({ selected }) => selected) &&
        isPaymentChosen(payload),
    )
  );
};

/** The heading above the lines of a category. */
type CategoryHeader = Partial<CategoryRecord> & { type: 'category' };
export type CartRow = CategoryHeader | CartProductEntry;

/** The lines of each supplier's order, grouped by the first category of each product. */
export const groupCartsByMerchant = (
  payloads: Payloads,
  categories: readonly CategoryRecord[],
  merchants: readonly MerchantRecord[],
) =>
  payloads.map(({ merchant_id, productList }) => {
    // An object sorts its keys if they are whole numbers. So the categories are sorted by id.
    const groups: Record<string, CartProductEntry[]> = {};
    for (const entry of productList) {
      const category = entry.productInfo.tags?.[0] ?? '';
      groups[category] = [...(groups[category] ?? []), entry];
    }
    const items = Object.entries(groups).flatMap(([categoryId, entries]): CartRow[] => [
      { ...categories.find(({ id }) => id === categoryId), type: 'category' },
      ...entries,
    ]);
    return { merchant: getMerchant(merchant_id, merchants), items, productsCount: productList.length };
  });
