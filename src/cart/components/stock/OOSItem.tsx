import { View } from 'react-native';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { ProductName } from '@/catalog/components/pieces/ProductName';
import { iconNames } from '@/contract/names/iconNames';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { getProductName } from '@/goods/rules/products/getProductName';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { scaledWithText } from '@/ui/styles/dimensions';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface OOSItemProps {
  product: ProductRecord;
  onNotify: () => void;
}

/** A sold-out product. With its button, the owner asks for a message when the product is back. */
export const OOSItem = ({ product, onNotify }: OOSItemProps) => {
  const styles = useStyles();
  const { id, image, brand_image } = product;
  return (
    <View style={styles.row}>
      <ImageThumbnail type="products" section="product_list" image={image} brand_image={brand_image} isSKUOutOfStock />
      <View style={styles.words}>
        <ProductName product={product} style={styles.name} />
      </View>
      <ZTButton
        label={appStrings.MESSAGE_ME}
        iconComponent={<FAIcon icon={iconNames.MESSAGES} size={18} color={styles.label.color} />}
        buttonStyles={[styles.button, { width: scaledWithText(84) }]}
        textStyles={styles.label}
        onPress={onNotify}
        accessibilityLabel={`${appStrings.MESSAGE_ME}, ${getProductName(product)}`}
        buttonTestID={`notify-${id}`}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, gap: 12, paddingVertical: 20 },
  words: { flex: 1 },
  name: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  button: {
    flexDirection: 'column',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 64,
    padding: 4,
    borderRadius: 10,
    backgroundColor: theme.highlight,
  },
  label: { ...Typography.semiBoldText, fontSize: 11, lineHeight: 14, textAlign: 'center', color: theme.textHigh },
}));
