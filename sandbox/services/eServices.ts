import { eServicePaths } from '@/contract/eServicePaths';
import { BILLER_TYPE_BRIVO } from '@/contract/eServices';
import type { Service } from '../service';
import type { Store } from '../world/stores';

/** Who sells load, takes bills and sends money. Every name is made up. */
const networks = [
  { id: 1, key: 'HUNI', name: 'Huni', prefixes: ['0918', '0919', '0920'] },
  { id: 2, key: 'SAGAP', name: 'Sagap', prefixes: ['0917', '0905', '0906'] },
  { id: 3, key: 'DITSA', name: 'Ditsa', prefixes: ['0991', '0992'] },
].map((network) => ({ ...network, category: 'telco', status: '1', image: '' }));

const billerCategories = ['Electricity', 'Water', 'Internet', 'Loans', 'Government'].map((name, index) => ({
  id: index + 1,
  name,
  image: '',
  rank: index + 1,
}));

const billers = [
  ['Liwanag Electric', 1],
  ['Tubig Central', 2],
  ['Konekta Fiber', 3],
  ['Bilis Internet', 3],
  ['Hulugan Finance', 4],
  ['Sosyal Fund', 5],
] as const;

const account = { is_enabled: 1, is_blocked: 0, account_enabled: 1 };

const billersOf = (store: Store) =>
  billers.map(([name, category_id], index) => ({
    ...account,
    id: index + 1,
    name,
    category_id,
    account_id: store.accountId,
    image: '',
    service_fee: 10,
  }));

const suppliersOf = (store: Store) =>
  ['Kanto Supply', 'Tala Beverages'].map((name, index) => ({
    ...account,
    id: 101 + index,
    name,
    biller_type: BILLER_TYPE_BRIVO,
    account_id: store.accountId,
    image: '',
  }));

const field = (name: string, label: string, type: string) => ({ name, label, type, is_required: true });
const form = {
  fields: [field('account_number', 'Account number', 'number'), field('amount', 'Amount', 'amount')],
};

const { telco, billers: billerPaths, wallets, remittance, onlineShopping } = eServicePaths;

export default {
  rest: {
    TELCO_API_BASE_URL: {
      [`GET ${telco.GET_PROVIDER_STATUS}`]: ({ query }) =>
        query.key
          ? { telcoProviderDetail: networks.find(({ key }) => key === query.key) }
          : { telcoProviderDetails: { list: networks } },
    },
    BILL_PAYMENTS_API_BASE_URL: { [`GET ${billerPaths.GET_BILLER_CATEGORIES}`]: () => billerCategories },
    BILL_PAYMENTS_API_BASE_URL_V2: {
      [`GET ${billerPaths.GET_BILLER_LIST}`]: ({ store, query }) =>
        query.biller_type === BILLER_TYPE_BRIVO ? suppliersOf(store) : billersOf(store),
      [`GET ${billerPaths.GET_FORM_FIELDS}`]: () =>
        billers.map((_, index) => ({ id: index + 1, form_fields: JSON.stringify(form) })),
    },
    WALLETS_API_BASE_URL: {
      [`GET ${wallets.GET_WALLETS}`]: () =>
        ['Pitaka', 'Kaban'].map((name, index) => ({ id: index + 1, name, status: '1', image: '', processing_fee: 5 })),
    },
    DIGITAL_PRODUCTS_API_BASE_URL: {
      'GET stores/:id/products/coupons/providers': () =>
        ['Larola Games', 'Panoodin'].map((name, index) => ({ id: index + 1, name, status: '1', image: '' })),
    },
    REMITTANCE_API_BASE_URL: {
      [`GET ${remittance.GET_PARTNERS}`]: ({ store }) => ({
        is_store_blocked: store.services.WALLETS === 'BLOCKED',
        is_store_enabled: store.services.WALLETS === 'ACTIVE',
        partners: [{ id: 1, name: 'Padala Agad', image: '' }],
      }),
    },
    ECOMMERCE_API_BASE_URL: {
      [`GET ${onlineShopping.GET_STORE_MERCHANTS}`]: () => [
        {
          id: 1,
          name: 'Bilihan Online',
          is_active: true,
          show_banner: true,
          is_enabled: true,
          is_blocked: false,
          image: '',
        },
      ],
    },
  },
} satisfies Service;
