import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { Price } from '@/catalog/components/price/Price';
import type { CartProductEntry } from '@/contract/records/cart';
import { withWholeSizes } from '@/core/textHelpers';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ItemInCartProps {
  item: CartProductEntry;
  amountStyles?: StyleProp<TextStyle>;
}

/** One line of an order that is placed. */
export const ItemInCart = ({ item: { quantity, productInfo }, amountStyles }: ItemInCartProps) => {
  const styles = useStyles();
  const { trade_name, display_name = '', format = '', image, brand_image } = productInfo;
  return (
    <View style={styles.line}>
      <ImageThumbnail
        type="products"
        section="cart"
        image={image}
        brand_image={brand_image}
        customStyles={styles.picture}
      />
      <View style={styles.words}>
        <Text style={styles.name} numberOfLines={2}>
          {withWholeSizes(trade_name || display_name)}
        </Text>
        <Text style={styles.note}>{`${quantity} × ${format}`}</Text>
      </View>
      <Price
        product={{ ...productInfo, quantity }}
        multiplyQuantity
        showSlashedPrice={false}
        priceTextStyle={[styles.price, amountStyles]}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  line: { ...Containers.rowStartCenter, gap: 12, paddingVertical: 8 },
  picture: { width: 44, height: 44, borderRadius: 8 },
  words: { flex: 1 },
  name: { ...Typography.titleText, fontSize: 13, lineHeight: 18, color: theme.textHigh },
  note: { ...Typography.regularText, fontSize: 11, lineHeight: 16, color: theme.textLow },
  price: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 18, textAlign: 'right', color: theme.textHigh },
}));
