import { Text, View } from 'react-native';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import type { CartProductEntry } from '@/contract/records/cart';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const most = 4;

/** The pictures of up to four products in the cart, and the number of the other products. */
export const ImagesTile = ({ products = [] }: { products?: readonly CartProductEntry[] }) => {
  const styles = useStyles();
  const others = products.length - most;
  return (
    <View style={styles.tile}>
      {products.slice(0, most).map(({ productInfo: { id, image, brand_image } }, index) => (
        <View key={id}>
          <ImageThumbnail
            type="products"
            section="cart"
            image={image}
            brand_image={brand_image}
            customStyles={styles.picture}
            loaderSize={16}
          />
          {others > 0 && index === most - 1 ? (
            <View style={styles.over}>
              <Text style={styles.others}>{`${others}+`}</Text>
            </View>
          ) : null}
        </View>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  tile: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    gap: 4,
    width: 68,
    height: 68,
    padding: 3,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.borderTertiary,
  },
  picture: { width: 28, height: 28, borderWidth: 0, borderRadius: 4 },
  over: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: theme.overlay60,
  },
  others: { ...Typography.boldText, ...TextSize.note, color: theme.colorBGTextHigh },
}));
