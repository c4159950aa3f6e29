import { eServicePaths } from '@/contract/eServicePaths';
import { BILLER_TYPE_BRIVO, DynamicViewType, FormFieldType } from '@/contract/eServices';
import type { RemittancePartners } from '@/contract/records/remittance';
import type { RestCall, Service } from '../service';
import {
  billerCategories,
  billers,
  billForm,
  digitalProviders,
  onlineShops,
  suppliers,
  wallets,
} from '../world/eServices';
import { withAddresses as sent } from '../world/pictures/withAddresses';

const { billers: billerPaths, wallets: walletPaths, remittance, onlineShopping } = eServicePaths;

const asked = (query: RestCall['query']) => (query.biller_type === BILLER_TYPE_BRIVO ? suppliers : billers);

const send = { is_send: true, group_key: 'transfer', required: true };
const views = [
  { ...send, key: FormFieldType.AMOUNT, type: DynamicViewType.Number, title: 'Amount' },
  {
    ...send,
    key: FormFieldType.SENDER_MOBILE_NUMBER,
    type: DynamicViewType.Phone,
    title: 'Mobile number of the sender',
  },
  {
    ...send,
    key: FormFieldType.RECEIVER_MOBILE_NUMBER,
    type: DynamicViewType.Phone,
    title: 'Mobile number of the receiver',
  },
];
const group = { key: 'transfer', group: 'transfer', title: 'Transfer', subgroup: [] };

const partners: RemittancePartners['partners'] = [
  {
    id: 1,
    partner_id: 1,
    is_enabled: true,
    partner: {
      id: 1,
      long_name: 'Padala Agad',
      short_name: 'Padala',
      logo_url: '/pictures/providers/padala-agad.svg',
      form_fields: JSON.stringify({ views }),
      group_fields: JSON.stringify({ send: [group], receive: [] }),
      regions: [],
      sms_charges: 0,
    },
  },
];

/** Who sells what a store can sell on. */
export default {
  rest: {
    BILL_PAYMENTS_API_BASE_URL: {
      [`GET ${billerPaths.GET_BILLER_CATEGORIES}`]: ({ origin }) => sent(billerCategories, origin),
    },
    BILL_PAYMENTS_API_BASE_URL_V2: {
      // With the account under which this store pays them
      [`GET ${billerPaths.GET_BILLER_LIST}`]: ({ store, query, origin }) =>
        sent(asked(query), origin).map((biller) => ({ ...biller, account_id: store.accountId })),
      [`GET ${billerPaths.GET_FORM_FIELDS}`]: ({ query }) => {
        const forms = [...billers, ...suppliers].map(({ id }) => ({ id, form_fields: billForm }));
        return Number(query.biller_id) ? forms.find(({ id }) => id === Number(query.biller_id)) : forms;
      },
    },
    WALLETS_API_BASE_URL: {
      [`GET ${walletPaths.GET_WALLETS}`]: ({ store, origin }) =>
        sent(wallets, origin).map((wallet) => ({
          ...wallet,
          is_enabled: store.services.WALLETS !== 'INACTIVE',
          is_blocked: store.services.WALLETS === 'BLOCKED',
        })),
    },
    DIGITAL_PRODUCTS_API_BASE_URL: {
      'GET stores/:id/products/coupons/providers': ({ origin }) => sent(digitalProviders, origin),
    },
    REMITTANCE_API_BASE_URL: {
      [`GET ${remittance.GET_PARTNERS}`]: ({ store, origin }): RemittancePartners => ({
        is_store_blocked: store.services.WALLETS === 'BLOCKED',
        is_store_enabled: store.services.WALLETS === 'ACTIVE',
        partners: sent(partners, origin),
      }),
    },
    ECOMMERCE_API_BASE_URL: {
      [`GET ${onlineShopping.GET_STORE_MERCHANTS}`]: ({ origin }) => sent(onlineShops, origin),
    },
  },
} satisfies Service;
