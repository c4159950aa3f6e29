import { type Call, Refusal, type Service, signedInOnly } from '../../service';
import { inLanguage } from '../../settings';
import { ageDisclaimer, categories, categoryName } from '../../world/catalog/categories';
import { merchants } from '../../world/catalog/merchants';
import { type Product, packsOf, productsOf } from '../../world/catalog/products';
import { smallestOrder, termsOf } from '../../world/catalog/supplierTerms';
import { withPictures } from '../../world/catalog/withPictures';
import { earliestDeliveryTo } from '../../world/orders/deliveryDates';
import { openParcels } from '../../world/orders/orders';
import { localDate, longDate } from '../../world/time';
import { page } from '../pages';

const schema = `
  type Product {
    id: String product_template_id: String mother_product_id: String merchant_id: String display_name: String
    brand_name: String trade_name: String variant_name: String size: String format: String description: String
    image: String brand_image: String sub_images: [String] price: Float min_qty: Int max_qty: Int points_rate: Float
    is_available: Boolean is_disabled: Boolean is_single: Boolean is_new: Boolean is_preloaded: Int is_low_stock: Boolean
    is_sponsored: Boolean sponsored_search_id: String sponsored_search_slug: String is_sold_by_multiple_sellers: Boolean
    tags: [String]
    "JSON text" meta: String
    wholesale: [Product] wholesale_items: [String] bundleProducts: [BundleItem] bundle_id: String bundleSKUIds: [String]
    substitutes: [String] warehouse_product_id: String unit_measure: String volume: String inventory_status: String
    discount_type: String discount: Float
  }
  type BundleItem {
    id: String display_name: String quantity: Int price: Float image: String meta: String
    mother_product_id: String product_template_id: String merchant_id: String
  }
  type ProductPage { collection: [Product] cursor: String }
  type MerchantBanner { url: String link: String }
  type Merchant {
    id: String name: String substitute_name: String substitute_image: String code: String image: String
    description: String minimum_order: Float earliest_delivery_day: String shipping_fee: Float
    shipping_fee_always_on: Boolean ranking: Int enable_featured_list: Boolean fulfillment_type: String
    banners: [MerchantBanner] credit_service_key: String user_link: String with_existing_order: Boolean
    shipping_fee_name: String allowed_checkout_amount: Float
  }
  type ShopLink {
    id: String code: String name: String description: String image: String user_link: String is_default: Boolean
    redirect_url: String
  }
  type Disclaimer { info: String header: String description: String confirmation: String }
  type Category {
    id: String merchant_id: String name: String namespace: String image: String related_tags: [String]
    category_box_color: String category_text_color: String is_age_restricted: Boolean category_id: String
    disclaimer: Disclaimer
  }
  type EarliestDelivery { merchant_id: String earliest_delivery_date: String }
  extend type Query {
    get_products_v2(
      category_id: String, mother_product_ids: [String], product_template_ids: [String], is_new: Boolean, ids: [String],
      first: Int, after: String, is_bundle: Boolean, merchant_id: String
    ): ProductPage
    get_merchants: [Merchant]
    get_links(jwt: String!): [ShopLink]
    get_categories(merchant_id: ID!): [Category]
    get_earliest_delivery_dates(merchant_ids: [String!]!): [EarliestDelivery]
  }
`;

interface ProductFilter {
  category_id?: string;
  mother_product_ids?: string[];
  product_template_ids?: string[];
  ids?: string[];
  is_new?: boolean;
  is_bundle?: boolean;
  merchant_id?: string;
  first?: number;
  after?: string;
}

