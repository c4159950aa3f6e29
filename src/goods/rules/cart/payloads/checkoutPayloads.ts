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
import { getPaymentMethod } from './orderPayloads';

type Payloads = readonly MerchantOrderPayload[];

/** The supplier, and what changes in its payload. */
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

/** Sums and fee as the goods and the chosen date make them. Choices that these don't bear any more end. */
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

/** What isn't chosen yet must not cover what each payload begins with. */
const chosenIn = (previous: PayloadChange | undefined): Partial<MerchantOrderPayload> =>
  Object.fromEntries(Object.entries(previous ?? {}).filter(([, value]) => value !== undefined));

/** A payload for each supplier's cart. What the owner has chosen for it in an earlier one stays. */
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

/** The first day that is known is no other one: it may come when the payment has been chosen already. */
const isAnotherDay = ({ deliveryDates }: PayloadChange, payload: MerchantOrderPayload) => {
  const day = chosenDay(payload.deliveryDates);
  return deliveryDates !== undefined && day !== undefined && chosenDay(deliveryDates) !== day;
};

/** The payloads after a change in one of them. Another day takes its payment back to cash, since the fee may differ. */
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

/** Whether what is ticked can go to the checkout. Cards are chosen later. */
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

/** A row above the lines of a category. */
type CategoryHeader = Partial<CategoryRecord> & { type: 'category' };
export type CartRow = CategoryHeader | CartProductEntry;

/** What is ordered of each supplier, under the first category of each product. */
export const groupCartsByMerchant = (
  payloads: Payloads,
  categories: readonly CategoryRecord[],
  merchants: readonly MerchantRecord[],
) =>
  payloads.map(({ merchant_id, productList }) => {
    // A plain record has the order wanted here: whole numbers first, rising.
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
