import type { Call, Service } from '../../service';
import { packsOf, productsOf } from '../../world/catalog/products';
import { type CartLine, cartOf } from '../../world/orders/carts';

const schema = `
  enum CartActionType { UPDATE CHECKOUT PLACE_ORDER }
  input CartItemInput { merchant_id: String product_template_id: String quantity: Int price: Float }
  type KeptCartItem { merchant_id: String product_template_id: String quantity: Int price: Float }
  extend type Mutation {
    upsert_cart(items: [CartItemInput]!, action: CartActionType, checkout_merchant_ids: [String]): [KeptCartItem]
  }
`;

interface Arguments {
  items: CartLine[];
  /** The suppliers from whom the store has just ordered. Their goods are removed from the cart. */
  checkout_merchant_ids?: string[];
}

export default {
  schema,
  graphql: {
    upsert_cart: ({ items, checkout_merchant_ids = [] }: Arguments, { world, store }: Call) => {
      const isSold = new Set(
        productsOf(world)
          .flatMap(packsOf)
          .filter(({ is_disabled }) => !is_disabled)
          .map((pack) => `${pack.merchant_id} ${pack.product_template_id}`),
      );
      const cart = items.filter(
        ({ merchant_id, product_template_id, quantity }) =>
          quantity > 0 &&
          isSold.has(`${merchant_id} ${product_template_id}`) &&
          !checkout_merchant_ids?.includes(merchant_id),
      );
      cartOf(world, store).splice(0, Number.POSITIVE_INFINITY, ...cart);
      return cart;
    },
  },
} satisfies Service;
