import { eServicePaths } from '@/contract/eServicePaths';
import { BILLER_TYPE_BRIVO } from '@/contract/eServices';
import type { Service } from '../service';
import { billerCategories, billers, digitalProviders, networks, suppliers, wallets } from '../world/eServices';
import type { Store } from '../world/stores';

const field = (name: string, label: string, type: string) => ({ name, label, type, is_required: true });
const form = {
  fields: [field('account_number', 'Account number', 'number'), field('amount', 'Amount', 'amount')],
};

/** As a store sees its billers: with the account under which it pays. */
const forStore = (list: object[], store: Store) =>
  list.map((biller) => ({ ...biller, account_id: store.accountId, is_enabled: 1, is_blocked: 0, account_enabled: 1 }));

const { telco, billers: billerPaths, wallets: walletPaths, remittance, onlineShopping } = eServicePaths;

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
        forStore(query.biller_type === BILLER_TYPE_BRIVO ? suppliers : billers, store),
      [`GET ${billerPaths.GET_FORM_FIELDS}`]: () =>
        billers.map(({ id }) => ({ id, form_fields: JSON.stringify(form) })),
    },
    WALLETS_API_BASE_URL: { [`GET ${walletPaths.GET_WALLETS}`]: () => wallets },
    DIGITAL_PRODUCTS_API_BASE_URL: { 'GET stores/:id/products/coupons/providers': () => digitalProviders },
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
