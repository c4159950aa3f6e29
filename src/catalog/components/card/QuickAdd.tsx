import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { DiscoveryItemSku } from '@/cart/components/bundle/DiscoveryItemSku';
import { QuickAddToCartUI, type QuickAddToCartUIProps } from '@/cart/components/quickAdd/QuickAddToCartUI';
import { ADD_TO_CART_UPTRADE_MP_IDS_MAPPING, isItemUptradeBundle } from '@/cart/rules/uptrade';
import { type CartEntries, myCartSlice } from '@/cart/state/myCartSlice';
import { loadProducts } from '@/catalog/requests/loadProducts';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/catalog/rules/productConstants';
import { isOutOfStock } from '@/catalog/rules/products/stock';
import { featureFlagKeys } from '@/contract/featureFlagKeys';
import type { ProductRecord } from '@/contract/records/product';
import { isFlagEnabled } from '@/core/featureFlags';
import { read } from '@/core/store';
import { useLoad } from '@/services/requests/useLoad';
import type { BottomSheet } from '@/ui/components/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/components/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/components/ZTBottomSheet';

/** What goes with a product in a cashback bundle: all of it, or nothing where some of it is out of stock. */
const useDiscoveryProducts = (product: ProductRecord) => {
  const [wanted] = useState(() => {
    const hasBundle = Object.values(read(myCartSlice.selectors.objProductList)).some(({ productInfo }) =>
      isItemUptradeBundle(productInfo),
    );
    const isOffered = isFlagEnabled(featureFlagKeys.IS_ATC_UPTRADE_ENABLED) && !hasBundle;
    return (isOffered && ADD_TO_CART_UPTRADE_MP_IDS_MAPPING[product.mother_product_id ?? '']) || [];
  });
  const { data } = useLoad(
    () => loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.MOTHER_PRODUCT_ID, wanted }),
    wanted.length > 0 && wanted.join(),
  );
  const products = data?.items.filter((item) => item.id !== product.id && !isOutOfStock(item)) ?? [];
  return {
    isDiscoveryItem: wanted.length > 0,
    discoveryProducts: products.length >= wanted.length ? products.slice(0, wanted.length) : [],
  };
};

interface QuickAddProps extends Omit<QuickAddToCartUIProps, 'onClose' | 'isDiscoveryItem'> {
  /** How many packs there are to choose from. */
  rows: number;
  /** The sheet has closed. */
  onClosed: () => void;
  /** Nothing of it is left on the screen. */
  onDone: () => void;
}

/** The sheet in which the quantities of a product are chosen, open as long as it is drawn, and what is offered after it. */
export const QuickAdd = ({ rows, onClosed, onDone, ...content }: QuickAddProps) => {
  const { product, current_screen_name } = content;
  const sheet = useRef<BottomSheet>(null);
  const saved = useRef<CartEntries>(undefined);
  const [isOffering, setIsOffering] = useState(false);
  const { height } = useWindowDimensions();
  const { isDiscoveryItem, discoveryProducts } = useDiscoveryProducts(product);
  useEffect(() => showBottomSheetByRef(sheet), []);

  const finish = () => {
    onClosed();
    if (saved.current?.[product.id] && discoveryProducts.length) setIsOffering(true);
    else onDone();
  };
  return (
    <>
      <ZTBottomSheet
        ref={sheet}
        maxHeight={Math.min(height * 0.85, 220 + rows * 150)}
        onVisibilityUpdateCallback={finish}
      >
        <QuickAddToCartUI
          {...content}
          isDiscoveryItem={isDiscoveryItem}
          onClose={(entries) => {
            saved.current = entries;
            closeBottomSheetByRef(sheet);
          }}
        />
      </ZTBottomSheet>
      {isOffering ? (
        <DiscoveryItemSku
          visible
          product={product}
          discoveryProducts={discoveryProducts}
          screenName={current_screen_name}
          onClose={onDone}
        />
      ) : null}
    </>
  );
};
