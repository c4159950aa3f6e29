import type { NoParams, OpenParams } from '@/core/routes';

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
} as const;
type CatalogRoutes = typeof signedInRoutes;

declare module '@/core/routes' {
  interface Stacks {
    ProductStack: typeof productStack;
  }
  interface Tabs extends CatalogTabs {}
  interface SignedInRoutes extends CatalogRoutes {}
  interface Screens {
    ProductCategories: OpenParams;
    ProductCatalog: OpenParams;
    Search: OpenParams;
    Vudarur: OpenParams;
    MerchantListingPage: OpenParams;
    BuyLandingPage: OpenParams;
    EserveUnserviceableScreen: NoParams;
    Product: OpenParams;
    ProductShelfUI: OpenParams;
    MyTopItems: { merchantId?: string | number };
  }
}
