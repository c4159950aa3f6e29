import { Text, View } from 'react-native';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { withoutSize } from '@/core/values/textHelpers';
import { returnTexts as texts } from '@/orders/returnTexts';
import type { ReturnEntry } from '@/orders/routes';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** A product that the store returns, and its quantity. */
export const ItemsToReturn = ({ item: { productInfo } }: { item: ReturnEntry }) => {
  const styles = useStyles();
  const { image = '', brand_image = '', display_name = '', size = '', quantity = 0 } = productInfo;
  return (
    <View style={styles.row}>
      <ImageThumbnail
        type="products"
        section="cart"
        image={image}
        brand_image={brand_image}
        customStyles={styles.picture}
        loaderSize={24}
      />
      <View style={styles.words}>
        <Text style={styles.name}>{withoutSize(display_name, size)}</Text>
        {size ? <Text style={styles.size}>{size}</Text> : null}
      </View>
      <Text style={styles.name}>{`${texts.X_CAPITALIZE} ${quantity}`}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowStartCenter,
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 14,
    backgroundColor: theme.sectionBodyBackground,
  },
  picture: { width: 56, height: 56, borderWidth: 1, borderRadius: 2, borderColor: theme.borderTertiary },
  words: { flex: 1 },
  name: { ...Typography.boldText, ...TextSize.text, color: theme.textHigh },
  size: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
}));
