import { ACTIVITIES_PATHS } from '@/contract/activities';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import { type ServiceSetting, servicePaths } from '@/contract/paths/services';
import { createApp } from './app';

const queries = [
  'get_products_v2(is_new: true) { collection { id image wholesale { id price } tags } cursor }',
  'get_merchants { id name minimum_order image ranking }',
  'get_categories(merchant_id: "all") { id namespace related_tags }',
  'get_earliest_delivery_dates(merchant_ids: ["1", "2"]) { merchant_id earliest_delivery_date }',
  'get_marketing_tools_by_type(types: ["CUSTOM LIST"], fetch_products: true) { edges { id ids { id } products { id } } }',
  'get_suggestion_block(components_to_include: ["promotions", "upcoming_promotions"]) { promotions { id rules } }',
  'list_adapter_coupons(filters: "{}") { coupons { code } }',
  'get_missions { collection { id mission { name reward { value } } } }',
  'list_sukis(last_updated_at: "") { collection { id phone_number } }',
  'get_cluster { store { tierProgress { earnedPoints } } }',
  'store_get_tier { name service_mapping }',
  'get_store_service_statuses { FMCG TELCO }',
];

const paths: [ServiceSetting, string][] = [
  ['VELORA_API_BASE_URL', 'v2/get-store-unified-details'],
  ['VELORA_API_BASE_URL', 'v3/get-credit-info-list'],
  ['WALLETS_TOPUP_API_BASE_URL', 'v1/topup_options'],
  ['MESSAGES_HISTORY_BASE_URL', 'history'],
  ['TRANSACTION_HISTORY_API_BASE_URL', ACTIVITIES_PATHS.categories],
  ['TRANSACTION_HISTORY_API_BASE_URL', ACTIVITIES_PATHS.activities],
  ['TELCO_API_BASE_URL', eServicePaths.telco.GET_PROVIDER_STATUS],
  ['BILL_PAYMENTS_API_BASE_URL', eServicePaths.billers.GET_BILLER_CATEGORIES],
  ['BILL_PAYMENTS_API_BASE_URL_V2', eServicePaths.billers.GET_BILLER_LIST],
  ['WALLETS_API_BASE_URL', eServicePaths.wallets.GET_WALLETS],
  ['REMITTANCE_API_BASE_URL', eServicePaths.remittance.GET_PARTNERS],
];

// nena.bagong is a new store. It has no orders, credit or customers.
test.each(['rosa.sarisari', 'nena.bagong'])(
  "%s gets an answer to every request of the app's start",
  async (username) => {
    const app = createApp();
    const session = await app.request(`http://localhost/sandbox/stores/${username}/session`, { method: 'POST' });
    const { access_token } = await session.json();
    const headers = { authorization: `Bearer ${access_token}`, 'content-type': 'application/json' };

    const body = JSON.stringify({ query: `{ ${queries.join(' ')} }` });
    const answer = await app.request(`http://localhost${servicePaths.API_URI}`, { method: 'POST', headers, body });
    expect(await answer.json()).not.toHaveProperty('errors');

    for (const [service, path] of paths) {
      const { status } = await app.request(`http://localhost${servicePaths[service]}${path}`, { headers });
      expect([path, status]).toEqual([path, 200]);
    }
  },
);
