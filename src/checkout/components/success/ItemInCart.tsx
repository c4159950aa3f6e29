import { Price } from '@/catalog/components/price/Price';
import { OrderLine } from '@/checkout/components/confirm/OrderLine';
import type { CartProductEntry } from '@/contract/records/cart';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** One product of a placed order. Despite its name, this component doesn't show the cart. */
export const ItemInCart = ({ item: { quantity, productInfo } }: { item: CartProductEntry }) => {
  const styles = useStyles();
  const { trade_name, display_name = '' } = productInfo;
  return (
    <OrderLine isSmall product={productInfo} name={trade_name || display_name} quantity={quantity}>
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
