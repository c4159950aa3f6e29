import { screenNames } from '@/contract/names/screenNames';
import type { ServerRecommendation } from '@/contract/records/recommendation';
import { numberedPage } from '../../paging';
import { type Call, type Service, signedInOnly } from '../../service';
import { inLanguage } from '../../settings';
import { categories, categoryId, subCategoryId } from '../../world/catalog/categories';
import { merchants } from '../../world/catalog/merchants';
import { type Product, productsOf } from '../../world/catalog/products';
import { recentProducts } from '../../world/catalog/recentProducts';
import { brandsIn } from '../../world/catalog/tools/tool';
import { withPictures } from '../../world/catalog/withPictures';
import { day, utcTime } from '../../world/time';
import type { World } from '../../world/world';

const schema = `
  type Recommendation {
    id: String recommendation_value: String recommendation_attribute: String segment_id: String target_value: String
    target_attribute: String is_deleted: Boolean updated_at: String name: String image: String border_color: String
    "JSON text" meta: String
  }
  type Recommendations { last_updated_at: String recommendations: [Recommendation] }
  type FeaturedItem { priority: Int product_id: String }
  type FeaturedList {
    id: String updated_at: String created_at: String merchant_id: String fulfiller_id: String is_enabled: Boolean
    items: [FeaturedItem] products: [Product]
  }
  type FeaturedLists { edges: [FeaturedList] pagination: Pagination }
  extend type Query {
    get_recommendations_by_field(
      segment_id: String, last_updated_at: String, recommendation_attribute: String, target_attribute: String
    ): Recommendations
    get_recent_ordered_items(merchant_id: String, sku_limit: Int, order_limit: Int): [Product]
    get_all_featured_list(fetch_products: Boolean, query: String, per_page: Int, page: Int): FeaturedLists
  }
`;

type Row = Pick<ServerRecommendation, 'recommendation_value' | 'target_value'> & Partial<ServerRecommendation>;

const templates = (products: Product[]) => products.map(({ product_template_id }) => product_template_id).join(',');

/** The products that the app's maker recommends. Each group of products is for one screen, supplier or category. */
const rowsOf = (world: World, origin: string): ServerRecommendation[] => {
  const { BuyLandingPage, MerchantSelection, QuantitySelectionActivity, SearchBrandCategoryActivity } = screenNames;
  const title = inLanguage(world, ['Para sa tindahan mo', 'For your store']);
  const featured = categories
    .filter(({ merchant_id, namespace }) => merchant_id === '1' && namespace === 'category')
    .slice(0, 6);
  const pictures = featured.map(({ image }) => `${origin}/pictures/${image}`);
  const forScreen = { target_attribute: 'screen_name', name: title };
  const rows: Row[] = [
    { ...forScreen, target_value: 'MyKart', recommendation_value: templates(brandsIn(world, 'Biskota', 'Gatasa')) },
    {
      ...forScreen,
      target_value: BuyLandingPage,
      recommendation_value: templates(brandsIn(world, 'Sabawan', 'Kapehan', 'Putix')),
    },
    {
      ...forScreen,
      target_value: BuyLandingPage,
      recommendation_attribute: 'category',
      recommendation_value: featured.map(({ id }) => id).join(','),
      meta: JSON.stringify({ merchant: '1', featuredCategoriesImages: pictures }),
    },
    {
      ...forScreen,
      target_value: MerchantSelection,
      recommendation_value: templates(brandsIn(world, 'Dagatin', 'Krispoy', 'Linisa')),
    },
    {
      ...forScreen,
      target_value: QuantitySelectionActivity,
      recommendation_value: templates(brandsIn(world, 'Kapehan', 'Bakita', 'Tunara')),
    },
    {
      ...forScreen,
      target_value: SearchBrandCategoryActivity,
      recommendation_value: templates(brandsIn(world, 'Tunara', 'Karnela')),
    },
    {
      ...forScreen,
      target_value: SearchBrandCategoryActivity,
      recommendation_attribute: 'merchant',
      recommendation_value: '2,4',
    },
    {
      target_attribute: 'category',
      target_value: categoryId('1', 'Noodles'),
      recommendation_value: templates(brandsIn(world, 'Sabawan')),
      name: title,
    },
    {
      target_attribute: 'sub_category',
      target_value: subCategoryId('1', 'Kapehan'),
      recommendation_value: templates(brandsIn(world, 'Kapehan')),
      name: title,
    },
    {
      target_attribute: 'merchant',
      target_value: '1',
      recommendation_value: templates(brandsIn(world, 'Putix', 'Buhokay', 'Ngitiko')),
      name: title,
    },
    // The app has to skip the next two records. The first one was deleted, and the settings of the second aren't valid
    // JSON.
    {
      ...forScreen,
      target_value: 'MyKart',
      recommendation_value: templates(brandsIn(world, 'Linisa')),
      is_deleted: true,
    },
    { ...forScreen, target_value: 'OrderCompleteActivity', recommendation_value: '', meta: '{merchant: 1' },
  ];
  return rows.map((row, index) => ({
    id: `reco-${index + 1}`,
    recommendation_attribute: 'product',
    segment_id: 'all',
    is_deleted: false,
    updated_at: utcTime(world.startedAt - (row.is_deleted ? 9 : 1) * day),
    image: '',
    border_color: '#D84009',
    meta: JSON.stringify({ merchant: '1' }),
    ...row,
  }));
};

