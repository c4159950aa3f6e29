import { useEffect, useState } from 'react';
import { click_popup_button } from '@/analytics/events/popups';
import { view_screen } from '@/analytics/screenHistory';
import { ItemInCart } from '@/cart/components/lines/ItemInCart';
import { QuickCheckout } from '@/catalog/components/shelf/QuickCheckout';
import { addProductsToCart } from '@/catalog/components/topItems/addTopItems';
import { useEntriesToAdd } from '@/catalog/components/topItems/useEntriesToAdd';
import { getOrderedBefore } from '@/catalog/requests/orderAgain';
import { texts as catalogTexts } from '@/catalog/texts';
import { texts } from '@/catalog/topItemsTexts';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { sum } from '@/core/values/numbers';
import { useLoad } from '@/services/requests/useLoad';
import { Separator } from '@/ui/components/Separator';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { Dialog } from '@/ui/modals/Dialog';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const current_screen_name = screenNames.MyTopItemsActivity;
const popup_name = popUpNames.ADD_MORE_ITEMS;
const none: readonly ProductRecord[] = [];
/** More products would be too many choices for one screen. */
const skuLimit = 30;

const load = async (merchantId: string) => {
  const products = await getOrderedBefore({ merchantId, skuLimit });
  return products.filter(({ isTotalOutOfStock }) => !isTotalOutOfStock);
};

/** The products that the store orders most from a supplier. The owner can put several of them into the cart at once. */
const MyTopItems = ({ route: { params }, navigation }: ScreenProps<'MyTopItems'>) => {
  const merchantId = String(params.merchantId || 'all');
  const loaded = useLoad(() => load(merchantId), merchantId);
  const { list, unchanged, changedIds, chosen, setProductsList, forgetChanges } = useEntriesToAdd(loaded.data ?? none);
  const [isLeaving, setIsLeaving] = useState(false);

  const count = loaded.data?.length;
  useEffect(() => {
    if (count === undefined) return;
    const parameters = { current_screen: current_screen_name, number_of_slots_displayed: count };
    view_screen({ parameters, screenName: current_screen_name });
  }, [count]);

  const tellPressed = (button_name: string) =>
    click_popup_button({ parameters: { current_screen_name, button_name, popup_name } });
  const onPressPageExit = () => {
    setIsLeaving(false);
    navigation.goBack();
    tellPressed(ButtonNames.EXIT_PAGE);
  };
  const add = () => {
    addProductsToCart({ loaded: unchanged(), list, chosenIds: changedIds });
    forgetChanges();
    navigate('Cart', { screen: 'OrderHome' });
  };
  const onAddToCart = () => {
    setIsLeaving(false);
    tellPressed(appStrings.ADD_TO_CART);
    add();
  };
  return (
    <SimpleTemplate
      headerTitle={catalogTexts.MY_TOP_ITEMS}
      onPressBack={() => (chosen.length ? setIsLeaving(true) : navigation.goBack())}
    >
      <LoadedList
        loaded={loaded}
        data={list}
        keyExtractor={({ productInfo }) => productInfo.id}
        renderItem={({ item, index }) => (
          <ItemInCart item={item} index={index} setProductsList={setProductsList} currentScreen={current_screen_name} />
        )}
        ItemSeparatorComponent={Separator}
        empty={<ZTEmptyList title={texts.NO_TOP_ITEMS_YET} message={texts.DITTO_LALABS} />}
        failedText={texts.TOP_ITEMS_NOT_LOADED}
      />
      {list.length ? (
        <QuickCheckout
          isCartBuilderScreen
          screenName={current_screen_name}
          customQuantity={chosen.length}
          subText={texts.CHOSEN}
          price={sum(chosen.map(({ amount }) => amount))}
          isAddToCartBTNDisabled={!chosen.length}
          onPressCheckout={add}
        />
      ) : null}
      <Dialog
        isVisible={isLeaving}
        onCloseModal={() => setIsLeaving(false)}
        title={texts.ADD_MORE_ITEMS}
        message={texts.notAdded(chosen.length)}
        primary={{ label: appStrings.ADD_TO_CART, onPress: onAddToCart }}
        secondary={{ label: appStrings.LEAVE, onPress: onPressPageExit }}
      />
    </SimpleTemplate>
  );
};

export default MyTopItems;
