import { useEffect } from 'react';
import { view_SKU_list } from '@/analytics/events/browsing';
import { screenHistory } from '@/analytics/screenHistory';

interface Item {
  id?: string | number;
  merchant_id?: string | number;
  mother_product_id?: string | number;
  isHide?: string;
  is_available?: number;
  tags?: readonly (string | number)[];
  wholesaleItems?: readonly Item[];
}

interface ListDetails {
  /** The catalog's categories. Only those of the listed products are reported. */
  categories?: readonly { id: string | number; name?: string; namespace?: unknown }[];
  /** How many products of the list have become more expensive or cheaper. Missing if the list doesn't show this. */
  priceMovement?: { price_up: number; price_down: number };
  /** The id of the block of suggestions from which the owner opened the list. */
  productBlockId?: string | number;
}

const distinct = (values: readonly (string | number | undefined)[]) => [...new Set(values.filter(Boolean))];

export const describeSKUList = (
  products: readonly Item[],
  { categories = [], priceMovement, productBlockId }: ListDetails,
) => {
  const items = products
    .filter(({ id, merchant_id }) => id && merchant_id)
    .flatMap((product) => [product, ...(product.wholesaleItems ?? [])]);
  const tags = new Set(products.flatMap((product) => product.tags ?? []).map(String));
  const named = categories.filter(({ id, namespace }) => namespace === 'category' && tags.has(String(id)));
  return {
    merchant_id: distinct(products.map((product) => product.merchant_id)).join(', '),
    oos_items_count: items.filter(({ isHide, is_available }) => isHide === '1' || is_available !== 1).length,
    total_items_count: items.length,
    product_id: distinct(products.map((product) => product.mother_product_id)).join(', '),
    name_of_category_viewed: named.map(({ name }) => name).join(', '),
    ...(priceMovement && {
      available_items_count: JSON.stringify({
        price_up: priceMovement.price_up,
        price_down: priceMovement.price_down,
        none: items.length - priceMovement.price_up - priceMovement.price_down,
      }),
    }),
    ...(productBlockId !== undefined && { productBlockId }),
  };
};

/** Reports the content of a product list each time it changes. */
export const useViewSKUListEvent = (products: readonly Item[], details: ListDetails = {}) => {
  const { categories, priceMovement, productBlockId } = details;
  useEffect(() => {
    if (!products.length) return;
    const list = describeSKUList(products, { categories, priceMovement, productBlockId });
    // Right after the list is drawn, the screen history may still name the previous screen. So read it a moment later.
    queueMicrotask(() =>
      view_SKU_list({ parameters: { ...list, current_screen_name: screenHistory().currentScreen } }),
    );
  }, [products, categories, priceMovement?.price_up, priceMovement?.price_down, productBlockId]);
};
