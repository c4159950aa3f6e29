import { useEffect } from 'react';
import { ItemInCart } from '@/cart/components/lines/ItemInCart';
import { handleViewCustomList } from '@/catalog/components/loading/handleViewCustomList';
import { texts as catalogTexts } from '@/catalog/texts';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { dispatch } from '@/core/state/store';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { validateProductsMinQtyAddToCart } from '@/goods/rules/cart/minimumOrder';
import { againTexts as texts } from '@/orders/againTexts';
import { addAgain } from '@/orders/components/again/addAgain';
import { LeavingQuestion } from '@/orders/components/again/LeavingQuestion';
import { usePreviousProducts } from '@/orders/components/again/usePreviousProducts';
import { handleRepeatOrderRedirection } from '@/orders/state/repeatOrderSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { Separator } from '@/ui/components/Separator';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useKeyboardListener } from '@/ui/hooks/useKeyboardListener';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { ProductTemplate } from '@/ui/templates/ProductTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.PreviouslyOrderedItems;
const none: readonly string[] = [];
const askToLeave = () =>
  dispatch(handleRepeatOrderRedirection({ routeToNavigate: 'Back', showRedirectionModal: true }));

const Line = () => <Separator height={1} marginRight={14} />;

/** The products of an earlier order. The owner chooses some of them, and adds them to the cart together. */
const PreviouslyOrderedItems = ({ route: { params }, navigation }: ScreenProps<'PreviouslyOrderedItems'>) => {
  const styles = useStyles();
  const { productIds = none, merchantId } = params ?? {};
  const { loaded, rows, setRows, removeRow } = usePreviousProducts(productIds);
  const isTyping = useKeyboardListener();
  useBackHandler({ onPressBack: askToLeave });
  useEffect(
    () => handleViewCustomList({ merchantId, params: { customListName: 'RepeatOrder', screenName } }),
    [productIds.join()],
  );

  const data = processAddToCartData({ products: rows.map(({ productInfo }) => productInfo) });
  const chosen = Object.values(data);
  const add = () =>
    addAgain(data, () => {
      dispatch(handleRepeatOrderRedirection({ isRepeatOrderFlow: false }));
      const params = { selectedOrderQuantity: chosen.length, isRepeatOrderFlow: true };
      navigation.replace('Cart', { screen: 'OrderHome', params });
    });
  return (
    <ProductTemplate
      title={texts.PREVIOUSLY_ORDERED}
      screenName={screenName}
      onPressBack={askToLeave}
      cartSize={22}
      cartIconColor={styles.cart.color}
      showChatButton={false}
      showUpdateButton={false}
    >
      <LoadedList
        loaded={loaded}
        data={rows}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <ItemInCart
            item={item}
            index={index}
            setProductsList={setRows}
            removeFromCartAction={removeRow}
            currentScreen={screenName}
          />
        )}
        ItemSeparatorComponent={Line}
        style={styles.list}
        empty={<ZTEmptyList message={texts.NO_PRODUCTS} />}
        failedText={texts.PRODUCTS_NOT_LOADED}
      />
      {!isTyping && (
        <ScreenFoot>
          <LargeButton
            label={catalogTexts.ADD_TO_CART_SMALL}
            isDisabled={!chosen.length || !validateProductsMinQtyAddToCart(chosen)}
            onPress={add}
            buttonTestID="previously-ordered-add-btn"
          />
        </ScreenFoot>
      )}
      <LoadingModal
        show={loaded.status === 'loading'}
        message={appStrings.LOADING_MESSAGE}
        onCloseModal={navigation.goBack}
      />
      <LeavingQuestion navigation={navigation} />
    </ProductTemplate>
  );
};

export default PreviouslyOrderedItems;

const useStyles = createStyles((theme) => ({
  cart: { color: theme.primaryBase },
  list: { backgroundColor: theme.surface },
}));
