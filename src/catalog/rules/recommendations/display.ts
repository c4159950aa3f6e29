import { texts } from '@/catalog/texts';
import { PRE_CHECKOUT_UPTRADE_BOTTOMSHEET } from '@/contract/catalog';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';

/** How the two carousels of recommendations look, and what events call them. */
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

/** What events call the place in which a recommended product was added. */
export const getRecoEventStateByScreen = (screenName = '') => states[screenName] ?? '';
