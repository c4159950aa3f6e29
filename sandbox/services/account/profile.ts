import { servicePaths } from '@/contract/paths/services';
import { type Call, Refusal, type Service } from '../../service';
import type { Words } from '../../settings';
import { bigProfile, storeProfile } from '../../world/account/bigProfile';
import { photoAddress, photosOf } from '../../world/account/photos';
import { clusterAt } from '../../world/account/places';
import { checked, handIn } from '../../world/account/upgrades';
import { missionsOf } from '../../world/missions/progress';
import { storeFront } from '../../world/pictures/storeFront';
import { loyaltyOf } from '../../world/rewards/loyalty';
import { gstinPattern, type Store } from '../../world/store';
import type { World } from '../../world/world';

const schema = `
  type BigProfile {
    name: String fmcg_account_id: String fmcg_store_id: String fmcg_token: String fmcg_cookie: String
    "JSON text" fmcg_profile: String
    "JSON text" vantiro_partner: String
    store: ProfileStore
  }
  type ProfileStore { store_profile: JSON }
  type Profile { fmcg_account_id: String fmcg_store_id: String points: Float }
  type Wallets { points: Float }
  type StoreTier { id: String name: String code: String cover_type: String service_mapping: JSON }
  type ServiceStatuses {
    QRPH: String TELCO: String LEDRA: String WALLETS: String FMCG: String ORDERS: String FMCG_COUNT: Int QRPH_COUNT: Int
  }
  type LedraProfile { is_kyc_complete: String is_gps_complete: String is_photo_complete: String }
  type StoreCriterions { username: String criterions: JSON status: String }
  type StoreProfile {
    photo: String username: String point_x: String point_y: String additional_store_info: String gstin: String
    city: String province: String locality: String online_shop_link: String home_details: String landmark: String
    subdivision: String retailer_type: String
  }
  type ActivatedApp { id: String apps_used: [String] }
  type PresignedAddress { url: String }
  type LoyaltyTier {
    name: String code: String icon_color: String main_label: String reward_redirect: String
    reward_button_label: String next_tier: LoyaltyTier
  }
  type LoyaltyStatus { id: String targetPoints: Int earnedPoints: Int refreshDate: String tier: LoyaltyTier }
  type ClusterStore { tierProgress: LoyaltyStatus }
  type ClusterDetails { store: ClusterStore }
  enum BrivoIntent { ESERV LEDRA }
  enum UploadType { STORE_IMAGE SURVEY_IMAGE }
  extend type Query {
    get_big_profile: BigProfile
    get_profile: Profile
    get_wallets: Wallets
    get_cluster: ClusterDetails
    store_get_tier: StoreTier
    get_store_service_statuses: ServiceStatuses
    is_ledra_profile_complete: LedraProfile
    get_store_other_info: JSON
    get_store_criterions_by_feature_v2(featureCode: String): StoreCriterions
    generate_presigned_put(mime: String!, username: String!, upload_type: UploadType!): PresignedAddress
    generate_presigned_get(filename: String!, download_type: UploadType!): PresignedAddress
  }
  extend type Mutation {
    activate_app: ActivatedApp
    update_brivo_intent(brivo_intent: BrivoIntent!): Boolean
    update_store_point_x_y(account_id: String!, point_x: String!, point_y: String!): StoreProfile
    update_store_v3(
      point_x: String, point_y: String, address: String, city: String, home_details: String, landmark: String,
      subdivision: String, additional_store_info: String, filepath: String, gstin: String, store_format: String,
      name: String, province: String, locality: String
    ): StoreProfile
  }
`;

/** Questions that the app asks a new store. Store credit doesn't depend on the answers. */
const questions = ['online_store_link', 'anu_ano_ang_binebenta_mo', 'paano_niyo_nalaman_ang_zentaro'];
const isAnswered = (store: Store, name: string) => {
  const answer = JSON.parse(store.additionalInfo || '{}')[name];
  return Array.isArray(answer) ? answer.length > 0 : Boolean(answer);
};

const savedProfile = (store: Store) => ({
  ...storeProfile(store),
  username: store.username,
  point_x: String(store.address.point_x),
  point_y: String(store.address.point_y),
});

/**
 * Counts the coins after `missionsOf`, because that function pays the coins for missions that the store has just
 * completed.
 */
const coinsOf = (world: World, store: Store) => {
  missionsOf(world, store);
  return store.coins;
};

const tiers = {
  BRONZE: { id: '1', name: 'BRONZE', code: '0', cover_type: 'basic' },
  SILVER: { id: '2', name: 'SILVER', code: '1', cover_type: 'standard' },
  GOLD: { id: '3', name: 'GOLD', code: '2', cover_type: 'full' },
};

/** A new address replaces the whole old one. So this empties the details that the app doesn't send. */
const noDetails = { home_details: '', street: '', subdivision: '', landmark: '' };

const refuseUnless = (isGood: boolean, ...words: Words) => {
  if (!isGood) throw new Refusal(words);
};

