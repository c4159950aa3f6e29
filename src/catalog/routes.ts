import type { CategoryRecord } from '@/contract/records/category';
import type { CustomListEntry, MarketingToolItem } from '@/contract/records/marketingTool';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import type { Numeric } from '@/contract/records/values';
import type { NoParams } from '@/core/routes';

export const productStack = {
  ProductHome: 'ProductHome',
  ProductCategories: 'ProductCategories',
  ProductCatalog: 'ProductCatalog',
  Search: 'Search',
  Vudarur: 'Vudarur',
  MerchantListingPage: 'MerchantListingPage',
  BuyLandingPage: 'BuyLandingPage',
  EserveUnserviceableScreen: 'EserveUnserviceableScreen',
} as const;

export const tabs = { Products: 'ProductStack' } as const;
type CatalogTabs = typeof tabs;

export const signedInRoutes = {
  Product: 'Product',
  ProductShelfUI: 'ProductShelfUI',
  MyTopItems: 'MyTopItems',
  /** Opens the search on top of a supplier's shop, so that the owner can go back to the shop. */
  ShopSearch: 'Search',
} as const;
type CatalogRoutes = typeof signedInRoutes;

/** Which list of products is shown, and how. */
export interface ProductListParams {
  source?: string;
  screenName?: string;
  customListName?: string;
  id?: string;
  title?: string;
  description?: string;
  banner?: string | null;
  borderColor?: string;
  show_timer?: boolean | number | string;
  end_time?: string;
  startTimeToInteractionKey?: string;
  componentName?: string;
  fromScreen?: string;
  otherScreenParams?: { promo_id?: string; showSearchInput?: boolean };
  otherParams?: { recommendedProducts?: readonly ProductRecord[]; scrollToId?: string };
  isDeeplink?: boolean;
  categoryDetails?: Partial<CategoryRecord> | Partial<CustomListEntry> | Partial<MerchantRecord>;
  option?: string;
  searchQuery?: string;
  customListData?: { ids?: readonly MarketingToolItem[] } | null;
  /** The supplier of the products. Without an id, it is the app's maker. */
  merchantId?: string;
  activeMerchant?: Partial<MerchantRecord>;
  file?: unknown;
  image?: string;
  mother_products?: readonly string[];
  priority?: Numeric;
  screen?: string;
}

declare module '@/core/routes' {
  interface Stacks {
    ProductStack: typeof productStack;
  }
  interface Tabs extends CatalogTabs {}
  interface SignedInRoutes extends CatalogRoutes {}
  interface Screens {
    ProductCategories: { merchant?: MerchantRecord };
    ProductCatalog: ProductListParams;
    Search: {
      /** If there is a text, the search starts at once. */
      searchText?: string;
      /**
       * The supplier whose shop is searched first. The owner can choose another shop. Without an id, all shops are
       * searched.
       */
      merchantId?: string;
    };
    Vudarur: { merchant?: MerchantRecord };
    MerchantListingPage: NoParams;
    BuyLandingPage: NoParams;
    EserveUnserviceableScreen: NoParams;
    Product: {
      /** The product, followed by its other packs. */
      products?: readonly ProductRecord[];
      index?: number;
      searchQuery?: string;
      customListID?: string;
      ttiTimeStart?: StartTime;
      /** More fields for the events about products that are put into the cart. */
      addToCartAdditionalParams?: Readonly<Record<string, unknown>>;
      productTemplateId?: string;
      /** The supplier of the product that a link opens. Without an id, the supplier is the app's maker. */
      merchantId?: string;
      isFromDeeplink?: boolean;
    };
    ProductShelfUI: ProductListParams & {
      isFromDeeplink?: boolean;
      categoryId?: string;
      subCategoryId?: string;
      show_vouchers?: boolean;
      /** If true, the quick add-to-cart sheet opens with the screen. The next three fields are for this sheet. */
      showQuickAddCart?: boolean;
      product?: ProductRecord;
      variants?: readonly ProductRecord[];
      isAlreadyInCart?: boolean;
    };
    MyTopItems: { merchantId?: string | number };
  }
}
