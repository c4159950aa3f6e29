import type { CartProductEntry, MerchantOrderPayload } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { getMultiCartCheckoutPayload } from './payloads/checkoutPayloads';

// For tests.

/** A cart line with this many pieces of a product. A piece costs 100 pesos, unless `product` has a price. */
export const cartEntry = (id: string, quantity: number, product: Partial<ProductRecord> = {}): CartProductEntry => {
  const productInfo = { id, merchant_id: '1', price: 100, display_name: id, quantity, ...product };
  const { price, merchant_id } = productInfo;
  const birth = '0';
  return {
    quantity,
    amount: price * quantity,
    productInfo,
    merchant_id,
    addedAt: birth,
    cart_item_birth: birth,
    fromCashbackBundle: false,
  };
};

/** One supplier's order in a checkout, with a chosen date. */
export const orderPayload = (
  productList: readonly CartProductEntry[],
  more: Partial<MerchantOrderPayload> = {},
): MerchantOrderPayload => {
  const { merchant_id = '1' } = more;
  const choices = { merchant_id, isSelected: true, deliveryDates: [{ date: 'Jan 05, 2027', selected: true }], ...more };
  return getMultiCartCheckoutPayload([{ id: merchant_id, ...more, productList }], [choices])[0]!;
};
