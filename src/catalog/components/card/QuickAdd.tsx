import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { DiscoveryItemSku } from '@/cart/components/bundle/DiscoveryItemSku';
import { useDiscoveryProducts } from '@/cart/components/bundle/useDiscoveryProducts';
import { QuickAddToCartUI, type QuickAddToCartUIProps } from '@/cart/components/quickAdd/QuickAddToCartUI';
import type { CartEntries } from '@/cart/state/myCartSlice';
import type { BottomSheet } from '@/ui/components/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/components/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/components/ZTBottomSheet';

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
    if (Object.keys(saved.current ?? {}).length && discoveryProducts.length) setIsOffering(true);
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
