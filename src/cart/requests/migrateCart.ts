import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { dispatch, read } from '@/core/state/store';
import { parseJSONObjectString } from '@/core/values/json';
import { addToCart, myCartSlice } from '@/goods/state/myCartSlice';
import type { Row } from '@/platform/storage/database';
import { handleSelectAllCart } from '@/services/database/listQueries';

const toEntry = (row: Row): CartProductEntry => {
  const productInfo = parseJSONObjectString<ProductRecord>(row.product_info) as ProductRecord;
  const quantity = Number(row.quantity);
  const birth = String(row.addedAt || Date.now());
  return {
    quantity,
    amount: Number(row.amount) || quantity * (productInfo.price ?? 0),
    productInfo,
    merchant_id: String(row.merchant_id || productInfo.merchant_id || ''),
    addedAt: birth,
    cart_item_birth: birth,
    fromCashbackBundle: false,
  };
};

/** False for products that were installed with the app, because no supplier sells them. */
const canBeOrdered = ({ quantity, merchant_id, productInfo: { id } }: CartProductEntry) =>
  quantity > 0 && merchant_id && id && !id.includes('preloaded');

/**
 * Fills the cart with the products that earlier versions of the app stored in the database. Products that the cart
 * already contains don't change.
 */
export const migrateCart = async () => {
  const { error, message, results } = await handleSelectAllCart();
  if (error) throw new Error(message);
  const known = read(myCartSlice.selectors.objProductList);
  const missing = results.map(toEntry).filter((entry) => canBeOrdered(entry) && !known[entry.productInfo.id]);
  if (missing.length > 0)
    dispatch(addToCart(Object.fromEntries(missing.map((entry) => [entry.productInfo.id, entry]))));
};
