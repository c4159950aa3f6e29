import { numberedPage } from '../../paging';
import { type Call, type Service, signedInOnly } from '../../service';
import { brands } from '../../world/catalog/brands';
import { findByWords } from '../../world/catalog/findByWords';
import { merchants } from '../../world/catalog/merchants';
import { type Product, packsOf, productsOf } from '../../world/catalog/products';
import { withPictures } from '../../world/catalog/withPictures';

const schema = `
  type Pagination {
    total: Int per_page: Int page_count: Int current_page: Int has_previous_page: Boolean has_next_page: Boolean
  }
  type MerchantHits { id: String name: String count: Int }
  type SearchSummary { merchants: [MerchantHits] }
  type SearchResults { collection: [Product] pagination: Pagination summary: SearchSummary }
  type BrandSuggestion { id: String name: String is_sponsored: Boolean sponsored_text: String "JSON text" meta: String }
  type SearchSuggestions { brands: [BrandSuggestion] }
  type RelatedProducts { collection: [Product] }
  extend type Query {
    search_products(
      search_keyword: String, page: Int, per_page: Int, merchant_id: String, brand_id: String, category_id: String,
      sponsored_merchant: String, is_bundle: Boolean
    ): SearchResults
    search_suggestions(search_keyword: String): SearchSuggestions
    get_related_products(product_template_id: String): RelatedProducts
  }
`;

interface Search {
  search_keyword?: string;
  brand_id?: string;
  category_id?: string;
  merchant_id?: string;
  /** Ids of suppliers who pay for a position at the top of the results. The ids are separated by commas. */
  sponsored_merchant?: string;
  is_bundle?: boolean;
  page?: number;
  per_page?: number;
}

const categoryOf = new Map(brands.map(({ name, category }) => [name, category]));

const textOf = ({ display_name, brand_name }: Product) =>
  `${display_name} ${brand_name} ${categoryOf.get(brand_name ?? '')}`;

const isAskedFor = (product: Product, { brand_id, category_id, is_bundle }: Search) =>
  !product.is_disabled &&
  (!brand_id || JSON.parse(String(product.meta)).brand_id === brand_id) &&
  (!category_id || product.tags?.includes(category_id)) &&
  (is_bundle !== false || !product.bundleProducts);

/**
 * Puts one product of each sponsor at the top, and marks it as sponsored. `sponsors` are the ids of suppliers that pay
 * for this.
 */
const withSponsored = (products: Product[], sponsors: string[]): Product[] => {
  const chosen = sponsors.flatMap(
    (id) => products.find((product) => product.merchant_id === id && product.stock) ?? [],
  );
  return [
    ...chosen.map((product) => ({
      ...product,
      is_sponsored: true,
      sponsored_search_id: `sponsor-${product.merchant_id}`,
      sponsored_search_slug: `supplier-${product.merchant_id}`,
    })),
    ...products.filter((product) => !chosen.includes(product)),
  ];
};

/** These brands pay to be suggested in the search. */
const sponsoredBrands: readonly (string | undefined)[] = ['Kapehan', 'Sabawan'];

export default {
  schema,
  graphql: signedInOnly({
    search_products: ({ merchant_id, sponsored_merchant, ...search }: Search, { world, origin }: Call) => {
      const products = productsOf(world).filter((product) => isAskedFor(product, search));
      const everywhere = findByWords(products, textOf, search.search_keyword);
      const asked = everywhere.filter((product) => !merchant_id || product.merchant_id === merchant_id);
      const sponsors = (sponsored_merchant ?? '').split(',').map((id) => id.trim());
      const { entries, pagination } = numberedPage(withSponsored(asked, sponsors), search);
      return {
        collection: entries.map((product) => withPictures(product, origin)),
        pagination,
        summary: {
          merchants: merchants
            .map(({ id, name }) => ({ id, name, count: everywhere.filter((one) => one.merchant_id === id).length }))
            .filter(({ count }) => count),
        },
      };
    },
    search_suggestions: ({ search_keyword }: { search_keyword?: string }) => {
      const all = brands.map((brand, index) => ({ ...brand, id: `brand-${index}` }));
      const found = search_keyword?.trim()
        ? findByWords(all, ({ name, category, goods }) => `${name} ${category} ${goods}`, search_keyword)
        : [];
      return {
        brands: found.slice(0, 8).map(({ id, name }) => {
          const is_sponsored = sponsoredBrands.includes(name);
          const meta = is_sponsored
            ? { id: `sponsor-${id}`, name: `${name} this month`, placement: 'suggestions' }
            : {};
          return { id, name, is_sponsored, sponsored_text: is_sponsored ? 'Ad' : '', meta: JSON.stringify(meta) };
        }),
      };
    },
    get_related_products: ({ product_template_id }: { product_template_id?: string }, { world, origin }: Call) => ({
      collection: productsOf(world)
        .filter((product) => packsOf(product).some((pack) => pack.product_template_id === product_template_id))
        .map((product) => withPictures(product, origin)),
    }),
  }),
} satisfies Service;