const check = (world: World, store: Store, fields: Record<string, string | null | undefined>) => {
  const { point_x, point_y, filepath, gstin, additional_store_info } = fields;
  const isPoint = [point_x, point_y].every((part = '0') => Number.isFinite(Number(part)));
  refuseUnless(isPoint, 'Wala ang lugar na ito sa mapa.', 'This place is not on the map.');
  const isOwn = !filepath || (filepath.startsWith(`${store.username}-`) && photosOf(world).has(filepath));
  refuseUnless(isOwn, 'Wala pa ang litratong ito.', 'This photo is not there.');
  refuseUnless(!gstin || new RegExp(gstinPattern).test(gstin), 'Mali ang GSTIN.', 'This GSTIN is wrong.');
  refuseUnless(!additional_store_info || isJson(additional_store_info), 'Mali ang sagot.', 'This answer is no JSON.');
};

const isJson = (text: string) => {
  try {
    return Boolean(JSON.parse(text));
  } catch {
    return false;
  }
};

/** The app sends every field. An empty field means that nothing has changed. */
const update = (world: World, store: Store, fields: Record<string, string | null | undefined>) => {
  const given = Object.fromEntries(Object.entries(fields).filter(([, value]) => value));
  const { point_x, point_y, filepath, name, gstin, store_format, additional_store_info, ...address } = given;
  check(world, store, given);
  Object.assign(store.address, address.address && noDetails, address);
  if (point_x && point_y) {
    const [longitude, latitude] = [Number(point_x), Number(point_y)];
    const cluster_id = clusterAt(latitude, longitude) ?? '';
    Object.assign(store.address, { point_x: longitude, point_y: latitude, cluster_id });
    handIn(world, store, 'gps');
  }
  if (filepath) handIn(world, store, 'photo');
  Object.assign(
    store,
    name && { name },
    gstin && { gstin },
    filepath && { photo: filepath },
    store_format && { storeFormat: store_format },
    additional_store_info && { additionalInfo: additional_store_info },
  );
  return savedProfile(store);
};

/** The checks that a store has to pass for store credit, and whether it has passed them. */
const forCredit = ({ store, world }: Call) => {
  const { kyc, gps, photo } = checked(world, store).requirements;
  return { is_kyc_complete: kyc, is_gps_complete: gps, is_photo_complete: photo };
};

export default {
  schema,
  graphql: {
    get_big_profile: (_: object, { store, world, origin }: Call) => bigProfile(store, photoAddress(world, origin)),
    get_profile: (_: object, { store, world }: Call) => ({
      fmcg_account_id: store.accountId,
      fmcg_store_id: store.storeId,
      points: coinsOf(world, store),
    }),
    get_wallets: (_: object, { store, world }: Call) => ({ points: coinsOf(world, store) }),
    get_cluster: (_: object, { store, world }: Call) => ({
      store: {
        tierProgress: loyaltyOf(world, store),
      },
    }),
    store_get_tier: (_: object, { store, world }: Call) => {
      const { tier, services } = checked(world, store);
      return {
        ...tiers[tier],
        service_mapping: {
          telco: { telco: { enabled: services.TELCO === 'ACTIVE' } },
          fmcg: { ordering: { enabled: services.FMCG === 'ACTIVE' } },
        },
      };
    },
    get_store_service_statuses: (_: object, { store, world }: Call) => ({
      ...checked(world, store).services,
      FMCG_COUNT: store.orderCount,
      QRPH_COUNT: 0,
    }),
    is_ledra_profile_complete: (_: object, call: Call) => forCredit(call),
    get_store_other_info: (_: object, call: Call) => ({
      ...forCredit(call),
      ...Object.fromEntries(
        questions.map((name) => [name, isAnswered(call.store, name) ? 'COMPLETED' : 'NOT STARTED']),
      ),
    }),
    get_store_criterions_by_feature_v2: (_: object, { store }: Call) => ({
      username: store.username,
      criterions: [],
      status: 'COMPLETED',
    }),
    activate_app: (_: object, { store, headers }: Call) => ({
      id: store.storeId,
      apps_used: [headers.get('x-app-type') ?? 'ZENTARO'],
    }),
    update_brivo_intent: ({ brivo_intent }: { brivo_intent: Store['intent'] }, { store }: Call) => {
      store.intent = brivo_intent;
      return true;
    },
    update_store_v3: (fields: Record<string, string>, { store, world }: Call) => update(world, store, fields),
    update_store_point_x_y: ({ point_x, point_y }: Record<string, string>, { store, world }: Call) =>
      update(world, store, { point_x, point_y }),
    generate_presigned_put: ({ username }: { username: string }, { world, origin }: Call) => ({
      url: `${origin}/world/${world.id}${servicePaths.LUMO_TESTING_ZT}photos/${username}-${world.newId()}.jpg`,
    }),
    generate_presigned_get: ({ filename }: { filename: string }, { world, origin }: Call) => ({
      url: photoAddress(world, origin)(filename),
    }),
  },
  rest: {
    LUMO_TESTING_ZT: {
      'PUT photos/:name': ({ world, path, body }) => {
        photosOf(world).set(String(path.name), body.file as ArrayBuffer);
        return {};
      },
      'GET api/store/get-store-info-by-contact-num/:number': ({ world, path }) => ({
        list: world.stores
          .filter(({ mobile }) => mobile === path.number)
          .map(({ accountId: account_id }) => ({ account_id })),
      }),
    },
  },
  pages: {
    '/pictures/stores/:name': ({ world, path }) => {
      const photo = photosOf(world).get(String(path.name));
      return photo
        ? new Response(photo, { headers: { 'content-type': 'image/jpeg' } })
        : new Response(storeFront, { headers: { 'content-type': 'image/svg+xml' } });
    },
  },
} satisfies Service;
