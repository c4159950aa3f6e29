import { useCallback, useMemo, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import type { ProductRecord } from '@/contract/records/product';
import { ZTImage } from '@/ui/components/ZTImage';
import { PageDots } from '@/ui/lists/PageDots';
import { SnapCarousel } from '@/ui/lists/SnapCarousel';
import { createStyles } from '@/ui/theme/createStyles';

const ownPicture = 'sku_image';
const interval = 4000;

/** The pictures of a product. */
export const ProductBanner = ({ product }: { product: Partial<ProductRecord> }) => {
  const styles = useStyles();
  const { width, height: windowHeight } = useWindowDimensions();
  // Small phones get a lower picture, so that there is room for the packs.
  const height = Math.min(230, Math.round(windowHeight * 0.28));
  const [active, setActive] = useState(0);
  const { image, brand_image, sub_images } = product;
  const slides = useMemo(() => [ownPicture, ...(sub_images ?? [])], [sub_images]);
  const renderItem = useCallback(
    ({ item }: { item: string }) =>
      item === ownPicture ? (
        <View style={[styles.slide, { height }]}>
          <ImageThumbnail type="product" section="product_item" image={image} brand_image={brand_image} />
        </View>
      ) : (
        <ZTImage source={{ uri: item }} resizeMode="cover" customStyles={[styles.slide, { height }]} />
      ),
    [image, brand_image, styles, height],
  );
  if (slides.length === 1) return <View style={[styles.banner, { height }]}>{renderItem({ item: ownPicture })}</View>;
  return (
    <View style={[styles.banner, { height }]}>
      <SnapCarousel
        data={slides}
        renderItem={renderItem}
        onSnap={setActive}
        autoplayInterval={interval}
        style={{ width }}
        testID="sku-list"
      />
      <PageDots
        count={slides.length}
        active={active}
        style={styles.dots}
        dotStyle={styles.dot}
        activeDotStyle={styles.activeDot}
        inactiveOpacity={0.4}
        inactiveScale={0.8}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  banner: { backgroundColor: theme.colorBGTextHigh },
  slide: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  dots: { position: 'absolute', right: 0, bottom: 10, left: 0 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.lightBGHigh },
  activeDot: { width: 8, backgroundColor: theme.lightBGHigh },
}));
