import type { ImageSourcePropType } from 'react-native';
import { CustomList } from '@/contract/catalog';
import { DEFAULT_DARK } from './editionThemes';

/** The file names of the pictures that come with the app. Each theme may have its own version of a picture. */
export const imageAssetNames = {
  DEFAULT_IMAGE: 'alingMimraLogo.png',
  DEFAULT_BANNER: 'default_banner.png',
  UNAVAILABLE_SKU: 'unavailable_sku.png',
  SEVEN_AM_DEALS_BANNER: 'seven_am_deals_banner.png',
  SUPER_DEALS_BANNER: 'super_deals_banner.png',
  BEST_SELLERS_BANNER: 'best_sellers_banner.png',
  ON_SALE_BANNER: 'on_sale_banner.png',
  ORDER_AGAIN_BANNER: 'order_again_banner.png',
} as const;

/** The banner above each list that the app puts together itself. */
export const banners: Readonly<Record<string, { imageFile: string }>> = {
  [CustomList.SevenAmDeals]: { imageFile: imageAssetNames.SEVEN_AM_DEALS_BANNER },
  [CustomList.FlashSale]: { imageFile: imageAssetNames.ON_SALE_BANNER },
  [CustomList.OnSale]: { imageFile: imageAssetNames.ON_SALE_BANNER },
  [CustomList.SuperDeals]: { imageFile: imageAssetNames.SUPER_DEALS_BANNER },
  [CustomList.Pinakamabenta]: { imageFile: imageAssetNames.BEST_SELLERS_BANNER },
  [CustomList.OrderAgain]: { imageFile: imageAssetNames.ORDER_AGAIN_BANNER },
};

type ThemeImages = Readonly<Record<string, ImageSourcePropType>>;

/** The pictures of each theme. If a theme lacks a picture, the picture of the theme in DEFAULT_ASSET_FOLDER is used. */
export const themeImages: Readonly<Record<string, ThemeImages>> = {
  [DEFAULT_DARK]: {
    [imageAssetNames.DEFAULT_IMAGE]: require('./images/alingMimraLogo.png'),
    [imageAssetNames.DEFAULT_BANNER]: require('./images/default_banner.png'),
    [imageAssetNames.UNAVAILABLE_SKU]: require('./images/unavailable_sku.png'),
    [imageAssetNames.SEVEN_AM_DEALS_BANNER]: require('./images/seven_am_deals_banner.png'),
    [imageAssetNames.SUPER_DEALS_BANNER]: require('./images/super_deals_banner.png'),
    [imageAssetNames.BEST_SELLERS_BANNER]: require('./images/best_sellers_banner.png'),
    [imageAssetNames.ON_SALE_BANNER]: require('./images/on_sale_banner.png'),
    [imageAssetNames.ORDER_AGAIN_BANNER]: require('./images/order_again_banner.png'),
  },
};
