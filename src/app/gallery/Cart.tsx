import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { rootReducer, store } from '@/app/store';
import { AddToCartPopUp } from '@/cart/components/AddToCartPopUp';
import { CartButton } from '@/cart/components/cartButton/CartButton';
import { ChangeMerchantModal } from '@/cart/components/dialogs/ChangeMerchantModal';
import { NowInCartModal } from '@/cart/components/dialogs/NowInCartModal';
import { RemoveInCartModal } from '@/cart/components/dialogs/RemoveInCartModal';
import type { ProductRecord } from '@/contract/records/product';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { productQuantitySlice } from '@/goods/state/productQuantitySlice';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';
import { sampleProducts } from './sampleProducts';

/** The app's state just after these products were added to the cart. */
const withCart = (...products: ProductRecord[]) => {
  const objProductList = processAddToCartData({ products });
  return createStore(rootReducer, {
    ...store.getState(),
    [myCartSlice.reducerPath]: { ...myCartSlice.initialState, objProductList },
    [productQuantitySlice.reducerPath]: { showPopUp: true, popUpDetails: Object.values(objProductList) },
  } as never);
};

const { discounted, longName, bundle } = sampleProducts;
const carts = [
  withCart(),
  withCart({ ...discounted, quantity: 2 }),
  withCart({ ...discounted, quantity: 2 }, { ...longName, quantity: 120 }, { ...bundle, quantity: 2 }),
];

const supplier = { name: 'Kanto Supply', minimum_order: 1500, earliest_delivery_day: '2026-12-26' };
const dialogs: Readonly<Record<string, (close: () => void) => ReactNode>> = {
  ChangeMerchantModal: (close) => (
    <ChangeMerchantModal merchant={supplier} onProceedPressed={close} onCloseModal={close} />
  ),
  NowInCartModal: () => (
    <NowInCartModal
      products={[
        { ...discounted, quantity: 2 },
        { ...longName, quantity: 120 },
      ]}
    />
  ),
  RemoveInCartModal: (close) => (
    <RemoveInCartModal title={discounted.display_name ?? ''} clearCartAction={close} onCloseModal={close} />
  ),
};

/** The parts of the cart that show over or beside other screens. */
export const Cart = () => {
  const theme = useTheme();
  const [open, setOpen] = useState('');
  return (
    <>
      <Sample name="CartButton: plain, isOutline, isBigCart, transparent">
        {carts.map((cart, index) => (
          <Provider key={index} store={cart}>
            <View style={{ flexDirection: 'row', gap: 12, backgroundColor: theme.darkHeaderBackground }}>
              <CartButton showCartButton />
              <CartButton showCartButton isOutline />
              <CartButton showCartButton isBigCart cartSize={24} />
              <CartButton transparent />
            </View>
          </Provider>
        ))}
      </Sample>
      <Sample name="ChangeMerchantModal, NowInCartModal, RemoveInCartModal">
        {Object.keys(dialogs).map((name) => (
          <LargeButton key={name} label={name} onPress={() => setOpen(name)} />
        ))}
        {dialogs[open]?.(() => setOpen(''))}
      </Sample>
      <Sample name="AddToCartPopUp">
        <View style={{ height: 280 }}>
          <Provider store={carts[2]!}>
            <AddToCartPopUp />
          </Provider>
        </View>
      </Sample>
    </>
  );
};
