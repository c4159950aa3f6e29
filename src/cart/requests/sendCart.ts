import type { CartProductEntry } from '@/contract/records/cart';
import { getDiscountedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import type { CartReport } from '@/goods/rules/cart/cartReport';
import { sumCRPDiscountAndSKUDiscount } from '@/goods/rules/products/items';
import { runOperation } from '@/services/requests/runOperation';

export const UPSERT_CART = `
  mutation UPSERT_CART(
    $upsertCartItem: [CartItemInput]!
    $action: CartActionType
    $checkoutMerchantIds: [String]
  ) {
    response: upsert_cart(items: $upsertCartItem, action: $action, checkout_merchant_ids: $checkoutMerchantIds) {
      product_template_id quantity merchant_id price __typename
    }
  }
`;

const toItem = ({ productInfo }: CartProductEntry) => {
  const { merchant_id, product_template_id, quantity, price, discountRate, discountFromSku, discountFromCRP } =
    productInfo;
  const discount = toNumber(discountRate) || sumCRPDiscountAndSKUDiscount(discountFromSku, discountFromCRP);
  return { merchant_id, product_template_id, quantity, price: getDiscountedPrice(price, discount) };
};

/** Sends the whole cart to the service. Returns false if this failed. */
export const sendCart = async ({ cart, action, checkoutMerchantIds }: CartReport) => {
  const variables = { upsertCartItem: Object.values(cart).map(toItem), action, checkoutMerchantIds };
  try {
    await runOperation({ query: UPSERT_CART, location: 'UPSERT_CART', variables });
    return true;
  } catch {
    // The request has already reported the failure.
    return false;
  }
};
