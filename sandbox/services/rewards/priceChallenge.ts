import { pageAfter } from '../../paging';
import { type Call, type Service, signedInOnly } from '../../service';
import type { Product } from '../../world/catalog/products';
import { withPictures } from '../../world/catalog/withPictures';
import {
  challengeProductsOf,
  claimReward,
  namePrice,
  priced,
  rewardOf,
  type SkuType,
  skusOf,
} from '../../world/rewards/priceChallenge';

const schema = `
  enum SKUType { POPULAR WEEKLY }
  type StoreSku { id: String name: String image: String status: String isAnswered: Boolean }
  type SpcProduct {
    id: String name: String image: String default_price: Float max_price: Float min_price: Float median_price: Float
    store_count: Int store_price: Float
  }
  type SpcProducts { collection: [SpcProduct] cursor: String }
  type SpcReward { id: String name: String image: String description: String amount: Float }
  extend type Query {
    get_store_skus(type: SKUType!): [StoreSku]
    search_spc_products(query: String!, first: String, after: String): SpcProducts
    get_spc_reward: SpcReward
  }
  extend type Mutation {
    add_spc_product_price(product_id: String!, price: String!, type: SKUType): SpcProduct
    claim_spc_reward: SpcReward
  }
`;

interface Search {
  query: string;
  first?: string | null;
  after?: string | null;
}

interface NamedPrice {
  product_id: string;
  price: string;
  type?: SkuType | null;
}

const asPriced = ({ world, store, origin }: Call, product: Product) => ({
  ...priced(world, store, product),
  image: withPictures(product, origin).image,
});

/** The price challenge: a store enters its own prices, and sees the prices of other stores. */
export default {
  schema,
  graphql: signedInOnly({
    get_store_skus: ({ type }: { type: SkuType }, { world, store, origin }: Call) =>
      skusOf(world, store, type).map(({ product, isAnswered }) => ({
        id: product.id,
        name: product.display_name,
        image: withPictures(product, origin).image,
        status: 'ACTIVE',
        isAnswered,
      })),
    search_spc_products: ({ query, first, after }: Search, call: Call) => {
      const words = query.toLowerCase().split(/\s+/);
      const found = challengeProductsOf(call.world).filter(({ display_name }) =>
        words.every((word) => display_name.toLowerCase().includes(word)),
      );
      const { collection, cursor } = pageAfter(found, Number(first) || 10, after);
      return { collection: collection.map((product) => asPriced(call, product)), cursor };
    },
    get_spc_reward: (_: object, { world, store }: Call) => rewardOf(world, store) ?? null,
    add_spc_product_price: ({ product_id, price, type }: NamedPrice, call: Call) =>
      asPriced(call, namePrice(call.world, call.store, product_id, price, type)),
    claim_spc_reward: (_: object, { world, store }: Call) => claimReward(world, store),
  }),
} satisfies Service;
