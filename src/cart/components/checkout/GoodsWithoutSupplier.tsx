import { Text, View } from 'react-native';
import { screenTexts as texts } from '@/cart/screenTexts';
import type { CartProductEntry } from '@/contract/records/cart';
import { dispatch } from '@/core/state/store';
import { withWholeSizes } from '@/core/values/textHelpers';
import { clearCart } from '@/goods/state/myCartSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/**
 * Products in the cart whose suppliers don't deliver to the store now. The cart's total in the headers still includes
 * them.
 */
export const GoodsWithoutSupplier = ({ goods }: { goods: readonly CartProductEntry[] }) => {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{texts.NOT_DELIVERED_NOW}</Text>
      <Text style={styles.names}>
        {goods
          .map(
            ({ quantity, productInfo: { display_name, size } }) =>
              `${quantity} x ${withWholeSizes(display_name, size)}`,
          )
          .join('\n')}
      </Text>
      <LargeButton
        isPlain
        label={texts.REMOVE_FROM_CART}
        onPress={() => dispatch(clearCart(goods.map(({ productInfo }) => productInfo.id)))}
        buttonTestID="remove-undelivered-btn"
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), gap: 8, padding: 12, paddingBottom: 0, backgroundColor: theme.surface },
  title: { ...Typography.titleText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  names: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
}));
