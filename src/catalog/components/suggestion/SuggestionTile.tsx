import { View } from 'react-native';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { ProductName } from '@/catalog/components/pieces/ProductName';
import { Price } from '@/catalog/components/price/Price';
import type { ProductRecord } from '@/contract/records/product';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

export const SuggestionTile = ({ product, onPress }: { product: ProductRecord; onPress: () => void }) => {
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={styles.tile}
      activeOpacity={0.8}
      onPress={onPress}
      accessibilityRole="button"
      {...getID(`suggested-${product.id}`)}
    >
      <ImageThumbnail
        type="products"
        section="horizontal_list"
        image={product.image}
        brand_image={product.brand_image}
        customStyles={styles.picture}
      />
      <View style={styles.words}>
        <ProductName product={product} style={styles.name} />
        <Price
          product={product}
          showSlashedPrice={false}
          priceTextStyle={styles.price}
          centavosStyles={styles.centavos}
        />
      </View>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  tile: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 72 },
  picture: { width: 44, height: 44, borderRadius: 8 },
  words: { flex: 1, alignItems: 'flex-start' },
  name: { ...Typography.regularText, fontSize: 12, lineHeight: 16, color: theme.textHigh },
  price: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  centavos: { fontSize: 10 },
}));
