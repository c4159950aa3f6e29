import type { Ref } from 'react';
import { appStrings } from '@/core/appStrings';
import { SukiSheetContent } from '@/storetools/components/customers/SukiSheetContent';
import { customerTestIds } from '@/storetools/customerTestIds';
import { customerTexts as texts } from '@/storetools/customerTexts';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';

interface SheetProps {
  ref: Ref<BottomSheet>;
  onPressDiscard: () => void;
  onPressCancel: () => void;
}

const ids = customerTestIds.SUKI_TRANSACTION_DETAILS_SCREEN_TEST_ID;
const id = (part: string) => ids.SUKI_TRANSACTION_DETAILS_PREFIX + part;

/** Despite its name, this sheet shows no details. It asks the owner before unsaved changes are lost. */
export const SukiListaTransactionDetailsBottomSheet = ({ ref, onPressDiscard, onPressCancel }: SheetProps) => (
  <ZTBottomSheet ref={ref} maxHeight={248} hasDraggableIcon>
    <SukiSheetContent
      title={texts.DISCARD_UNSAVED_CHANGES}
      text={texts.CHANGES_TRANSACTION_WILL_NOT_BE_SAVED}
      primary={{ label: texts.DISCARD, onPress: onPressDiscard, buttonTestID: id(ids.DISCARD_BTN) }}
      secondary={{ label: appStrings.CANCEL, onPress: onPressCancel, buttonTestID: id(ids.CANCEL_BTN) }}
    />
  </ZTBottomSheet>
);
