import { memo, useEffect, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { imageHttpURLChecker } from '@/catalog/rules/imageHttpURLChecker';
import { texts } from '@/catalog/texts';
import { isInValidImageUrl } from '@/core/values/addresses';
import type { IMG_SECTION, IMG_TYPE } from '@/goods/rules/productConstants';
import { onConnectionBack } from '@/platform/device/connectionBack';
import { ZTImage } from '@/ui/components/ZTImage';
import { LongWait } from '@/ui/loaders/LongWait';
import { usePictureWait } from '@/ui/loaders/usePictureWait';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { imageAssetNames } from '@/ui/theme/themeImages';

interface ImageThumbnailProps {
  type: keyof typeof IMG_TYPE;
  section: keyof typeof IMG_SECTION;
  image?: string;
  brand_image?: string;
  isSKUOutOfStock?: boolean;
  customStyles?: StyleProp<ImageStyle>;
  /** The app's own picture, for a product without a picture. */
  defaultImg?: string;
  loaderSize?: number;
  customLoaderStyles?: StyleProp<ViewStyle>;
}

interface Look {
  style: 'frame' | 'wide' | 'whole' | 'small' | 'none';
  covers?: true;
  /** If the product is out of stock, a note on the picture says so. */
  showsStock?: true;
}

const inList: Look = { style: 'frame', showsStock: true };
const looks: Readonly<Record<string, Look>> = {
  'products/product_list': inList,
  'products/cart': inList,
  'thumbnail_gallery/product_list': inList,
  'thumbnail_gallery/cart': inList,
  'fakeProduct/product_list': { style: 'frame' },
  'welcome/welcome': { style: 'none' },
  'products/horizontal_list': { style: 'wide' },
  'product/product_item': { style: 'whole' },
  'products/custom_list_carousel': { style: 'small', covers: true },
};

/** The addresses of pictures that have loaded once. They need no loader when a list draws them again. */
const seen = new Set<string>();

/** The picture of a product. If it is missing, the brand's picture is shown, or else the app's own picture. */
export const ImageThumbnail = memo(
  ({
    type,
    section,
    image = '',
    brand_image = '',
    isSKUOutOfStock = false,
    customStyles,
    defaultImg = imageAssetNames.UNAVAILABLE_SKU,
    loaderSize = 67,
    customLoaderStyles,
  }: ImageThumbnailProps) => {
    const styles = useStyles();
    const { sku, brand } = imageHttpURLChecker({ image, brand_image });
    const choices = [image && sku, brand_image && brand].filter((uri) => uri && !isInValidImageUrl({ uri }));
    // How many of the pictures in `choices` have failed to load.
    const [failed, setFailed] = useState({ sku, count: 0 });
    useEffect(
      () => (failed.count ? onConnectionBack(() => setFailed({ sku: failed.sku, count: 0 })) : undefined),
      [failed],
    );
    const uri = choices[failed.sku === sku ? failed.count : 0];
    const [hasLoaded, setHasLoaded] = useState(!!uri && seen.has(uri));
    const isLoading = !!uri && !hasLoaded;
    usePictureWait(isLoading, () => setHasLoaded(true));
    const look = looks[`${type}/${section}`];
    if (!look) return null;
    return (
      <View style={[look.style !== 'none' && styles[look.style], customStyles as StyleProp<ViewStyle>, styles.clipped]}>
        {look.style === 'wide' || look.style === 'whole' ? <View style={styles.shelf} /> : null}
        <ZTImage
          key={uri}
          isFastImage
          source={uri ? { uri } : null}
          imageFile={defaultImg}
          customStyles={styles.picture}
          resizeMode={look.covers ? 'cover' : 'contain'}
          onLoad={() => uri && seen.add(uri)}
          onLoadEnd={() => setHasLoaded(true)}
          onError={() => {
            if (uri) setFailed({ sku, count: choices.indexOf(uri) + 1 });
          }}
        />
        {isLoading ? (
          <LongWait>
            <ZTLoader loadingText="" size={loaderSize} containerStyles={[styles.over, customLoaderStyles]} />
          </LongWait>
        ) : null}
        {look.showsStock && isSKUOutOfStock && !isLoading ? (
          <View style={[styles.over, styles.restocking]}>
            <Text style={styles.restockingText} maxFontSizeMultiplier={1}>
              {texts.RESTOCKING}
            </Text>
          </View>
        ) : null}
      </View>
    );
  },
  (before, after) =>
    before.image === after.image &&
    before.brand_image === after.brand_image &&
    before.isSKUOutOfStock === after.isSKUOutOfStock,
);

const useStyles = createStyles((theme) => ({
  frame: {
    width: 67,
    height: 67,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  // The pictures show each product on a shelf. `wide` and `shelf` continue this background on both sides of the
  // picture, because the picture is narrower than its frame.
  wide: { width: '100%', height: 72, backgroundColor: '#F5F1EC' },
  shelf: { position: 'absolute', bottom: 0, width: '100%', height: '23%', backgroundColor: '#E8E1D9' },
  whole: { width: '100%', height: '100%', backgroundColor: '#F5F1EC' },
  small: { width: 36, height: 36 },
  clipped: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  over: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: 'transparent' },
  restocking: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.overlay60 },
  // The English text is one long word that just fits into the smallest pictures. The Filipino text takes two lines.
  restockingText: {
    maxWidth: 62,
    ...Typography.semiBoldText,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    color: theme.colorBGTextHigh,
  },
}));
