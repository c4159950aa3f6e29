import { Text, View } from 'react-native';
import type { ParcelItem } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { getRoundedPrice, numberWithCommas } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { isItemPartOfBundle } from '@/goods/rules/products/items';
import { orderTexts as texts } from '@/orders/orderTexts';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const money = (amount: number) => numberWithCommas(getRoundedPrice(amount));

const widths = { price: 62, quantity: 32, total: 70 };

/** The style of a column with numbers. The column gets wider if the phone's text is larger. */
const column = (name: keyof typeof widths) => ({ width: scaledWithText(widths[name]), textAlign: 'right' }) as const;

export const ItemsHead = () => {
  const styles = useStyles();
  return (
    <View style={[styles.row, styles.head]}>
      <Text style={[styles.label, styles.name]}>{texts.ITEMS}</Text>
      <View style={styles.figures}>
        <Text style={[styles.label, column('price')]}>{texts.PRICE}</Text>
        <Text style={[styles.label, column('quantity')]}>{texts.QTY}</Text>
        <Text style={[styles.label, column('total')]}>{appStrings.TOTAL}</Text>
      </View>
    </View>
  );
};

interface ItemRowProps {
  item: ParcelItem;
  /** True if the item belongs to the bundle above it. */
  isInclusion?: boolean;
  isStrong?: boolean;
}

/** One item of an order, in the columns of the table. */
export const ItemRow = ({ item, isInclusion = false, isStrong = false }: ItemRowProps) => {
  const styles = useStyles();
  const { name = '', quantity = 0, amount } = item;
  const value = toNumber(amount?.value);
  const isFromBundle = !isInclusion && isItemPartOfBundle(item);
  return (
    <View style={styles.row}>
      <Text style={[styles.text, styles.name, styles.ofItem, isStrong && styles.strong]} numberOfLines={2}>
        {isFromBundle ? `${texts.FROM_BUNDLE} ${name}` : name}
      </Text>
      <View style={styles.figures}>
        <Text style={[styles.text, styles.price, column('price')]}>{money(quantity ? value / quantity : 0)}</Text>
        <Text style={[styles.text, column('quantity')]}>{quantity}</Text>
        <Text style={[styles.text, styles.strong, column('total')]}>{money(value)}</Text>
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 6, paddingVertical: 6 },
  head: { paddingTop: 0, borderBottomWidth: 1, borderColor: theme.borderTertiary, marginBottom: 4 },
  label: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textHigh },
  strong: { fontFamily: Typography.semiBoldText.fontFamily },
  name: { flex: 1 },
  /** The item's name needs at least this width. If there is less room beside the numbers, it gets its own line. */
  ofItem: { minWidth: 80 },
  figures: { flexDirection: 'row', gap: 6 },
  price: { color: theme.textLow },
}));
