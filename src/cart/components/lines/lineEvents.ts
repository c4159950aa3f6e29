import { change_quantity, remove_from_cart } from '@/analytics/events/cart';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { getDiscountedPrice } from '@/core/values/money';
import { resolveProductTag } from '@/core/values/products';
import { cartSize } from '@/goods/components/adding/addToCartEvent';
import { isZentaroFMCGById } from '@/goods/rules/merchants/merchantHelpers';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { getSupplierContentCard } from '@/marketing/rules/contentCardChoice';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';

const tagOf = ({ is_new = 0, is_available = 0, isHide = '0', promoData }: ProductRecord) =>
  resolveProductTag({ is_new, skuAvailable: is_available, skuHide: isHide, promoData });

/** The id of a product in events. For bundles and for products of the app's maker, it is the mother product's id. */
export const reportedId = ({ id, mother_product_id, bundleId, merchant_id }: ProductRecord) =>
  bundleId || isZentaroFMCGById(merchant_id) ? mother_product_id : id;

/** Reports that a line leaves the cart. */
export const handleLeanplumRemoveFromCart = (product: ProductRecord) => {
  const { merchant_id, display_name } = product;
  remove_from_cart({
    parameters: {
      'Product Tag': tagOf(product),
      'product ID': reportedId(product),
      'Product Name': display_name,
      'Cart Size': cartSize(merchant_id),
      merchant_id,
      current_screen_name: screenNames.KartActivity,
    },
  });
};

/** The parameters of the event for a changed quantity. `Cart Size` is the total of the supplier's cart, in pesos. */
export const quantityChangeParameters = (product: ProductRecord, current_screen_name: string) => {
  const { merchant_id, display_name = '', price, discountRate } = product;
  const supplierContentCards = read(contentCardsSlice.selectors.supplierContentCards);
  return {
    Price: String(getDiscountedPrice(price, discountRate)),
    'Product Tag': tagOf(product),
    'Product Name': display_name,
    'Cart Size': cartSize(merchant_id),
    merchant_id,
    current_screen_name,
    state: getSupplierContentCard({ product, supplierContentCards }) ? 'with_supplier_voucher' : '',
  };
};

interface QuantityChange {
  product: ProductRecord;
  currentScreen?: string;
  /** True for a list in which the owner picks products. The event then names only the screen. */
  isPickList: boolean;
}

/** Reports a change of quantity. Call it just before the cart changes, because the event contains the old total. */
export const leanplumChangeQuantityHandler = ({ product, currentScreen = '', isPickList }: QuantityChange) => {
  if (isPickList) return change_quantity({ parameters: { current_screen_name: currentScreen } });
  const { id, mother_product_id } = product;
  if (!read(myCartSlice.selectors.objProductList)[id]) return;
  change_quantity({
    parameters: {
      ...quantityChangeParameters(product, currentScreen),
      'product ID': String(mother_product_id || id),
    },
  });
};
