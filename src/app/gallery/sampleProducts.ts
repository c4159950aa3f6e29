import type { ProductRecord } from '@/contract/records/product';

const product = (id: string, fields: Partial<ProductRecord>): ProductRecord => ({
  id,
  product_template_id: id,
  mother_product_id: id,
  merchant_id: '1',
  format: 'piece',
  image: 'sabawan.svg',
  min_qty: 1,
  max_qty: 100,
  is_available: 1,
  is_disabled: 0,
  isHide: '0',
  IsAvailableFromHidePromo: 1,
  ...fields,
});

const noodles = product('noodles', {
  display_name: 'Sabawan Chicken Noodles 55 g',
  size: '55 g',
  price: 9.8,
  discountFromSku: 6,
  discountRate: 6,
  promoData: { promotion_id: '2', promo_type: 'DISCOUNT', rebate_type: 'PERCENTAGE', rebate_value: 6 },
});

/** A product for each state that a card can show. */
export const sampleProducts = {
  discounted: {
    ...noodles,
    wholesaleItems: [{ ...noodles, id: 'noodles-box', format: 'box of 24', price: 235.2 }],
  },
  withCoins: product('coffee', {
    image: 'kapehan.svg',
    display_name: 'Kapehan 3-in-1 Original 20 g',
    size: '20 g',
    format: 'pack of 30',
    price: 214,
    promoData: {
      promotion_id: '1',
      promo_type: 'DYNAMIC_REBATE',
      rebate_type: 'ABSOLUTE',
      rebate_value: 2.5,
      metric: 'order_value',
      target_value: 0,
      promoValue: 2.5,
    },
    overallMaxPotentailRebate: 2.5,
  }),
  soldOut: product('sardines', {
    image: 'dagatin.svg',
    display_name: 'Dagatin Sardines in Tomato Sauce 155 g',
    size: '155 g',
    format: 'can',
    price: 21.5,
    is_available: 0,
    isTotalOutOfStock: true,
  }),
  longName: product('chips', {
    image: 'krispoy.svg',
    display_name: 'Krispoy Extra Crunchy Corn Chips Sweet and Spicy Barbecue Flavor Family Size 180 g',
    size: '180 g',
    price: 1034.75,
    min_qty: 6,
  }),
  lowInStock: product('beef', { display_name: 'Sabawan Spicy Beef Noodles 80 g', price: 13.25, is_low_stock: 1 }),
  cheaper: product('dry-noodles', { display_name: 'Pansitin Sweet and Spicy Dry Noodles 60 g', price: 10.25 }),
  dearer: product('beef-loaf', { display_name: 'Karnela Beef Loaf 150 g', price: 24.5 }),
  bundle: product('bundle', {
    display_name: 'Breakfast bundle',
    price: 230,
    bundleProducts: [
      { id: '1', display_name: 'Kapehan 3-in-1 Original 20 g', quantity: 30, price: 214 },
      { id: '2', display_name: 'Biskota Butter Crackers 25 g', quantity: 5 },
    ],
  }),
} satisfies Record<string, ProductRecord>;
