import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { click_button, close_popup, view_popup } from '@/analytics/events/popups';
import { stockTexts as texts } from '@/cart/stockTexts';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { NotifyFlash } from '@/catalog/components/notify/NotifyFlash';
import { explainOrSubscribe } from '@/catalog/components/notify/NotifyMe';
import { SubscriptionEducationModal } from '@/catalog/components/notify/SubscriptionEducationModal';
import { useBackInStock } from '@/catalog/requests/useBackInStock';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch, read } from '@/core/state/store';
import { toJSONStringify } from '@/core/values/json';
import { type OutOfStockEntry, outOfStockReport, withOutOfStockMarks } from '@/goods/rules/cart/lines/outOfStock';
import { clearCart } from '@/goods/state/myCartSlice';
import { productsReducers, productsSlice } from '@/goods/state/productsSlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Separator } from '@/ui/components/Separator';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { OOSItem } from './OOSItem';

export const initiateRemoveToCart = (entries: readonly OutOfStockEntry[]) =>
  dispatch(clearCart(entries.map(({ productInfo }) => productInfo.id)));

/** Marks the products in `entries` as sold out, so every screen shows that they can't be ordered. */
export const distributeResolvingOOSType = (entries: readonly OutOfStockEntry[]) =>
  dispatch(productsReducers({ products: withOutOfStockMarks(read(productsSlice.selectors.products), entries) }));

interface OOSItemBottomSheetProps {
  OOSProducts: readonly OutOfStockEntry[];
  merchantId: string;
  /** Runs when the sheet has closed. The caller can then stop rendering it. */
  onClose: () => void;
  /** Runs if the owner wants to order the other goods in the cart. */
  onCheckOut: () => void;
}

const current_screen_name = screenNames.OutOfStock;
const highest = 600;

/**
 * Opens by itself before the checkout, and shows which goods are sold out. Both of its buttons remove these goods from
 * the cart.
 */
export const OOSItemBottomSheet = ({ OOSProducts, merchantId, onClose, onCheckOut }: OOSItemBottomSheetProps) => {
  const styles = useStyles();
  const sheet = useRef<BottomSheet>(null);
  const { navigateToMerchantHome } = useMerchant({ merchant_id: merchantId });
  const { backInStock } = useBackInStock();
  const [isExplained, setIsExplained] = useState(false);
  useEffect(() => {
    const report = outOfStockReport(OOSProducts);
    keyValueStore.set(storageKeys.OOS_PRODUCTS_IN_ZT_CART_PARAMS, toJSONStringify(report));
    showBottomSheetByRef(sheet, 1500);
    view_popup({ parameters: { 'pop Up Name': popUpNames.OutOfStock, current_screen_name, ...report } });
  }, [OOSProducts]);

  const notify = (product_id: string) => {
    click_button({ parameters: { 'Button name': ButtonNames.NOTIFY_ME_BUTTON, product_id, current_screen_name } });
    explainOrSubscribe({ explain: () => setIsExplained(true), subscribe: () => backInStock(product_id) });
  };
  const leave = () => {
    initiateRemoveToCart(OOSProducts);
    distributeResolvingOOSType(OOSProducts);
    close_popup({ parameters: { popup_name: popUpNames.OutOfStock, current_screen_name } });
    onClose();
  };
  const checkOut = () => {
    click_button({ parameters: { 'Button Name': ButtonNames.PROCEED_CHECKOUT, current_screen_name } });
    leave();
    onCheckOut();
  };
  const replace = () => {
    leave();
    navigateToMerchantHome();
  };

  const height = 255 + 100 * OOSProducts.length;
  const isDraggable = height < highest;
  return (
    <ZTBottomSheet
      ref={sheet}
      maxHeight={Math.min(height, highest)}
      isDraggable={isDraggable}
      hasDraggableIcon={isDraggable}
      closeButtonStyle={styles.close}
      onVisibilityUpdateCallback={onClose}
    >
      <View style={styles.content}>
        <Text style={[styles.title, !isDraggable && styles.besideClose]}>{`${texts.HALA_KAKAUBOS_LANG} 😮‍💨`}</Text>
        <Text style={styles.subtitle}>{texts.DON_NOT_WORRY_WE_WILL_FIND_A_WAY}</Text>
        <ZTFlatList
          data={OOSProducts}
          keyExtractor={({ productInfo }) => productInfo.id}
          renderItem={({ item: { productInfo } }) => (
            <OOSItem product={productInfo} onNotify={() => notify(productInfo.id)} />
          )}
          ItemSeparatorComponent={RowSeparator}
          style={styles.list}
        />
        <NotifyFlash />
        <LargeButton label={texts.PROCEED_TO_CHECK_OUT} onPress={checkOut} buttonTestID="oos-proceed" />
        <LargeButton isPlain label={texts.PALITAN_ANG_ITEMS} onPress={replace} buttonTestID="oos-replace" />
      </View>
      <SubscriptionEducationModal isVisible={isExplained} setShowSubscribedModal={setIsExplained} />
    </ZTBottomSheet>
  );
};

const RowSeparator = () => <Separator height={1} marginLeft={0} />;

const useStyles = createStyles((theme) => ({
  content: { flex: 1, paddingTop: 16, paddingBottom: 8, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  besideClose: { paddingRight: 40 },
  close: { left: 'auto', right: 14, top: 20 },
  subtitle: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  list: { flex: 1, marginTop: 4 },
}));
