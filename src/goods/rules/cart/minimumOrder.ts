import { iconNames } from '@/contract/names/iconNames';
import type { CartProductEntry } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { toNumber } from '@/core/values/numbers';
import { minimumTexts as texts } from '@/goods/minimumTexts';
import { getDeliveryFee } from './deliveryFee';

type Supplier = Partial<MerchantRecord>;

/** How close a supplier's cart is to the minimum order. */
export const MOQSTATES = { INITIAL: 'Initial', PROGRESSING: 'Progressing', COMPLETED: 'Completed' } as const;
type MOQState = (typeof MOQSTATES)[keyof typeof MOQSTATES];

/** What a supplier's minimum order decides: checkout, free delivery, both or neither. */
export const MODES = {
  MOQ_ONLY: 'MOQ Only',
  MOQ_AND_FREE_DEL: 'MOQ And Free Delivery',
  NO_MOQ_NO_FREE_DEL: 'No MOQ And No Free Del',
  FREE_DEL_ONLY: 'Free Del Only',
} as const;

/** The icon and text that explain a supplier's minimum order while the cart is empty. */
interface InitialDetail {
  icon: string;
  name: string;
}
const toCheckout: InitialDetail = { icon: iconNames.CART_SHOPPING, name: texts.MINIMUM_ORDER_TO_CHECKOUT };
const toFreeDelivery: InitialDetail = { icon: iconNames.TAGS, name: texts.MINIMUM_ORDER_FOR_FREE_DELIVERY };

/** One row of the card that shows a supplier's minimum order. */
interface MinimumOrderDetail {
  showDetail?: boolean;
  icon?: string;
  label?: string;
  description?: string;
}

const hidden: MinimumOrderDetail = { showDetail: false };
const card = ({ icon, name }: InitialDetail, whenReached: string): Record<MOQState, MinimumOrderDetail> => ({
  // The amount is only an example. The screen shows the supplier's own minimum order.
  Initial: { showDetail: true, icon, label: name, description: `${appStrings.PESOS}2,000` },
  Progressing: {},
  Completed: { showDetail: true, icon: iconNames.CART_CIRCLE_CHECKED, description: whenReached },
});

/** The content of the card that shows a supplier's minimum order, for each mode and state. */
export const CARD_CONTENT = {
  [MODES.MOQ_ONLY]: card(toCheckout, texts.MINIMUM_ORDER_REACHED),
  [MODES.MOQ_AND_FREE_DEL]: card(toCheckout, texts.MINIMUM_ORDER_REACHED_WITH_FREE_DELIVERY),
  [MODES.NO_MOQ_NO_FREE_DEL]: { Initial: hidden, Progressing: hidden, Completed: hidden },
  [MODES.FREE_DEL_ONLY]: card(toFreeDelivery, texts.FREE_DELIVERY_REACHED),
  DELIVERY_DETAILS: { icon: iconNames.TRUCK_FAST, label: texts.EARLIEST_DELIVERY },
};

/** @public */
export const getMOQMode = (supplier: Supplier) => {
  const hasFee = getDeliveryFee(supplier) > 0;
  if (toNumber(supplier.minimum_order) > 0) return hasFee ? MODES.MOQ_ONLY : MODES.MOQ_AND_FREE_DEL;
  return hasFee ? MODES.NO_MOQ_NO_FREE_DEL : MODES.FREE_DEL_ONLY;
};

export const getInitialMOQData = (supplier: Supplier) => (getDeliveryFee(supplier) > 0 ? toFreeDelivery : toCheckout);

/**
 * The smallest order that a supplier accepts. If `allowed_checkout_amount` is set, `minimum_order` is only for free
 * delivery.
 */
export const getMinimumOrderAmount = ({ allowed_checkout_amount, minimum_order }: Supplier) =>
  toNumber(allowed_checkout_amount) || toNumber(minimum_order);

export const getCartMOQStatus = (cartAmount: number, minimumOrderAmount: number): MOQState => {
  if (cartAmount >= minimumOrderAmount) return MOQSTATES.COMPLETED;
  return cartAmount > 0 ? MOQSTATES.PROGRESSING : MOQSTATES.INITIAL;
};

/** True if the amount is enough for free delivery. To know if the goods can be ordered, use `isCheckoutAllowed`. */
export const hasMetMinimumOrderAmount = ({ minimum_order }: Supplier, cartAmount: number) =>
  cartAmount >= toNumber(minimum_order);

/** Goods that are delivered together with an earlier order don't need to reach the minimum. */
export const isCheckoutAllowed = (supplier: Supplier, cartAmount: number, hasExistingOrder = false) =>
  hasExistingOrder || cartAmount >= getMinimumOrderAmount(supplier);

export const isProductMetMinOrderQty = (minQty: unknown, quantity: unknown) => toNumber(quantity) >= toNumber(minQty);

type Line = Pick<CartProductEntry, 'quantity'> & { productInfo?: Partial<ProductRecord> };

/** True if each line has at least the minimum quantity of its product. */
export const validateProductsMinQtyAddToCart = (lines: readonly Line[]) =>
  lines.every(({ quantity, productInfo }) => isProductMetMinOrderQty(productInfo?.min_qty, quantity));
