import { TOPUP_CATEGORIES, TOPUP_OPTIONS, TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import type { Service } from '../service';

const option = (category_id: number, heading: string, subheading: string, display_order: number) => ({
  category_id,
  heading,
  subheading,
  display_order,
  image_source: '',
  icon_color: '#FFEBDF',
  is_visible: true,
  is_enabled: true,
  submit_proof: false,
  instructions1: '',
  instructions2: '',
});

const category = (
  category_id: number,
  category_title: string,
  category_subheading: string,
  options: [heading: string, subheading: string][],
) => ({
  category_id,
  category_title,
  category_subheading,
  category_is_enabled: true,
  image_source: '',
  icon_color: '#FFEBDF',
  is_visible: true,
  display_order: category_id,
  subheading_image: '',
  options: options.map(([heading, subheading], index) => option(category_id, heading, subheading, index + 1)),
});

const topup_categories = [
  category(TOPUP_CATEGORIES.EWALLETS, 'E-wallet', 'Right away', [[TOPUP_OPTIONS.GCASH, 'From ₱1']]),
  category(TOPUP_CATEGORIES.CASH_PAYMENT_KAY_SHIPPER, 'Cash to the rider', 'With your next delivery', []),
  category(TOPUP_CATEGORIES.OVER_THE_COUNTER, 'Over the counter', 'Within an hour', [
    [TOPUP_OPTIONS.M_LHUILLIER, 'At any branch'],
    [TOPUP_OPTIONS.CEBUANA_LHUILLIER, 'At any branch'],
  ]),
];

const recharge_types = Object.entries(TOPUP_RECHARGE_TYPE).map(([name, id]) => ({
  id,
  name,
  description: '',
  is_active: true,
  min_limit: 1,
  max_limit: 50_000,
  processing_fee: 0,
  updated_at: '2026-01-01 00:00:00',
}));

export default {
  rest: {
    WALLETS_TOPUP_API_BASE_URL: {
      'GET v1/topup_options': ({ origin }) => ({
        topup_categories,
        recharge_types,
        banner_image: `${origin}/pictures/banners/coffee.svg`,
      }),
    },
  },
} satisfies Service;
