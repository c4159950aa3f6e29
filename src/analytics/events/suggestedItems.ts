import { getDiscountedPrice, roundNumberToTwoDecimals } from '@/core/values/money';
import { add_to_cart } from './cart';
import type { EventCall } from './sender';

interface Product {
  id?: string | number;
  mother_product_id?: string | number;
  merchant_id?: string | number;
  price?: number | string;
  discountRate?: number | string;
  display_name?: string;
  variant_name?: string;
}

interface SuggestedItem {
  product?: Product;
  /** The total price of the products in the cart that come from the same supplier as this product. */
  cartAmount: number;
}

const productId = ({ mother_product_id, id }: Product) => String(mother_product_id || id || '');
const discountedPrice = ({ price = 0, discountRate }: Product) => getDiscountedPrice(price, discountRate);

interface AddedItem extends SuggestedItem {
  displayNameUI?: string;
  /** The coins that the product earns through its promotion. */
  promotionRebate?: number;
  /** Ids of the product's vouchers, joined by commas. */
  vouchers?: { applied?: string; nonApplied?: string };
  currentScreen?: string;
  subcategoryName?: string;
  categoryName?: string;
}

/** Reports that the owner added a suggested product to the cart. The missions programme suggests these products. */
export const korvelSuggestedItemAddToCartEvent = ({
  product = {},
  cartAmount,
  displayNameUI,
  promotionRebate = 0,
  vouchers,
  currentScreen,
  subcategoryName = '',
  categoryName = '',
}: AddedItem) =>
  add_to_cart({
    parameters: {
      amount: String(roundNumberToTwoDecimals(discountedPrice(product))),
      'Product Name': displayNameUI,
      'product ID': productId(product),
      Quantity: '1',
      Rebate: String(promotionRebate),
      'Cart Size': cartAmount.toFixed(2),
      merchant_id: product.merchant_id,
      vouchersApplied: vouchers?.applied ?? '',
      vouchersNotApplied: vouchers?.nonApplied ?? '',
      current_screen_name: currentScreen,
      subcategory_name: subcategoryName,
      category_name: categoryName,
    },
  });

interface PressedItem extends SuggestedItem {
  clickItemCardEvent?: (call: EventCall) => void;
  productTag?: string;
  index?: number;
  screenName?: string;
}

/** Reports a press on the card of a product that the missions programme suggests. */
export const korvelSuggestedClickItemCard = ({
  product = {},
  cartAmount,
  clickItemCardEvent,
  productTag = '',
  index = 0,
  screenName,
}: PressedItem) =>
  clickItemCardEvent?.({
    parameters: {
      'Product Tag': productTag,
      item_card_order: String(index),
      'Product Name': product.display_name || product.variant_name || '',
      'product ID': productId(product),
      'Cart Size': cartAmount.toFixed(2),
      merchant_id: product.merchant_id ?? '',
      Price: String(discountedPrice(product)),
      searchString: undefined,
      current_screen_name: screenName,
    },
  });
