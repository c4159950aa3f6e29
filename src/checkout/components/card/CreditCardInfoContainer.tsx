import { type RefObject, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { ZTModal } from '@/ui/modals/ZTModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { createStyles } from '@/ui/theme/createStyles';
import { CreditCardFAQs } from './CreditCardFAQs';

const leastHeight = 300;

const FAQSheet = ({ sheetRef }: { sheetRef: RefObject<BottomSheet | null> }) => {
  const [maxHeight, setMaxHeight] = useState(leastHeight);
  const isShown = useRef(false);
  useEffect(() => {
    if (maxHeight > leastHeight && isShown.current) showBottomSheetByRef(sheetRef);
  }, [maxHeight, sheetRef]);
  return (
    <ZTBottomSheet
      ref={sheetRef}
      maxHeight={maxHeight}
      keepsHeight
      isDraggable={false}
      hasDraggableIcon={false}
      closeButtonID="credit-card-faqs-bottom-sheet-close-button"
      onVisibilityUpdateCallback={() => {
        isShown.current = false;
      }}
    >
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          isShown.current = true;
          if (Math.abs(layout.height - maxHeight) > 20) setMaxHeight(layout.height);
        }}
      >
        <CreditCardFAQs isBottomSheet setOpen={(isOpen) => isOpen || closeBottomSheetByRef(sheetRef)} />
      </View>
    </ZTBottomSheet>
  );
};

type CreditCardInfoContainerProps =
  | { isBottomSheet: true; sheetRef: RefObject<BottomSheet | null> }
  | { isBottomSheet?: false; open: boolean; setOpen: (isOpen: boolean) => void };

/** Shows common questions about cards, either in a sheet that the caller opens by its ref, or in a dialog. */
export const CreditCardInfoContainer = (props: CreditCardInfoContainerProps) => {
  const styles = useStyles();
  if (props.isBottomSheet) return <FAQSheet sheetRef={props.sheetRef} />;
  const { open, setOpen } = props;
  const close = () => setOpen(false);
  return (
    <ZTModal isVisible={open} hasContainer containerStyles={styles.card} onCloseModal={close}>
      <CreditCardFAQs setOpen={setOpen} />
    </ZTModal>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    width: '85%',
    maxWidth: 420,
    maxHeight: '90%',
    marginHorizontal: 0,
    borderWidth: 1,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.surface,
  },
}));
