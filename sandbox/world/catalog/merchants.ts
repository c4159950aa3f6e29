import { ownMerchant } from '@/contract/settings';
import type { MerchantKey } from './goods/brand';

export interface Merchant {
  id: string;
  key: MerchantKey;
  name: string;
  code: string;
  description: string;
  /** Delivery is free for orders of this sum or more. */
  minimum_order: number;
  /** The smallest sum that can be ordered. If this field is missing, `minimum_order` is the smallest sum. */
  allowed_checkout_amount?: number;
  shipping_fee: number;
  shipping_fee_always_on: boolean;
  ranking: number;
  enable_featured_list: boolean;
  fulfillment_type: string;
  credit_service_key: string;
  /** The URL of a web page that the app opens instead of the merchant's products. */
  page?: string;
  /** The merchant delivers this many days after the order, or later. */
  deliversIn: number;
}

/** All suppliers. The first one is the app's maker itself. */
export const merchants: Merchant[] = [
  {
    id: ownMerchant.id,
    key: 'direct',
    name: 'Storeline Direct',
    code: ownMerchant.code,
    description: 'Groceries at wholesale prices, delivered to your store.',
    minimum_order: 1500,
    allowed_checkout_amount: 500,
    shipping_fee: 49,
    shipping_fee_always_on: false,
    ranking: 1,
    enable_featured_list: true,
    fulfillment_type: ownMerchant.code,
    credit_service_key: 'fmcg',
    deliversIn: 1,
  },
  {
    id: '2',
    key: 'kanto',
    name: 'Kanto Supply',
    code: 'KANTO',
    description: 'Sauces, sweets and everything for the kitchen.',
    minimum_order: 1000,
    shipping_fee: 60,
    shipping_fee_always_on: false,
    ranking: 2,
    enable_featured_list: true,
    fulfillment_type: 'SUPPLIER',
    credit_service_key: 'fmcg',
    deliversIn: 2,
  },
  {
    id: '3',
    key: 'luntian',
    name: 'Luntian Farms',
    code: 'LUNTIAN',
    description: 'Rice, eggs and frozen food from nearby farms.',
    minimum_order: 2000,
    shipping_fee: 80,
    shipping_fee_always_on: true,
    ranking: 3,
    enable_featured_list: true,
    fulfillment_type: 'SUPPLIER',
    credit_service_key: '',
    deliversIn: 3,
  },
  {
    id: '4',
    key: 'tala',
    name: 'Tala Beverages',
    code: 'TALA',
    description: 'Cold drinks by the case.',
    minimum_order: 800,
    shipping_fee: 0,
    shipping_fee_always_on: false,
    ranking: 4,
    enable_featured_list: true,
    fulfillment_type: ownMerchant.code,
    credit_service_key: 'fmcg',
    deliversIn: 2,
  },
  // This supplier is new and has no goods yet.
  {
    id: '5',
    key: 'gulayan',
    name: 'Gulayan ni Ka Nene',
    code: 'GULAYAN',
    description: 'Vegetables from Benguet, from next month.',
    minimum_order: 600,
    shipping_fee: 50,
    shipping_fee_always_on: false,
    ranking: 5,
    enable_featured_list: false,
    fulfillment_type: 'SUPPLIER',
    credit_service_key: '',
    deliversIn: 2,
  },
  // This supplier sells on a separate web page.
  {
    id: '6',
    key: 'bayan',
    name: 'Bilihan sa Bayan',
    code: 'BAYAN',
    description: 'Everything for the house.',
    page: '/pages/online-shop',
    minimum_order: 0,
    shipping_fee: 0,
    shipping_fee_always_on: false,
    ranking: 6,
    enable_featured_list: false,
    fulfillment_type: 'SUPPLIER',
    credit_service_key: '',
    deliversIn: 3,
  },
];

export const merchantOf = (id: unknown) => merchants.find((merchant) => merchant.id === id);
