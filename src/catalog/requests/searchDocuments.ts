import { PRODUCT_GQL } from '@/goods/requests/productDocuments';

const answer = `
  collection { ${PRODUCT_GQL} }
  pagination { total per_page page_count current_page has_previous_page has_next_page }
  summary { merchants { id name count } }
`;

/** A supplier with results for a search. `count` is the number of these results. */
export interface MerchantHits {
  id: string;
  name?: string;
  count?: number;
}

/** One of the first three fields says what to search for. */
export interface SearchVariables {
  keyword?: string;
  brandId?: string;
  categoryId?: string;
  merchantId?: string;
  page?: number;
  perPage?: number;
}

const searchDocument = (variables = '', values = '') => `
  query searchProducts(
    $keyword: String
    $merchantId: String
    $page: Int
    $perPage: Int
    $brandId: String
    $categoryId: String
    ${variables}
  ) {
    response: search_products(
      search_keyword: $keyword
      page: $page
      per_page: $perPage
      merchant_id: $merchantId
      brand_id: $brandId
      category_id: $categoryId
      ${values}
    ) { ${answer} }
  }
`;

export const SEARCH_PRODUCTS = searchDocument();

/** Like `SEARCH_PRODUCTS`, but sponsored products come first. */
export const SEARCH_PRODUCTS_NEW = searchDocument(
  '$sponsoredMerchant: String $isBundle: Boolean',
  'sponsored_merchant: $sponsoredMerchant is_bundle: $isBundle',
);

export const SEARCH_SUGGESTIONS = `
  query searchSuggestions($keyword: String) {
    response: search_suggestions(search_keyword: $keyword) {
      brands { id name is_sponsored sponsored_text meta }
    }
  }
`;

/** The same product from each supplier that sells it. */
export const GET_RELATED_PRODUCTS = `
  query getReleatedProducts($productTemplateId: String) {
    response: get_related_products(product_template_id: $productTemplateId) {
      collection { ${PRODUCT_GQL} }
    }
  }
`;
