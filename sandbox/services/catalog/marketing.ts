import { TYPES } from '@/contract/catalog';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import type { PromotionRecord } from '@/contract/records/voucher';
import { pageAfter } from '../../paging';
import { type Call, type Service, signedInOnly } from '../../service';
import { inLanguage } from '../../settings';
import { isCoupon } from '../../world/catalog/couponOffers';
import { merchants } from '../../world/catalog/merchants';
import { hasBegun, promotionsOn } from '../../world/catalog/prices';
import { productBlockFor } from '../../world/catalog/productBlock';
import { morningDealsOf, promotionOf } from '../../world/catalog/promotions';
import { productsIn, toolsOf } from '../../world/catalog/tools/tools';
import { withPictures } from '../../world/catalog/withPictures';
import { cartOf } from '../../world/orders/carts';
import { isUsedUp } from '../../world/orders/deals';
import { ownDealsOf } from '../../world/rewards/ownDeals';

const schema = `
  type MarketingTools { edges: [MarketingTool] "JSON text" cursor: String }
  type MarketingTool {
    id: String type: String name: String description: String start_time: String end_time: String applied_to: JSON
    hubs: JSON
    merchant: String priority: Int "JSON text" other_variables: String ids: [MarketingToolItem] store_list: JSON
    is_active: Boolean created_at: String updated_at: String location: [String] segments: JSON products: [Product]
  }
  type MarketingToolItem { id: String priority: Int dynamic_value: String }
  type Promotion {
    id: String name: String description: String "JSON text" rules: String "JSON text" rewards: String
    promo_type: String rebate_type: String rebate_value: Float display_start_time: String display_end_time: String
    price_start_time: String price_end_time: String status: String campaign_status: String is_deleted: String
    voucher_code: String voucher_value: String voucher_description: String voucher_details: String
    voucher_image: String voucher_banner_image: String redirection_link: String per_store_limit: Int
    supplier_id: String max_budget: Float created_by: String created_at: String updated_at: String show_sku: Boolean
    max_discount: Float max_value: Float fmcg_meta: JSON cart_age: Int cart_value: Float flow: String
  }
  type ProductBlock {
    type: String id: String name: String border_color: String banner_image: String merchant: String
    product_ids: [MarketingToolItem] meta: String products: [Product]
  }
  type MerchantNudge { merchant_id: String text: String }
  type SuggestionBlock {
    product_block: ProductBlock promotions: [Promotion] upcoming_promotions: [Promotion] merchant_nudge: MerchantNudge
  }
  extend type Query {
    get_marketing_tools_by_type(
      types: [String], after: String, first: Int, location: String, merchant_id: String, fetch_products: Boolean
    ): MarketingTools
    get_marketing_tool(id: String!): MarketingTool
    get_suggestion_block(components_to_include: [String]): SuggestionBlock
    get_lumo_promotion(fmcg_cookie: String, id: String!): Promotion
  }
`;

interface ToolFilter {
  types?: string[] | null;
  merchant_id?: string | null;
  location?: string | null;
  fetch_products?: boolean | null;
  first?: number | null;
  /** The cursor from the previous page. */
  after?: string | null;
}

const pageSize = 20;

/**
 * One page of marketing tools, such as banners. The page also has tools that have ended or haven't begun, because the
 * app checks their times itself.
 */
const getTools = ({ types, merchant_id, location, fetch_products, first, after }: ToolFilter, call: Call) => {
  const tools = toolsOf(call.world).filter(
    (tool) =>
      (!merchant_id || tool.merchant === merchant_id) &&
      (!location || !tool.location || tool.location.includes(location)) &&
      (!Array.isArray(tool.store_list) || tool.store_list.includes(call.store.storeId)),
  );
  const kinds = types?.filter(Boolean);
  const pages = (kinds?.length ? kinds : Object.values(TYPES)).map((type) => {
    const ofKind = tools.filter((tool) => tool.type === type);
    const { collection, cursor } = pageAfter(ofKind, first || pageSize, after);
    return { collection, cursor: { [`${type.toLowerCase()}_cursor`]: cursor } };
  });
  return {
    edges: pages.flatMap(({ collection }) => collection).map(asSent(call, fetch_products === true)),
    cursor: JSON.stringify(pages.map(({ cursor }) => cursor)),
  };
};

/** A marketing tool as the app gets it: with full URLs of its pictures, and with its products. */
const asSent =
  ({ world, origin }: Call, withProducts?: boolean) =>
  (tool: MarketingToolRecord) => ({
    ...tool,
    other_variables: tool.other_variables?.replaceAll('"/pictures/', `"${origin}/pictures/`),
    products: withProducts ? productsIn(world, tool).map((product) => withPictures(product, origin)) : [],
  });

/** A promotion as the app gets it, with full URLs of its pictures. */
const promotionAsSent =
  ({ origin }: Call) =>
  (promotion: PromotionRecord) => ({
    ...promotion,
    voucher_image: `${origin}${promotion.voucher_image}`,
    voucher_banner_image: `${origin}${promotion.voucher_banner_image}`,
  });

export default {
  schema,
  graphql: signedInOnly({
    get_marketing_tools_by_type: getTools,
    get_marketing_tool: ({ id }: { id: string }, call: Call) => {
      const tool = toolsOf(call.world).find((one) => one.id === id);
      return tool ? asSent(call)(tool) : null;
    },
    get_suggestion_block: ({ components_to_include }: { components_to_include?: string[] }, call: Call) => {
      const { world, store, origin } = call;
      const block = productBlockFor(world, store);
      const forNudge = merchants.find(({ id }) => !cartOf(world, store).some(({ merchant_id }) => merchant_id === id));
      const parts = {
        promotions: promotionsOn(world, store)
          .filter((promotion) => !isCoupon(promotion) && !isUsedUp(world, store, promotion))
          .map(promotionAsSent(call)),
        upcoming_promotions: morningDealsOf(world)
          .filter((deal) => !hasBegun(world, deal))
          .map(promotionAsSent(call)),
        merchant_nudge: forNudge && {
          merchant_id: forNudge.id,
          text: inLanguage(world, ['Umorder dito', 'Order here, too']),
        },
        product_block: {
          ...block,
          banner_image: `${origin}${block.banner_image}`,
          products: block.products.map((product) => withPictures(product, origin)),
        },
      };
      return Object.fromEntries(Object.entries(parts).filter(([name]) => components_to_include?.includes(name)));
    },
    get_lumo_promotion: ({ id }: { id: string }, call: Call) => {
      const own = ownDealsOf(call.world, call.store).find((deal) => deal.id === id);
      const promotion = own ?? promotionOf(call.world, id);
      return promotion ? promotionAsSent(call)(promotion) : null;
    },
  }),
} satisfies Service;
