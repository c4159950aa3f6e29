import { type ReactNode, useEffect, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { iconNames } from '@/contract/iconNames';
import { ListBoundary } from '@/platform/listBoundary';
import type { BottomSheet } from '@/ui/components/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/components/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/components/ZTBottomSheet';
import { ZTHeader } from '@/ui/components/ZTHeader';

interface DealsSheetProps {
  title: string;
  onClosed: () => void;
  children: (close: () => void) => ReactNode;
}

/** A sheet with deals, open as long as it is drawn. */
export const DealsSheet = ({ title, onClosed, children }: DealsSheetProps) => {
  const sheet = useRef<BottomSheet>(null);
  const height = Math.round(useWindowDimensions().height * 0.85);
  useEffect(() => showBottomSheetByRef(sheet), []);
  const close = () => closeBottomSheetByRef(sheet, 100);
  return (
    <ZTBottomSheet isBare ref={sheet} maxHeight={height} onVisibilityUpdateCallback={onClosed}>
      <View style={{ flex: 1, overflow: 'hidden' }}>
        <ZTHeader
          text={title}
          faIconLeft={iconNames.CLOSE}
          isGoBackAllowed={false}
          onLeftIconPress={close}
          showRightIcon={false}
        />
        <ListBoundary>{children(close)}</ListBoundary>
      </View>
    </ZTBottomSheet>
  );
};
