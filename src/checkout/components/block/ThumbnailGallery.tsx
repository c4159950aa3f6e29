import { Text, View } from 'react-native';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { blockTexts as texts } from '@/checkout/blockTexts';
import type { CartProductEntry } from '@/contract/records/cart';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const shown = 5;

interface ThumbnailGalleryProps {
  productList: readonly CartProductEntry[];
  onPressMore: () => void;
}

/**
 * Pictures of the first products in a supplier's cart. If there are more products, their number covers the last
 * picture.
 */
export const ThumbnailGallery = ({ productList, onPressMore }: ThumbnailGalleryProps) => {
  const styles = useStyles();
  const left = productList.length > shown ? productList.length - shown + 1 : 0;
  return (
    <View style={styles.row}>
      {productList.slice(0, shown).map(({ productInfo: { id, image, brand_image } }, index) => (
        <View key={id} style={styles.cell}>
          <ImageThumbnail
            type="thumbnail_gallery"
            section="cart"
            image={image}
            brand_image={brand_image}
            customStyles={styles.picture}
            loaderSize={20}
          />
          {left > 0 && index === shown - 1 && (
            <TouchableOpacity style={styles.more} onPress={onPressMore} activeOpacity={0.8} accessibilityRole="button">
              <Text style={styles.moreText}>{texts.MORE_PRODUCTS(left)}</Text>
            </TouchableOpacity>
          )}
        </View>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1, maxWidth: 52, aspectRatio: 1 },
  picture: { width: '100%', height: '100%', borderWidth: 0 },
  more: {
    ...Containers.columnCenterCenter,
    position: 'absolute',
    inset: 0,
    borderRadius: 8,
    backgroundColor: theme.overlay60,
  },
  moreText: {
    ...Typography.boldText,
    fontSize: 11,
    lineHeight: 14,
    textAlign: 'center',
    color: theme.colorBGTextHigh,
  },
}));