const passes = (product: Product, filter: ProductFilter) =>
  (!filter.category_id || product.tags?.includes(filter.category_id)) &&
  (!filter.mother_product_ids || filter.mother_product_ids.includes(product.mother_product_id)) &&
  (!filter.product_template_ids ||
    packsOf(product).some((pack) => filter.product_template_ids?.includes(pack.product_template_id))) &&
  (!filter.ids || packsOf(product).some(({ id }) => filter.ids?.includes(id))) &&
  (!filter.is_new || product.is_new === true) &&
  (filter.is_bundle !== false || !product.bundleProducts) &&
  (!filter.merchant_id || product.merchant_id === filter.merchant_id);

const pageSize = 10;

/**
 * If the app asks for products by id, it gets all of them at once, even those that are no longer sold. Otherwise it
 * gets one page of the products on sale.
 */
const getProducts = ({ first, after, ...asked }: ProductFilter, { world, origin }: Call) => {
  const { start = 0, ...known } = after ? JSON.parse(atob(after)) : {};
  const filter: ProductFilter = { ...asked, ...known };
  const found = productsOf(world).filter((product) => passes(product, filter));
  const send = (products: Product[]) => products.map((product) => withPictures(product, origin));
  if (filter.ids || filter.mother_product_ids || filter.product_template_ids) {
    return { collection: send(found), cursor: '' };
  }
  const onSale = found.filter((product) => !packsOf(product).every(({ is_disabled }) => is_disabled));
  const end = start + (first || pageSize);
  const cursor = end < onSale.length ? btoa(JSON.stringify({ ...filter, start: end })) : '';
  return { collection: send(onSale.slice(start, end)), cursor };
};

const mostDates = 10;

export default {
  schema,
  graphql: signedInOnly({
    get_products_v2: getProducts,
    get_merchants: (_: object, { world, origin, store }: Call) =>
      merchants
        .map((merchant) => termsOf(world, store, merchant))
        .map((merchant) => ({
          ...merchant,
          substitute_name: merchant.name,
          image: `${origin}/pictures/merchants/${merchant.key}.svg`,
          substitute_image: `${origin}/pictures/merchants/${merchant.key}.svg`,
          earliest_delivery_day: localDate(earliestDeliveryTo(world, store, merchant.id)),
          banners: [],
          user_link: merchant.page ? `${origin}${merchant.page}` : '',
          with_existing_order: openParcels(world, store, merchant.id).length > 0,
          shipping_fee_name: '',
          allowed_checkout_amount: smallestOrder(merchant),
        })),
    get_links: (_: object, { origin }: Call) => [
      {
        id: 'links-1',
        code: 'BILIHAN',
        name: 'Bilihan Online',
        description: 'Shop for your home',
        image: `${origin}/pictures/merchants/tala.svg`,
        user_link: `${origin}/pages/online-shop`,
        redirect_url: `${origin}/pages/online-shop`,
        is_default: true,
      },
    ],
    get_categories: ({ merchant_id }: { merchant_id: string }, { world, origin }: Call) =>
      categories
        .filter((category) => merchant_id === 'all' || category.merchant_id === merchant_id)
        .map((category) => ({
          ...category,
          name: inLanguage(world, categoryName(category.name)),
          image: category.image && `${origin}/pictures/${category.image}`,
          disclaimer: category.is_age_restricted
            ? Object.fromEntries(Object.entries(ageDisclaimer).map(([key, words]) => [key, inLanguage(world, words)]))
            : null,
        })),
    get_earliest_delivery_dates: ({ merchant_ids }: { merchant_ids: string[] }, { world, store }: Call) => {
      if (merchant_ids.length > mostDates) throw new Refusal(`Ask for ${mostDates} suppliers at a time.`);
      return merchants
        .filter(({ id }) => merchant_ids.includes(id))
        .map(({ id }) => ({
          merchant_id: id,
          earliest_delivery_date: longDate(earliestDeliveryTo(world, store, id)),
        }));
    },
  }),
  pages: {
    '/pages/online-shop': ({ world }) =>
      page(world, ['Bilihan', 'Shop'], ['Dito ka bibili sa labas ng app.', 'Here you shop outside the app.']),
  },
} satisfies Service;
