import type { ImageSourcePropType } from 'react-native';
import { DEFAULT_DARK } from './editionThemes';

/** Packaged pictures that a theme may have of its own, by their file names. */
export const imageAssetNames = {
  DEFAULT_IMAGE: 'alingMimraLogo.png',
  DEFAULT_BANNER: 'default_banner.png',
  UNAVAILABLE_SKU: 'unavailable_sku.png',
} as const;

type ThemeImages = Readonly<Record<string, ImageSourcePropType>>;

/** The pictures of each theme. What one lacks is taken from the theme that the build names in DEFAULT_ASSET_FOLDER. */
export const themeImages: Readonly<Record<string, ThemeImages>> = {
  [DEFAULT_DARK]: {
    [imageAssetNames.DEFAULT_IMAGE]: require('./images/alingMimraLogo.png'),
    [imageAssetNames.DEFAULT_BANNER]: require('./images/default_banner.png'),
    [imageAssetNames.UNAVAILABLE_SKU]: require('./images/unavailable_sku.png'),
  },
};
