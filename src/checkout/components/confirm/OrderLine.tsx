import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { texts } from '@/catalog/texts';
import type { ProductRecord } from '@/contract/records/product';
import { withWholeSizes } from '@/core/values/textHelpers';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface OrderLineProps {
  product: ProductRecord;
  name: string;
  /** Shown below the name, with the name of the pack. */
  quantity?: number;
  isSmall?: boolean;
  /** The line's price and coins. */
  children: ReactNode;
}

/** The layout of one product in an order, before and after the order is placed. */
export const OrderLine = ({ product, name, quantity, isSmall, children }: OrderLineProps) => {
  const { image, brand_image, size, format } = product;
  const styles = useStyles();
  return (
    <View style={isSmall ? styles.smallLine : styles.line}>
      <ImageThumbnail
        type="products"
        section="cart"
        image={image}
        brand_image={brand_image}
        customStyles={isSmall ? styles.smallPicture : styles.picture}
      />
      <View style={styles.words}>
        <Text style={[styles.name, isSmall && styles.smallName]}>{withWholeSizes(name, size)}</Text>
        {quantity === undefined ? null : (
          <Text style={styles.note}>{format ? texts.packs(quantity, format) : `× ${quantity}`}</Text>
        )}
      </View>
      <View style={styles.sums}>{children}</View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  line: { ...Containers.rowStartStart, gap: 12, paddingVertical: 6, paddingHorizontal: 14 },
  smallLine: { ...Containers.rowStartCenter, gap: 12, paddingVertical: 8 },
  picture: { width: 56, height: 56, borderRadius: 8 },
  smallPicture: { width: 44, height: 44, borderRadius: 8 },
  words: { flex: 1 },
  name: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  smallName: { ...TextSize.row },
  note: { ...Typography.regularText, ...TextSize.note, marginTop: 2, color: theme.textLow },
  sums: { alignItems: 'flex-end' },
}));
