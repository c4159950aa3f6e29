import { click_item_card, click_promoted_item_on_list } from '@/analytics/events/browsing';
import {
  click_sponsored_search,
  type useViewPromoBanner,
  view_CRM_banner,
  view_promoted_item_on_list,
} from '@/analytics/events/promotions';
import { screenHistory } from '@/analytics/screenHistory';
import { SPONSORED_SEARCH_TYPES } from '@/catalog/rules/search/searchConstants';
import { PromoType } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { getDiscountedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { resolveProductTag } from '@/core/values/products';
import { isSevenAmDeals, isSuggestionProductBlockList } from '@/core/values/screenTests';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { getSupplierContentCard } from '@/marketing/rules/contentCardChoice';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';

/** The data for the events of a product card. Most of these events are sent once for each pack. */
interface Item {
  /** All packs of one product. The main pack comes first. */
  variants: readonly ProductRecord[];
  index?: number;
  screenName?: string;
}

const promoted: readonly unknown[] = [PromoType.SPONSORED_PRODUCT, PromoType.DYNAMIC_REBATE, PromoType.DISCOUNT];

export const categoryOf = ({ tags = [] }: ProductRecord) => {
  const [id = ''] = tags;
  const category = read(productCategoriesSlice.selectors.categories).find((known) => String(known.id) === String(id));
  return category?.name ?? String(id);
};

export const eventFactsOf = (pack: ProductRecord) => ({
  name: pack.trade_name || pack.display_name || '',
  id: pack.mother_product_id || pack.id || '',
  price: getDiscountedPrice(pack.price, pack.discountRate),
  rebate: String(pack.promoData?.promoValue ?? ''),
  promo: String(pack.promoData?.promotion_id ?? ''),
});

/** The total price of the supplier's goods in the cart. */
const cartSize = (merchantId?: string) =>
  Object.values(read(myCartSlice.selectors.objProductList))
    .filter(({ merchant_id }) => merchant_id === merchantId)
    .reduce((sum, { amount }) => sum + toNumber(amount), 0)
    .toFixed(2);

export const reportPromotedItemsViewed = ({ variants, index, screenName }: Item) => {
  for (const pack of variants) {
    const { name, id, price, rebate, promo } = eventFactsOf(pack);
    if (!promo) continue;
    view_promoted_item_on_list({
      parameters: {
        item_card_order: index,
        Category: categoryOf(pack),
        Promo: promo,
        Price: String(price),
        'product ID': id,
        'Product Name': name,
        Rebate: rebate,
        merchant_id: pack.merchant_id,
        current_screen_name: screenName || screenHistory().currentScreen,
      },
    });
  }
};

/** Reports that a card shows a message next to its button, unless the product is in the cart already. */
export const reportMessageViewed = ({ variants, screenName }: Item) => {
  const [product] = variants;
  const { supplierContentCards } = read(contentCardsSlice.selectors.all);
  const cart = read(myCartSlice.selectors.objProductList);
  const message = getSupplierContentCard({ product, supplierContentCards });
  if (!message || variants.some(({ id }) => id in cart)) return;
  view_CRM_banner().runViewCRMBannerEvent({
    banner_id: message.id,
    current_screen_name: screenName || screenHistory().currentScreen,
    otherParams: { product_id: product?.id },
  });
};

interface SearchPress extends Item {
  searchType: string;
  searchQuery: string;
}

/** Reports a press on a product whose supplier has paid to be listed first. */
export const reportSponsoredPressed = ({ variants, screenName, searchType, searchQuery }: SearchPress) => {
  const { currentScreen, previousScreen } = screenHistory();
  for (const { is_sponsored, sponsored_search_id, sponsored_search_slug } of variants) {
    if (!is_sponsored) continue;
    click_sponsored_search({
      parameters: {
        sponsor_type: SPONSORED_SEARCH_TYPES.TOP_SLOT,
        sponsored_search_id,
        sponsored_search_slug,
        search_type: searchType,
        search_query: searchQuery,
        previous_screen_name: previousScreen,
        current_screen_name: screenName || currentScreen,
      },
    });
  }
};

interface Press extends Item, ReturnType<typeof useViewPromoBanner> {
  searchQuery?: string;
  /** Extra fields for the event about the press. */
  others?: object;
}

export const reportItemPressed = ({
  variants,
  index,
  screenName,
  searchQuery = '',
  others,
  runViewPromoBanner,
}: Press) => {
  const current_screen_name = screenName || screenHistory().currentScreen;
  for (const pack of variants) {
    const { name, id, price, rebate, promo } = eventFactsOf(pack);
    const { merchant_id, promoData, isHide = '0', is_available = 0, is_new = 0 } = pack;
    if (promoted.includes(promoData?.promo_type)) {
      const Category = categoryOf(pack);
      click_promoted_item_on_list({
        parameters: {
          Category,
          'Search Query': searchQuery,
          Rebate: rebate,
          Promo: promo,
          Price: String(price),
          Position: String(index),
          'Product Name': name,
          'product ID': id,
          merchant_id,
          current_screen_name,
        },
      });
      runViewPromoBanner({
        parameters: {
          Rebate: rebate,
          Price: price ? String(price) : '',
          Promo: promo,
          Category,
          item_card_order: index,
          'Product Name': name,
          product_ID: id,
        },
      });
    }
    click_item_card({
      parameters: {
        'Product Tag': resolveProductTag({ promoData, skuHide: isHide, skuAvailable: is_available, is_new }),
        item_card_order: index,
        'Product Name': name,
        'product ID': id,
        'Cart Size': cartSize(merchant_id),
        merchant_id,
        Price: String(price),
        is_7am_deals: isSevenAmDeals(current_screen_name),
        is_1ws_component: isSuggestionProductBlockList(current_screen_name),
        ...others,
        searchString: searchQuery,
        current_screen_name,
      },
    });
  }
};
