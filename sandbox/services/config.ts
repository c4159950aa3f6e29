import type { Call, Service } from '../service';
import { inLanguage } from '../settings';
import { flagsOf } from '../world/flags';
import { priorityFee } from '../world/orders/deliveryDates';
import { gstinPattern } from '../world/store';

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

export default {
  schema,
  graphql: {
    get_app_config: (_: object, { world }: Call) => ({
      app_config: {
        sampling_rate: 0,
        priority_fee: priorityFee,
        gstin_regex: gstinPattern,
        minimum_app_version_code: world.minimumBuild,
      },
    }),
    get_feature_flags: (_: object, { world, visitor }: Call) =>
      Object.entries(flagsOf(world, visitor)).map(([flag_key, flag_value]) => ({
        flag_key,
        flag_value,
        flag_status: flag_value ? 'ACTIVE' : 'INACTIVE',
      })),
    get_landing_page_assets_by_app_type: (_: object, { world, origin }: Call) =>
      ['stock', 'credit', 'services'].map((key) => ({
        key,
        url: `${origin}/pictures/landing/${key}-${inLanguage(world, ['fil', 'eng'])}.svg`,
      })),
    /** Push messages go to the store that signed in last on this phone. */
    save_device_token: ({ device_token }: { device_token?: string }, { world, store }: Call) => {
      for (const one of world.stores) if (one.deviceToken === device_token) delete one.deviceToken;
      store.deviceToken = device_token;
      return { message: 'OK' };
    },
  },
} satisfies Service;
