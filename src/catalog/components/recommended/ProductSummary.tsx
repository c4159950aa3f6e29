import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { ProductName } from '@/catalog/components/pieces/ProductName';
import { Price } from '@/catalog/components/price/Price';
import { texts } from '@/catalog/texts';
import type { ProductRecord } from '@/contract/records/product';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ProductSummaryProps {
  product: ProductRecord;
  pictureSize: number;
  /** Shown below the price. */
  children?: ReactNode;
}

/** The picture, the name and the price of a recommended product, in a row. */
export const ProductSummary = ({ product, pictureSize, children }: ProductSummaryProps) => {
  const styles = useStyles();
  return (
    <>
      <ImageThumbnail
        type="products"
        section="product_list"
        image={product.image}
        brand_image={product.brand_image}
        customStyles={{ width: pictureSize, height: pictureSize }}
      />
      <View style={styles.words}>
        <ProductName product={product} style={styles.name} lines={3} />
        <Price
          product={product}
          format={product.format}
          formatPrefix={texts.PER}
          priceTextStyle={styles.price}
          formatStyle={styles.format}
          containerStyle={styles.prices}
        />
        {children}
      </View>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  words: { flex: 1, alignItems: 'flex-start', gap: 2 },
  name: { ...Typography.titleText, ...TextSize.row, color: theme.textHigh },
  // When a discount loads, the old price appears next to the new one, so that no line is added.
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  price: { ...Typography.boldText, ...TextSize.row, color: theme.primaryBase },
  format: { ...Typography.regularText, ...TextSize.note, width: '100%', color: theme.textLow },
}));
