import { setTTIStartTime } from '@/analytics/timing';
import {
  suggestionBlockTypes,
  translateProductBlockToCustomList,
} from '@/catalog/rules/recommendations/suggestionBlocks';
import { getSuggestionKind } from '@/catalog/rules/suggestionBlocks';
import { suggestionProductBlockSlice, updateSuggestionBlock } from '@/catalog/state/suggestionProductBlockSlice';
import { storageKeys } from '@/contract/names/storageKeys';
import type { SuggestionBlock } from '@/contract/records/suggestion';
import { X_APP_TYPES } from '@/contract/settings';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch, read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { shuffled } from '@/core/values/lists';
import { PRODUCT_GQL, PROMOTIONS_GQL } from '@/goods/requests/productDocuments';
import { getAssortedProducts } from '@/goods/state/products/assortedProducts';
import { storeProducts } from '@/goods/state/products/storeProducts';
import { updateSevenAmPromos } from '@/goods/state/sevenAmSlice';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { changeCustomList } from '@/marketing/state/customListSlice';
import { answered, RequestFailure } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { storePromotionsFrom } from '@/vouchers/requests/loadPromotions';

export const GET_SUGGESTION_BLOCK = `
  query getSuggestionBlock($params: [String]) {
    response: get_suggestion_block(components_to_include: $params) {
      product_block {
        type id name borderColor: border_color bannerImage: banner_image merchant
        productIds: product_ids { id priority }
        meta
        products { ${PRODUCT_GQL} }
      }
      promotions { ${PROMOTIONS_GQL} }
      upcoming_promotions { ${PROMOTIONS_GQL} }
      merchant_nudge { merchant_id text }
    }
  }
`;

const { ORDER_AGAIN_TYPE, SUGGESTION_BLOCK_PARAMS, SUGGESTION_PRODUCT_BLOCK, YUMBRA_SUGGESTION_BLOCK_PARAMS } =
  suggestionBlockTypes;

const isYumbra = () => envConfig.X_APP_TYPE === X_APP_TYPES.YUMBRA;

type ServerBlock = NonNullable<SuggestionBlock['product_block']>;

const keepProductBlock = (block: ServerBlock) => {
  const { products: collection = [], productIds = [], ...facts } = block;
  const products = getAssortedProducts({ collection });
  if (isYumbra()) {
    dispatch(changeCustomList({ customList: [translateProductBlockToCustomList(block)] }));
    storeProducts(products);
    return;
  }
  // Lists of earlier orders have the ids of products. Other lists have the ids of templates.
  const key = facts.type === ORDER_AGAIN_TYPE ? 'id' : 'product_template_id';
  const ranks = collection.map((product, index) => ({ id: product[key] ?? '', priority: index + 1 }));
  dispatch(
    updateSuggestionBlock({
      productBlock: {
        ...facts,
        productIds: productIds?.length ? productIds : ranks,
        products: shuffled(products.filter(({ isTotalOutOfStock }) => !isTotalOutOfStock)),
      },
    }),
  );
};

/** Loads the parts of the suggestions that are listed in `params`. Returns the promotions, and stores the others. */
const ask = async (params: readonly string[]) => {
  const { response } = await runOperation<{ response?: SuggestionBlock | null }>({
    query: GET_SUGGESTION_BLOCK,
    location: 'GET_SUGGESTION_BLOCK',
    variables: { params },
  });
  const { merchant_nudge, upcoming_promotions, product_block, promotions } = answered(response);
  if (merchant_nudge && !isEmpty(merchant_nudge)) dispatch(updateSuggestionBlock({ merchantNudge: merchant_nudge }));
  if (upcoming_promotions?.length) dispatch(updateSevenAmPromos({ upcomingSevenAmPromos: upcoming_promotions }));
  if (product_block && !isEmpty(product_block)) keepProductBlock(product_block);
  return promotions;
};

/** Loads the server's suggestions for the store: first promotions, and then products for the classic home screen. */
export const getSuggestionBlock = async () => {
  try {
    const isLoaded = await storePromotionsFrom(() => {
      setTTIStartTime({ key: storageKeys.TTI_START_MERCHANT_SELECTION_VOUCHERS });
      return ask(isYumbra() ? YUMBRA_SUGGESTION_BLOCK_PARAMS : SUGGESTION_BLOCK_PARAMS);
    });
    if (!isLoaded) throw new RequestFailure({});
    const hasPromotions = Boolean(read(vouchersSlice.selectors.promotions)?.length);
    if (hasPromotions && !envConfig.IS_NEW_HOME_SCREEN) await ask(SUGGESTION_PRODUCT_BLOCK);
    // Remember whether products are suggested, so that the home screen can reserve room for them at the next start.
    const kind = getSuggestionKind(read(suggestionProductBlockSlice.selectors.productBlock));
    keyValueStore.set(storageKeys.HAS_SUGGESTION, kind === 'products');
  } finally {
    dispatch(updateSuggestionBlock({ loading: false }));
  }
};
