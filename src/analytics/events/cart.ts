import { generateFBEventRequiredParams, postFbEvent } from '@/analytics/destinations/facebook';
import { screenHistory } from '@/analytics/screenHistory';
import { toNumber } from '@/core/values/numbers';
import { type EventCall, send, sender, triggerHook, withoutThrowing } from './sender';

type Ids = readonly (string | number)[];

export const add_to_cart = withoutThrowing(({ parameters = {} }: EventCall = {}) => {
  const { Promo, state, promotion, ...record } = parameters as Record<string, unknown>;
  const sent = { ...record, 'Cart Size': toNumber(record['Cart Size']) };
  const id = record['product ID'] as string | number | undefined;
  send('ADD_TO_CART', sent);
  postFbEvent('fb_mobile_add_to_cart', {
    ...sent,
    ...generateFBEventRequiredParams({
      fbContent: [{ id, quantity: toNumber(record.Quantity) }],
      fbContentIDs: [id],
    }),
    _valueToSum: toNumber(record.Quantity) * toNumber(record.amount),
  });
});

export const change_quantity = sender('CHANGE_QUANTITY');
export const remove_from_cart = sender('REMOVE_FROM_CART');
/** @public */
export const save_for_later = sender('SAVE_FOR_LATER');

export const useHitPromoTarget = triggerHook('runEventHitPromoTarget', ({ parameters }: EventCall = {}) =>
  send('HIT_PROMO_TARGET', { 'Product Name': '', 'product ID': '', Price: '', ...parameters }),
);

interface CartSummary {
  merchantId?: string | number | null;
  /** The coins that the cart earns. `promoRebate` is the part that comes from promotions. */
  rebate?: number | string;
  promoRebate?: number | string;
  amount?: number | string;
  category_ids?: Ids;
  subcategory_ids?: Ids;
  brand_ids?: Ids;
  product_ids?: Ids;
}

const joined = (ids: Ids = []) => ids.join('|');
const count = (ids: Ids = []) => String(ids.length);

const cartSummary = ({
  merchantId,
  rebate = 0,
  promoRebate = 0,
  amount,
  category_ids,
  subcategory_ids,
}: CartSummary) => ({
  merchant_id: merchantId || '',
  'Tokara Earned': String(rebate),
  'Amount Due': String(amount || 0),
  'Promo Items Exists': String(Number(promoRebate) > 0),
  category_ids: joined(category_ids),
  category_count: count(category_ids),
  subcategory_ids: joined(subcategory_ids),
  subcategories_count: count(subcategory_ids),
});

export const useViewMerchantCart = triggerHook('runEventViewMerchantCart', (cart: CartSummary) =>
  send('VIEW_MERCHANT_CART', {
    ...cartSummary(cart),
    product_ids: joined(cart.product_ids),
    products_count: count(cart.product_ids),
    brand_ids: joined(cart.brand_ids),
    current_screen_name: screenHistory().currentScreen,
  }),
);

interface Checkout extends CartSummary {
  products_count?: number | string;
  cart_merchants_ids?: Ids;
  vouchersApplied?: string;
  vouchersNotApplied?: string;
  available_delivery_dates?: readonly string[];
  unavailable_delivery_dates?: readonly string[];
  current_screen_name?: string;
}

export const useCheckoutCart = triggerHook(
  'runEventCheckoutCart',
  (cart: Checkout, withVouchersAndDates: boolean = false) =>
    send('CHECKOUT_CART', {
      ...cartSummary(cart),
      product_ids: joined(cart.product_ids),
      brand_ids: joined(cart.brand_ids),
      brand_count: cart.brand_ids?.length ? count(cart.brand_ids) : '',
      products_count: cart.products_count ?? 0,
      cart_merchants_count: count(cart.cart_merchants_ids),
      cart_merchants_ids: joined(cart.cart_merchants_ids),
      current_screen_name: cart.current_screen_name,
      ...(withVouchersAndDates && {
        vouchersApplied: cart.vouchersApplied ?? '',
        vouchersNotApplied: cart.vouchersNotApplied ?? '',
        available_delivery_dates: joined(cart.available_delivery_dates),
        unavailable_delivery_dates: joined(cart.unavailable_delivery_dates),
      }),
    }),
);

interface OutOfStockChoice {
  amountDue: unknown;
  promoItemsExist: unknown;
  oosCount: unknown;
  oosProductIds: unknown;
  buttonName: unknown;
}

const outOfStockChoice = (choice: OutOfStockChoice) => ({
  'amount due': String(choice.amountDue),
  'Promo Items Exists': String(choice.promoItemsExist),
  out_of_stock_count: String(choice.oosCount),
  out_of_stock_product_ids: String(choice.oosProductIds),
  'button name': String(choice.buttonName),
});

/** @public */
export const useClickCheckoutOOSMainCTA = triggerHook('runEventClickCheckoutOOSMainCTA', (choice: OutOfStockChoice) =>
  send('CLICK_CHECKOUT_OOS_MAIN_CTA', outOfStockChoice(choice)),
);
/** @public */
export const useClickCheckoutOOSSecondaryCTA = triggerHook(
  'runEventClickCheckoutOOSSecondaryCTA',
  (choice: OutOfStockChoice) => send('CLICK_CHECKOUT_OOS_SECONDARY_CTA', outOfStockChoice(choice)),
);

interface Confirmation extends CartSummary {
  available_delivery_dates?: unknown;
  current_screen_name?: string;
}

const confirmation = (cart: Confirmation) => ({
  ...cartSummary(cart),
  brand_ids: joined(cart.brand_ids),
  brands_count: cart.brand_ids?.length ? count(cart.brand_ids) : '',
  product_ids: joined(cart.product_ids),
  products_counts: count(cart.product_ids),
  available_delivery_dates: JSON.stringify(cart.available_delivery_dates ?? {}),
  current_screen_name: cart.current_screen_name,
});

export const useConfirmOrder = triggerHook('runEventConfirmOrder', (cart: Confirmation) => {
  const record = confirmation(cart);
  send('CONFIRM_ORDER', record);
  postFbEvent('fb_mobile_initiated_checkout', { ...record, 'Screen Name': String(cart.current_screen_name ?? '') });
});

export const useFMCGConfirmOrder = triggerHook(
  'runFMCGConfirmOrder',
  ({ current_screen_name = '', ...cart }: Confirmation) => {
    const record = confirmation({ ...cart, current_screen_name });
    send('FMCG_CONFIRM_ORDER', record);
    postFbEvent('fb_mobile_add_payment_info', { ...record, 'Screen Name': current_screen_name });
  },
);

/** Reports the checkout of a bill or a remittance, not of a cart. */
export const check_out = sender('CHECK_OUT', 'FB_MOBILE_INITIATED_CHECKOUT');
