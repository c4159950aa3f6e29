import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import type { ProductRecord } from '@/contract/records/product';
import { withoutSize, withSize, withWholeSizes } from '@/core/values/textHelpers';
import { getProductName } from '@/goods/rules/products/getProductName';
import { lineLimit } from '@/ui/styles/dimensions';
import { createStyles } from '@/ui/theme/createStyles';

interface ProductNameProps {
  product: Partial<ProductRecord>;
  style?: StyleProp<TextStyle>;
  /** Shows the size next to the name, not below it. */
  isOneLine?: boolean;
  /** The largest number of lines for the name. If the phone shows larger letters, the name can take more lines. */
  lines?: number;
}

/** A product's name where there is little room. Two products may differ only in size, so the size is never cut off. */
export const ProductName = ({ product, style, isOneLine = false, lines = isOneLine ? 1 : 2 }: ProductNameProps) => {
  const styles = useStyles();
  const { size } = product;
  const name = withoutSize(getProductName(product), size);
  const isSizeApart = withSize(name, size) !== name;
  const words = (
    <>
      <Text style={[style, isOneLine && styles.shrinking]} numberOfLines={isOneLine ? lines : lineLimit(lines)}>
        {withWholeSizes(name)}
      </Text>
      {isSizeApart ? (
        <Text style={[style, isOneLine ? styles.whole : styles.size]} numberOfLines={1}>
          {size}
        </Text>
      ) : null}
    </>
  );
  return isOneLine ? <View style={styles.line}>{words}</View> : words;
};

const useStyles = createStyles((theme) => ({
  size: { color: theme.textLow },
  line: { flexDirection: 'row', gap: 4 },
  shrinking: { flexShrink: 1 },
  whole: { flexShrink: 0 },
}));
