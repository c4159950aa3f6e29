import { featureFlagKeys } from '@/contract/featureFlagKeys';
import type { Call, Service } from '../service';
import { inLanguage } from '../settings';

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

/** Stores have every feature but these. */
const off: (keyof typeof featureFlagKeys)[] = [
  'LOW_IN_STOCK_VER_B',
  'TOKARA_WALKTHROUGH',
  'SIMPLIFY_ORDERING',
  'SIMPLIFY_BROWSING',
  'VIBER',
  'JOIN_FB_GROUP',
  'MESSENGER',
  'IS_HOMESCREEN_EXPANDED',
  'IS_LIKE_US_ON_FACEBOOK_ENABLE',
  'IS_PHYSICAL_QRPH_ENABLED',
  'IS_SMALL_ORDER_FEE_ENABLED',
  'IS_OWS_ENABLED',
  'IS_RESERVATION_MODEL_ENABLED',
  'IS_SAME_DAY_DELIVERY_ENABLED',
  'IS_NEXT_DAY_DELIVERY_ENABLED',
  'IS_FLEXIBLE_DELIVERY_DATES_ENABLED',
  'IS_PREMIUM_DELIVERY_ENABLED',
  'IS_SINGLE_MISSION_DELIVERY_ENABLED',
  'IS_BUY_REWORK_HOMESCREEN_ENABLED',
  'IS_LUNARO_STORE_ENABLED',
  'IS_BYPASS_SKU_AVAILABILITY',
  'IS_ATC_UPTRADE_ENABLED',
];

const usualFlags = Object.fromEntries(
  Object.entries(featureFlagKeys).map(([name, key]) => [key, !off.includes(name as keyof typeof featureFlagKeys)]),
);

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
    get_feature_flags: (_: object, { world, visitor }: Call) =>
      Object.entries({ ...usualFlags, ...visitor?.flags, ...world.flags }).map(([flag_key, flag_value]) => ({
        flag_key,
        flag_value,
        flag_status: flag_value ? 'ACTIVE' : 'INACTIVE',
      })),
    get_landing_page_assets_by_app_type: (_: object, { world, origin }: Call) =>
      ['stock', 'credit', 'services'].map((key) => ({
        key,
        url: `${origin}/pictures/landing/${key}-${inLanguage(world, ['fil', 'eng'])}.svg`,
      })),
    save_device_token: () => ({ message: 'OK' }),
  },
} satisfies Service;
