import type { SpcProduct, StoreSku } from '@/contract/records/priceChallenge';
import { NamedPrices } from '@/rewards/challenge/state/namedPrices';
import type { skuType } from '@/rewards/requests/getStoreSkus';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';

const fields = 'id name image default_price max_price min_price median_price store_count store_price';

export const SEARCH_SPC_PRODUCTS = `
  query searchSPCProducts($query: String!, $first: String, $after: String) {
    response: search_spc_products(query: $query, first: $first, after: $after) { collection { ${fields} } cursor }
  }
`;

export const EDIT_SELLING_PRICE = `
  mutation addSpcProductPrice($product_id: String!, $price: String!, $type: SKUType) {
    response: add_spc_product_price(product_id: $product_id, price: $price, type: $type) { ${fields} }
  }
`;

interface Search {
  query: string;
  after?: string;
}

interface NamedPrice {
  price: string;
  /** The challenge that the price belongs to, if there is one. */
  type?: (typeof skuType)[keyof typeof skuType];
}

export const searchProducts = async ({ query, after }: Search) => {
  const { response } = await runOperation<{ response?: { collection?: SpcProduct[]; cursor?: string } | null }>({
    query: SEARCH_SPC_PRODUCTS,
    location: 'SEARCH_SPC_PRODUCTS',
    variables: { query, first: '10', after },
  });
  const { collection, cursor } = answered(response);
  const items = collection ?? [];
  const named = NamedPrices.get();
  NamedPrices.update(Object.fromEntries(items.filter(({ id }) => id in named).map((product) => [product.id, product])));
  return { items, next: items.length ? cursor : undefined };
};

/**
 * Saves the store's price of a product, and returns the product with the prices in other stores. If the answer is empty,
 * these prices stay as they were.
 */
export const updatePriceForSpcProduct = async (known: StoreSku | SpcProduct, { price, type }: NamedPrice) => {
  const { response } = await runOperation<{ response?: SpcProduct | null }>({
    query: EDIT_SELLING_PRICE,
    location: 'EDIT_SELLING_PRICE',
    variables: { product_id: known.id, price, type },
  });
  const product: SpcProduct = { ...known, store_price: Number(price), ...response };
  NamedPrices.update({ [product.id]: product });
  return product;
};
