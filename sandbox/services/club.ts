import type { Call, Service } from '../service';
import { productsOf } from '../world/catalog/products';
import { withPictures } from '../world/catalog/withPictures';

const schema = `
  type StorePromoStatus { is_limit_reached: Boolean remaining_limit: Float }
  extend type Query { is_mirabo_registered: Boolean get_store_promo_status: StorePromoStatus }

  enum SKUType { POPULAR WEEKLY }
  type StoreSku { id: String name: String image: String status: String isAnswered: Boolean }
  extend type Query { get_store_skus(type: SKUType!): [StoreSku] }
`;

const limit = 500;

/** The promotions club, and the challenge to tell what a store sells its goods for. Stores that order have joined. */
export default {
  schema,
  graphql: {
    is_mirabo_registered: (_: object, { store }: Call) => store.orderCount > 0,
    get_store_promo_status: () => ({ is_limit_reached: false, remaining_limit: limit }),
    get_store_skus: (_: object, { world, store, origin }: Call) =>
      productsOf(world)
        .slice(0, 5)
        .map((product) => withPictures(product, origin))
        .map(({ product_template_id, display_name, image }) => ({
          id: product_template_id,
          name: display_name,
          image,
          status: 'ACTIVE',
          isAnswered: store.orderCount > 0,
        })),
  },
} satisfies Service;
