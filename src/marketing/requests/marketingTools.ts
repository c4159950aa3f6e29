import { type CURSOR_TYPES, CUSTOM_LIST_MULTIPLE, TYPES, WhatsNewSection } from '@/contract/catalog';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch, read } from '@/core/state/store';
import { parseJSONArrayString } from '@/core/values/json';
import { PRODUCT_GQL } from '@/goods/requests/productDocuments';
import { getAssortedProducts } from '@/goods/state/products/assortedProducts';
import { storeProducts } from '@/goods/state/products/storeProducts';
import { isStory } from '@/marketing/rules/banners';
import { bannersSlice, changeBanners } from '@/marketing/state/bannersSlice';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { dispatchMarketingTools } from './dispatchMarketingTools';

export const GET_MARKETING_TOOLS_BY_TYPE = `
  query GetMarketingToolsByType(
    $types: [String]
    $after: String
    $first: Int
    $location: String
    $merchantId: String
    $fetchProducts: Boolean
  ) {
    response: get_marketing_tools_by_type(
      types: $types
      after: $after
      first: $first
      location: $location
      merchant_id: $merchantId
      fetch_products: $fetchProducts
    ) {
      __typename
      edges {
        id type name description start_time end_time applied_to merchant priority other_variables
        ids { id priority dynamic_value }
        store_list is_active created_at updated_at location segments
        products { ${PRODUCT_GQL} }
      }
      cursor
    }
  }
`;

interface Answer {
  response?: { edges?: readonly MarketingToolRecord[] | null; cursor?: string | null } | null;
}

interface ToolsWanted {
  types: readonly (typeof TYPES)[keyof typeof TYPES][];
  location?: string;
  merchantId?: string;
  fetchProducts?: boolean;
  /** The size of a page. */
  first?: number;
  /** The cursor that `handleCursor` found in the previous page. Without it, the first page is loaded. */
  after?: string;
}

const pageSize = 20;
/** Cards and banners are small, and only their first page is loaded. */
const mostAtOnce = 200;
const { location: newsPlaces } = WhatsNewSection;

/**
 * Loads a page of banners, content cards and product lists for this store. Content that several screens use is also
 * stored in the state.
 */
export const loadMarketingTools = async (wanted: ToolsWanted) => {
  const { response } = await runOperation<Answer>({
    query: GET_MARKETING_TOOLS_BY_TYPE,
    location: 'GET_MARKETING_TOOLS_BY_TYPE',
    variables: { first: pageSize, location: '', ...wanted },
  });
  const { edges, cursor } = answered(response);
  const tools = edges ?? [];
  const products = tools.flatMap((tool) => tool.products ?? []);
  if (products.length) storeProducts(getAssortedProducts({ collection: products }));
  // The news of the buying page must not replace the news of the home screen.
  if (wanted.location !== newsPlaces.buyLandingPage) dispatchMarketingTools(tools);
  return {
    tools,
    cursors: parseJSONArrayString<Partial<Record<(typeof CURSOR_TYPES)[keyof typeof CURSOR_TYPES], string>>>(cursor),
  };
};

export const getContentCards = (merchantId?: string) =>
  loadMarketingTools({ types: [TYPES.CONTENT_CARD], merchantId, first: mostAtOnce });

/**
 * Loads the banners of all locations. With `isQuiet`, screens show no placeholders, because these would move the
 * content of the home screen.
 */
export const getBanners = async (isQuiet = false) => {
  if (!isQuiet) dispatch(changeBanners({ loading: true }));
  try {
    const types = [TYPES.GENERIC_BANNER, TYPES.E_KALYO_BANNER];
    const { tools } = await loadMarketingTools({ types, first: mostAtOnce });
    // On a phone that is left open, the banners of yesterday have to go even if there are none today.
    if (!tools.some(({ type }) => type === TYPES.GENERIC_BANNER)) dispatch(changeBanners({ banners: [] }));
    // At the next start, the home screen leaves space for stories only if there were some this time.
    keyValueStore.set(storageKeys.HAS_STORIES, read(bannersSlice.selectors.banners).some(isStory));
  } finally {
    dispatch(changeBanners({ loading: false }));
  }
};

/**
 * Loads the product lists and the best sellers of a supplier. For `CUSTOM_LIST_MULTIPLE`, it loads the lists with
 * products of several suppliers.
 */
export const getCustomList = (merchantId?: string) =>
  merchantId === CUSTOM_LIST_MULTIPLE
    ? loadMarketingTools({ types: [TYPES.CUSTOM_LIST], merchantId })
    : loadMarketingTools({ types: [TYPES.CUSTOM_LIST, TYPES.PINAKAMABENTA], merchantId, fetchProducts: true });
