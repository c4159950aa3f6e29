import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import type { Call, Service } from '../service';
import { morningDealsOf, promotionOf, promotionsOf } from '../world/catalog/promotions';
import { brandsIn, productsIn, toolsOf } from '../world/catalog/tools';
import { withPictures } from '../world/catalog/withPictures';

const schema = `
  type MarketingTools { edges: [MarketingTool] "JSON text" cursor: String }
  type MarketingTool {
    id: String type: String name: String description: String start_time: String end_time: String applied_to: JSON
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
  type Coupons { coupons: [Coupon] }
  type Coupon {
    code: String state: String campaign: String description: String image: String section: String valid_until: String
    reward_type: String flow: [String] value: String details: String maximum_discount: Float redirection_link: String
    banner: String redemption_limit: Int categories: [String] rules: String rewards: String rebate_type: String
    start_time: String promotion_id: String fmcg_meta: String voucher_code: String created_at: String
    updated_at: String payment_profile_id: String provider_source_id: String
  }
  extend type Query {
    get_marketing_tools_by_type(
      types: [String], after: String, first: Int, location: String, merchant_id: String, fetch_products: Boolean
    ): MarketingTools
    get_suggestion_block(components_to_include: [String]): SuggestionBlock
    get_lumo_promotion(fmcg_cookie: String, id: String!): Promotion
    list_adapter_coupons(filters: String): Coupons
  }
`;

interface ToolFilter {
  types?: string[];
  merchant_id?: string;
  location?: string;
  fetch_products?: boolean;
}

/** A tool as it is sent: with whole addresses of its pictures, and with its products. */
const asSent =
  ({ world, origin }: Call, withProducts?: boolean) =>
  (tool: MarketingToolRecord) => ({
    ...tool,
    other_variables: tool.other_variables?.replaceAll('"/pictures/', `"${origin}/pictures/`),
    products: withProducts ? productsIn(world, tool).map((product) => withPictures(product, origin)) : [],
  });

export default {
  schema,
  graphql: {
    get_marketing_tools_by_type: ({ types, merchant_id, location, fetch_products }: ToolFilter, call: Call) => ({
      edges: toolsOf(call.world)
        .filter(
          (tool) =>
            (!types?.length || types.includes(tool.type ?? '')) &&
            (!merchant_id || tool.merchant === merchant_id) &&
            (!location || !tool.location || tool.location.includes(location)),
        )
        .map(asSent(call, fetch_products)),
      cursor: '[]',
    }),
    get_suggestion_block: (
      { components_to_include }: { components_to_include?: string[] },
      { world, origin }: Call,
    ) => {
      const chosen = brandsIn(world, 'Tunara', 'Linisa', 'Bakita');
      const parts = {
        promotions: promotionsOf(world),
        upcoming_promotions: morningDealsOf(world),
        merchant_nudge: { merchant_id: '1', text: 'Add more' },
        product_block: {
          type: 'reco_for_you',
          id: '41',
          name: 'Para sa tindahan mo',
          merchant: '1',
          product_ids: chosen.map(({ product_template_id }, index) => ({
            id: product_template_id,
            priority: index + 1,
          })),
          products: chosen.map((product) => withPictures(product, origin)),
        },
      };
      const wanted = Object.entries(parts).filter(([name]) => components_to_include?.includes(name));
      return Object.fromEntries(wanted);
    },
    get_lumo_promotion: ({ id }: { id: string }, { world }: Call) => promotionOf(world, id) ?? null,
    list_adapter_coupons: () => ({ coupons: [] }),
  },
} satisfies Service;
