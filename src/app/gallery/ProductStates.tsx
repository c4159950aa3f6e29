import { useEffect } from 'react';
import { View } from 'react-native';
import { PRODUCT_SHELF, Product } from '@/catalog/components/card/Product';
import { ContentCardType } from '@/contract/catalog';
import { dispatch } from '@/core/state/store';
import { addToCart, removeFromCart } from '@/goods/state/myCartSlice';
import { changeContentCards } from '@/marketing/state/contentCardsSlice';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';
import { sampleProducts } from './sampleProducts';

const { discounted, withCoins, soldOut, longName, lowInStock, cheaper, dearer } = sampleProducts;
const products = [discounted, withCoins, soldOut, longName, lowInStock, cheaper, dearer];

const box = discounted.wholesaleItems[0]!;
const inCart = { [box.id]: { productInfo: box, quantity: 2, amount: 432, merchant_id: '1', addedAt: 0 } };
const moved = (productId: string, type: string, beforePrice: number) => ({
  id: productId,
  productId,
  type,
  beforePrice,
  header_title: 'Mas mura na ito',
  body_text: 'Hanggang Biyernes lang',
  start_time: '2020-01-01 00:00:00',
  end_time: '2120-01-01 00:00:00',
});

/** Puts a product into the cart, and marks one price as lower and another one as higher than before. */
export const useMovedPrices = () =>
  useEffect(() => {
    dispatch(addToCart(inCart as never));
    dispatch(
      changeContentCards({
        contentCards: [
          moved(cheaper.id, ContentCardType.PRICE_DOWN, 11.5),
          moved(dearer.id, ContentCardType.PRICE_UP, 9),
        ],
      }),
    );
    return () => {
      dispatch(removeFromCart({ productId: box.id }));
      dispatch(changeContentCards({ contentCards: [] }));
    };
  }, []);

/** The card of a product in each of its states, in a wide list and beside the categories. */
export const ProductStates = () => {
  const theme = useTheme();
  useMovedPrices();
  return (
    <>
      <Sample name="Product">
        <View style={{ gap: 8, marginHorizontal: -14, padding: 14, backgroundColor: theme.backgroundColor }}>
          {products.map((product, index) => (
            <Product key={product.id} product={product} index={index} />
          ))}
        </View>
      </Sample>
      <Sample name="Product, beside the categories">
        <View style={{ gap: 8, width: 280, backgroundColor: theme.backgroundColor }}>
          {products.map((product, index) => (
            <Product key={product.id} product={product} index={index} screen={PRODUCT_SHELF} showLowStockNudge />
          ))}
        </View>
      </Sample>
    </>
  );
};