interface RecommendationFilter {
  segment_id?: string | null;
  recommendation_attribute?: string | null;
  target_attribute?: string | null;
}

interface RecentFilter {
  merchant_id?: string | null;
  sku_limit?: number | null;
  order_limit?: number | null;
}

/** The products that each supplier recommends most. Some suppliers have a second list. */
const featuredLists = (world: World) => {
  const onSale = productsOf(world).filter(({ is_disabled }) => !is_disabled);
  const sellers = merchants.filter(({ id }) => onSale.some(({ merchant_id }) => merchant_id === id));
  return [...sellers, ...sellers].slice(0, 7).map(({ id, fulfillment_type }, index) => {
    const own = onSale.filter(({ merchant_id }) => merchant_id === id);
    const products = own.filter((_, place) => place % 3 === Math.floor(index / sellers.length)).slice(0, 8);
    return {
      id: `featured-${index + 1}`,
      created_at: utcTime(world.startedAt - 7 * day),
      updated_at: utcTime(world.startedAt - day),
      merchant_id: id,
      fulfiller_id: fulfillment_type,
      is_enabled: true,
      items: products.map((product, place) => ({ priority: place + 1, product_id: product.id })),
      products,
    };
  });
};

interface FeaturedFilter {
  fetch_products?: boolean;
  query?: string;
  page?: number;
  per_page?: number;
}

export default {
  schema,
  graphql: signedInOnly({
    get_recommendations_by_field: (filter: RecommendationFilter, { world, origin }: Call) => ({
      last_updated_at: utcTime(world.startedAt - day),
      recommendations: rowsOf(world, origin).filter(
        (row) =>
          (!filter.segment_id || row.segment_id === filter.segment_id) &&
          (!filter.recommendation_attribute || row.recommendation_attribute === filter.recommendation_attribute) &&
          (!filter.target_attribute || row.target_attribute === filter.target_attribute),
      ),
    }),
    get_recent_ordered_items: ({ merchant_id, sku_limit, order_limit }: RecentFilter, { world, store, origin }: Call) =>
      recentProducts(world, store, merchant_id === 'all' ? '' : (merchant_id ?? ''), order_limit || 10)
        .slice(0, sku_limit || 20)
        .map((product) => withPictures(product, origin)),
    get_all_featured_list: ({ fetch_products, query, ...page }: FeaturedFilter, { world, origin }: Call) => {
      const sellers = merchants.filter(({ name }) => name.toLowerCase().includes((query ?? '').toLowerCase()));
      const lists = featuredLists(world).filter(({ merchant_id }) => sellers.some(({ id }) => id === merchant_id));
      const { entries, pagination } = numberedPage(lists, page);
      return {
        edges: entries.map((list) => ({
          ...list,
          products: fetch_products ? list.products.map((product) => withPictures(product, origin)) : [],
        })),
        pagination,
      };
    },
  }),
} satisfies Service;
