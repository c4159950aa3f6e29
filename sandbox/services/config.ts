import type { Call, Service } from '../service';

const schema = `
  type RemoteConfig { app_config: AppConfig }
  type AppConfig { sampling_rate: Int priority_fee: Float gstin_regex: String minimum_app_version_code: Int }
  type FeatureFlag { flag_key: String flag_value: Boolean flag_status: String }
  type LandingAsset { key: String url: String }
  extend type Query {
    get_app_config: RemoteConfig
    get_feature_flags: [FeatureFlag]
    get_landing_page_assets_by_app_type(app_type: String!): [LandingAsset]
  }
  extend type Mutation {
    save_device_token(device_token: String): Acknowledgement
  }
`;

/** Flags that a store has; all others of this list are off. */
const on = [
  'is_ordering_enabled',
  'is_eservices_enabled',
  'is_pay_suppliers_enabled',
  'is_manage_store',
  'is_kyc_enabled',
  'is_contact_us_enabled',
  'is_tti_enabled',
  'is_referral_enabled',
  'is_activities_enabled',
  'is_vouchers_enabled',
  'is_drip_questions_enabled',
  'is_marketing_tools_enabled',
  'is_scan_to_pay_enabled',
  'is_outstanding_bills_enabled',
  'Is_BrandedCategory_Enabled',
  'is_recent_transactions_enabled',
  'is_pay_enabled',
  'is_pay_landing_enabled',
  'is_tokara_enabled',
  'is_ledra_enabled',
  'is_kalyo_plus_enabled',
  'is_my_qrph_enabled',
  'is_cash_manager_enabled',
  'is_valuro_enabled',
  'is_mirabopromos_enabled',
  'is_notifyMeIteration1_enabled',
  'is_deliveryDateNudge_enabled',
  'is_1ws_enabled',
  'is_same_day_delivery_enabled',
  'is_next_day_delivery_enabled',
  'is_flexible_delivery_dates_enabled',
  'is_priority_fee_enabled',
  'is_merchandizing_enabled',
  'is_buy_rework_vouchers_enabled',
  'is_reservation_model_enabled',
];
const off = [
  'is_lowstockverB_enabled',
  'is_TokaraWalkthrough_enabled',
  'is_simplify_ordering_enabled',
  'is_simplify_browsing_enabled',
  'is_viber_chat_enabled',
  'is_join_fb_group_enabled',
  'is_messenger_chat_enabled',
  'is_homescreen_expanded',
  'is_oos_all_on',
  'is_like_us_on_facebook_enabled',
  'is_physical_qrph_enabled',
  'is_small_order_fee_enabled',
  'is_premium_delivery_enabled',
  'is_single_mission_delivery_enabled',
  'is_buy_rework_homescreen_enabled',
  'is_lunaro_store_enabled',
  'is_bypass_sku_availability',
  'is_atc_uptrade_enabled',
];

const usualFlags = {
  ...Object.fromEntries(on.map((key) => [key, true])),
  ...Object.fromEntries(off.map((key) => [key, false])),
};

export default {
  schema,
  graphql: {
    get_app_config: (_: object, { world }: Call) => ({
      app_config: {
        sampling_rate: 0,
        priority_fee: 49,
        gstin_regex: '^[0-9]{2}[A-Z]{5}[0-9]{4}[A-Z][0-9A-Z]{3}$',
        minimum_app_version_code: world.minimumBuild,
      },
    }),
    get_feature_flags: (_: object, { world }: Call) =>
      Object.entries({ ...usualFlags, ...world.flags }).map(([flag_key, flag_value]) => ({
        flag_key,
        flag_value,
        flag_status: 'ACTIVE',
      })),
    get_landing_page_assets_by_app_type: (_: object, { origin }: Call) =>
      ['stock', 'credit', 'services'].map((key) => ({ key, url: `${origin}/pictures/landing/${key}.svg` })),
    save_device_token: () => ({ message: 'OK' }),
  },
} satisfies Service;
