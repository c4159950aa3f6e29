import { type Call, Refusal, type Service } from '../service';
import { productsOf } from '../world/catalog/products';
import { perWorld } from '../world/world';

const schema = `
  enum CartActionType { UPDATE CHECKOUT PLACE_ORDER }
  input CartItemInput { merchant_id: String product_template_id: String quantity: Int price: Float }
  type CartItem { merchant_id: String product_template_id: String quantity: Int price: Float }
  extend type Mutation {
    upsert_cart(items: [CartItemInput]!, action: CartActionType, checkout_merchant_ids: [String]): [CartItem]
  }
`;

interface CartLine {
  merchant_id: string;
  product_template_id: string;
  quantity: number;
  price: number;
}

/** The server's copy of each store's cart. */
export const cartsOf = perWorld(() => new Map<string, CartLine[]>());

export default {
  schema,
  graphql: {
    upsert_cart: (
      {
        items,
        action,
        checkout_merchant_ids,
      }: { items: CartLine[]; action?: string; checkout_merchant_ids?: string[] },
      { world, store }: Call,
    ) => {
      const isSold = new Set(
        productsOf(world).flatMap((product) =>
          [product, ...product.wholesale].map((pack) => `${pack.merchant_id} ${pack.product_template_id}`),
        ),
      );
      const unknown = items.find((line) => !isSold.has(`${line.merchant_id} ${line.product_template_id}`));
      if (unknown) throw new Refusal(`Nobody sells the product ${unknown.product_template_id}.`);
      const isOrdered = (line: CartLine) =>
        action === 'PLACE_ORDER' && (!checkout_merchant_ids || checkout_merchant_ids.includes(line.merchant_id));
      const cart = items.filter((line) => line.quantity > 0 && !isOrdered(line));
      cartsOf(world).set(store.username, cart);
      return cart;
    },
  },
} satisfies Service;
