import { useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { QuickAddToCartUI, type QuickAddToCartUIProps } from '@/cart/components/quickAdd/QuickAddToCartUI';
import type { BottomSheet } from '@/ui/components/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/components/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/components/ZTBottomSheet';

interface QuickAddSheetProps extends QuickAddToCartUIProps {
  /** How many packs there are to choose from. */
  rows: number;
  /** The sheet has gone. */
  onGone: () => void;
}

/** The sheet in which the quantities of a product are chosen. It opens as soon as it is drawn. */
export const QuickAddSheet = ({ rows, onGone, onClose, ...content }: QuickAddSheetProps) => {
  const sheet = useRef<BottomSheet>(null);
  const { height } = useWindowDimensions();
  useEffect(() => showBottomSheetByRef(sheet), []);
  return (
    <ZTBottomSheet
      ref={sheet}
      maxHeight={Math.min(height * 0.85, 220 + rows * 150)}
      onVisibilityUpdateCallback={onGone}
    >
      <QuickAddToCartUI
        {...content}
        onClose={(saved) => {
          onClose?.(saved);
          closeBottomSheetByRef(sheet);
        }}
      />
    </ZTBottomSheet>
  );
};
