import { texts } from '@/catalog/texts';
import { PRE_CHECKOUT_UPTRADE_BOTTOMSHEET } from '@/contract/catalog';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';

/** The look of the two carousels of recommendations, and their names in events. */
export const recommendationCarousels = {
  category: {
    title: texts.RECOMMENDED_CATEGORIES_FOR_YOU,
    initialNumToRender: 4,
    carouselName: CarouselNames.SKU_RECOMMENDED_CATEGORIES,
    imageWidth: 80,
    viewMoreLabel: texts.VIEW_MORE_RECO_CATEGORIES,
  },
  product: {
    title: texts.RECOMMENDED_PRODUCTS,
    initialNumToRender: 3,
    carouselName: CarouselNames.SKU_RECOMMENDED_PRODUCTS,
    imageWidth: 118,
    viewMoreLabel: texts.VIEW_ALL_PRODUCTS,
  },
} as const;

const states: Readonly<Record<string, string>> = {
  [screenNames.MerchantSelection]: 'reco_homescreen',
  [screenNames.BuyLandingPage]: 'reco_buylandingpage',
  [screenNames.QuantitySelectionActivity]: 'reco_skupage',
  [PRE_CHECKOUT_UPTRADE_BOTTOMSHEET]: 'reco_uptrade',
};

/** The name that events use for the screen where the owner put a recommended product into the cart. */
export const getRecoEventStateByScreen = (screenName = '') => states[screenName] ?? '';
