import { type ReactNode, useEffect, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SheetBar } from '@/ui/overlays/SheetBar';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';

interface DealsSheetProps {
  title: string;
  onClosed: () => void;
  children: (close: () => void) => ReactNode;
}

/** A sheet with deals. It is open as long as it is rendered. */
export const DealsSheet = ({ title, onClosed, children }: DealsSheetProps) => {
  const sheet = useRef<BottomSheet>(null);
  const height = Math.round(useWindowDimensions().height * 0.85);
  useEffect(() => showBottomSheetByRef(sheet), []);
  const close = () => closeBottomSheetByRef(sheet, 100);
  return (
    <ZTBottomSheet isBare ref={sheet} maxHeight={height} onVisibilityUpdateCallback={onClosed}>
      <View style={{ flex: 1, overflow: 'hidden' }}>
        <SheetBar title={title} onClose={close} />
        {children(close)}
      </View>
    </ZTBottomSheet>
  );
};
