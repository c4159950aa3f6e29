import { type StyleProp, Text, type TextStyle } from 'react-native';
import { getProductName, withoutSize, withWholeSize } from '@/catalog/rules/getProductName';
import type { ProductRecord } from '@/contract/records/product';
import { createStyles } from '@/ui/theme/createStyles';

interface ProductNameProps {
  product: Partial<ProductRecord>;
  style?: StyleProp<TextStyle>;
}

/** A name in a narrow card. However long it is, the size by which two packs differ can be read. */
export const ProductName = ({ product, style }: ProductNameProps) => {
  const styles = useStyles();
  const { size } = product;
  const whole = getProductName(product);
  const name = withoutSize(whole, size);
  return (
    <>
      <Text style={style} numberOfLines={2}>
        {name === whole ? withWholeSize(name) : name}
      </Text>
      {name === whole ? null : (
        <Text style={[style, styles.size]} numberOfLines={1}>
          {size}
        </Text>
      )}
    </>
  );
};

const useStyles = createStyles((theme) => ({ size: { color: theme.textLow } }));
