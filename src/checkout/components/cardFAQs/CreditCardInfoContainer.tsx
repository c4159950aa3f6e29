import { useRef, useState } from 'react';
import { View } from 'react-native';
import type { BottomSheet } from '@/ui/components/BottomSheet';
import { type BottomSheetRef, closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/components/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/components/ZTBottomSheet';
import { ZTModal } from '@/ui/modals/ZTModal';
import { useTheme } from '@/ui/theme/themeContext';
import { CreditCardFAQs } from './CreditCardFAQs';

interface CreditCardInfoContainerProps {
  isBottomSheet?: boolean;
  /** The caller opens the sheet by it. */
  sheetRef?: React.RefObject<BottomSheet | null>;
  /** For the dialog. */
  open?: boolean;
  setOpen?: (isOpen: boolean) => void;
}

const leastHeight = 300;

/** The questions about paying by card, in a sheet or a dialog. */
export const CreditCardInfoContainer = ({ isBottomSheet, ...others }: CreditCardInfoContainerProps) =>
  isBottomSheet ? <InSheet {...others} /> : <InDialog {...others} />;

const InSheet = ({ sheetRef }: CreditCardInfoContainerProps) => {
  const [maxHeight, setMaxHeight] = useState(leastHeight);
  const isOpen = useRef(false);
  const close = () => closeBottomSheetByRef(sheetRef as BottomSheetRef);
  const adjust = (height: number) => {
    if (Math.abs(height - maxHeight) <= 20) return;
    setMaxHeight(height);
    if (height > leastHeight && isOpen.current) showBottomSheetByRef(sheetRef as BottomSheetRef);
  };
  return (
    <ZTBottomSheet
      ref={sheetRef}
      maxHeight={maxHeight}
      isDraggable={false}
      hasDraggableIcon={false}
      closeButtonID="credit-card-faqs-bottom-sheet-close-button"
      onVisibilityUpdateCallback={() => {
        isOpen.current = false;
      }}
    >
      <View
        onLayout={({ nativeEvent }) => {
          isOpen.current = true;
          adjust(nativeEvent.layout.height);
        }}
      >
        <CreditCardFAQs isBottomSheet setOpen={close} />
      </View>
    </ZTBottomSheet>
  );
};

const InDialog = ({ open = false, setOpen }: CreditCardInfoContainerProps) => {
  const close = () => setOpen?.(false);
  return (
    <ZTModal
      isVisible={open}
      hasContainer
      containerStyles={[styles.dialog, { backgroundColor: useTheme().surface }]}
      onCloseModal={close}
      onRequestClose={close}
    >
      <CreditCardFAQs setOpen={close} />
    </ZTModal>
  );
};

const styles = { dialog: { width: '85%' } } as const;
