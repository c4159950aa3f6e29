import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';

interface Products {
  productsWithPromos: readonly ProductRecord[];
}

/** The products with their quantities in the cart. Their packs (`wholesaleItems`) are removed. */
export const resolveQuantityFromCart = ({
  productsWithPromos,
  objProductList,
}: Products & { objProductList: Readonly<Record<string, CartProductEntry>> }): ProductRecord[] =>
  productsWithPromos.map(({ wholesaleItems: _, ...product }) => ({
    ...product,
    quantity: objProductList[product.id]?.quantity ?? 0,
  }));

/** The products with the quantities that the owner has chosen. */
export const resolveQuantityFromSelectedProductsContext = ({
  productsWithPromos,
  objProductList,
}: Products & { objProductList: readonly ProductRecord[] }): ProductRecord[] =>
  productsWithPromos.map((product) => ({
    ...product,
    quantity: objProductList.find(({ id }) => id === product.id)?.quantity ?? 0,
  }));
