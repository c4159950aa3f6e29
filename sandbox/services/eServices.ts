import { eServicePaths } from '@/contract/eServicePaths';
import { DynamicViewType, FormFieldType } from '@/contract/eServices';
import type { RemittancePartners } from '@/contract/records/remittance';
import type { Service } from '../service';
import { digitalProviders } from '../world/eServices';
import { withAddresses as sent } from '../world/pictures/withAddresses';
import { onlineShops, shopCategories, shopProducts } from '../world/shopProducts';

const { remittance, onlineShopping } = eServicePaths;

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
      // Without a category, the first products of all.
      [`GET ${onlineShopping.GET_PRODUCTS}`]: ({ query: { category, page = 1, limit = 5 }, origin }) => {
        const pageOf = (name: string) =>
          shopProducts
            .filter((product) => product.category === name)
            .slice((Number(page) - 1) * Number(limit), Number(page) * Number(limit));
        if (category) return { sku: sent(pageOf(category), origin) };
        return { categories: shopCategories, sku: sent(shopCategories.flatMap(pageOf), origin) };
      },
    },
  },
} satisfies Service;
