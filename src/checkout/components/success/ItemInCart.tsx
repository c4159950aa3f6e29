import { Price } from '@/catalog/components/price/Price';
import { texts } from '@/catalog/texts';
import { OrderLine } from '@/checkout/components/confirm/OrderLine';
import type { CartProductEntry } from '@/contract/records/cart';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** One line of a placed order. */
export const ItemInCart = ({ item: { quantity, productInfo } }: { item: CartProductEntry }) => {
  const styles = useStyles();
  const { trade_name, display_name = '', format = '' } = productInfo;
  return (
    <OrderLine isSmall product={productInfo} name={trade_name || display_name} note={texts.packs(quantity, format)}>
      <Price
        product={{ ...productInfo, quantity }}
        multiplyQuantity
        showSlashedPrice={false}
        priceTextStyle={styles.price}
      />
    </OrderLine>
  );
};

const useStyles = createStyles((theme) => ({
  price: { ...Typography.semiBoldText, ...TextSize.row, textAlign: 'right', color: theme.textHigh },
}));
