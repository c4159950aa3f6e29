import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { view_popup } from '@/analytics/events/popups';
import { DiscoveryItemSku } from '@/catalog/components/bundle/DiscoveryItemSku';
import { useDiscoveryProducts } from '@/catalog/components/bundle/useDiscoveryProducts';
import { QuickAddToCartUI, type QuickAddToCartUIProps } from '@/catalog/components/quickAdd/QuickAddToCartUI';
import { popUpNames } from '@/contract/names/analyticsNames';
import type { CartEntries } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { DripQuestionBottomSheet } from '@/messages/components/questions/DripQuestionBottomSheet';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';

interface QuickAddProps extends Omit<QuickAddToCartUIProps, 'onClose' | 'isDiscoveryItem' | 'isUptradeAvailable'> {
  /** The number of packs that the owner can choose from. */
  rows: number;
  onClosed: () => void;
  /** Runs when everything has closed: the sheet, and the question or offer that can follow it. */
  onDone: () => void;
}

/** The sheet for choosing the quantities of a product, and the question or offer after it. It opens when rendered. */
export const QuickAdd = ({ rows, onClosed, onDone, ...content }: QuickAddProps) => {
  const { product, current_screen_name } = content;
  const sheet = useRef<BottomSheet>(null);
  const saved = useRef<CartEntries>(undefined);
  const question = useRef<BottomSheet>(null);
  const [isOffering, setIsOffering] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  /** The products that go into the cart after the owner has answered the question. */
  const [held, setHeld] = useState<readonly ProductRecord[]>();
  const { height } = useWindowDimensions();
  const { isDiscoveryItem, discoveryProducts, hasBundle } = useDiscoveryProducts(product);
  const isOfferable = discoveryProducts.length > 0 && !hasBundle;
  useEffect(() => showBottomSheetByRef(sheet), []);
  useEffect(() => {
    if (isAsking) showBottomSheetByRef(question);
  }, [isAsking]);

  const onOpenDripQ = () => {
    const popup_name = popUpNames.Unlock7AMDeals;
    view_popup({ parameters: { popup_name, is_7am_deals: 1, current_screen_name } });
  };
  const finish = () => {
    onClosed();
    if (held) setIsAsking(true);
    else if (Object.keys(saved.current ?? {}).length && isOfferable) setIsOffering(true);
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
          isUptradeAvailable={isOfferable}
          handleSelectedProducts={setHeld}
          onOpenDripQ={onOpenDripQ}
          onClose={(entries) => {
            saved.current = entries;
            closeBottomSheetByRef(sheet);
          }}
        />
      </ZTBottomSheet>
      {isAsking ? <DripQuestionBottomSheet ref={question} selectedProducts={held} onClosed={onDone} /> : null}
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
