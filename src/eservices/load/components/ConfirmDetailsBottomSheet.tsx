import { type RefObject, useEffect, useRef } from 'react';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import type { PaymentInProgress } from '@/contract/records/payment';
import { isDigital, isWallets } from '@/core/eServices/serviceTests';
import { ConfirmSaleSheet } from '@/eservices/components/ConfirmSaleSheet';
import { loadTexts as texts } from '@/eservices/load/texts';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { SaleDetails } from './SaleDetails';

interface ConfirmDetailsBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  selectedLoadData: PaymentInProgress;
  handleConfirmButton?: () => void;
  handleEditButton?: () => void;
  handleBottomSheetClose?: () => void;
  /** The screen's name in events. `popUpName` is the name of this sheet. */
  screeName?: string;
  popUpName?: string;
  /** The time when the screen was opened, in seconds. */
  ttiTimeStart?: number;
  bottomSheetId?: string;
}

/** The height of the sheet. A cash-in needs less space, because it has only two lines. */
const heightOf = (eService: string) => (isWallets(eService) ? 360 : 500);

/** Shows what is sold, to whom and for how much, before it is paid. The screen has to close the sheet. */
export const ConfirmDetailsBottomSheet = ({
  sheetRef,
  selectedLoadData,
  handleConfirmButton,
  handleEditButton,
  handleBottomSheetClose = () => {},
  screeName = '',
  popUpName = '',
  ttiTimeStart = 0,
  bottomSheetId = '',
}: ConfirmDetailsBottomSheetProps) => {
  const { eService = '', selectedMerchant } = selectedLoadData;
  const isReported = useRef(false);
  useEffect(() => {
    if (isReported.current) return;
    isReported.current = true;
    const provider = isDigital(eService)
      ? selectedMerchant?.name
      : selectedMerchant?.key || selectedMerchant?.wallet_id;
    callTTIEvent({
      current_screen_name: screeName,
      componentName: ttiComponentNames.CONFIRM_SKU_DETAILS_ACTIVITY.confirmEServicSKUDetails,
      startTime: ttiTimeStart,
      previousScreenName: screenHistory().currentScreen,
      service: eService,
      provider: provider ?? '',
      popup_name: popUpName,
    });
  }, []);
  return (
    <ConfirmSaleSheet
      sheetRef={sheetRef}
      height={heightOf(eService)}
      title={texts.CONFIRM_DETAILS}
      renderContent={() => (
        <SaleDetails purchase={selectedLoadData} testID={`${bottomSheetId}-BOTTOM_SHEET_CONTAINER`} />
      )}
      confirm={texts.CONFIRM}
      onConfirm={handleConfirmButton}
      edit={texts.EDIT_DETAILS}
      onEdit={handleEditButton}
      onClose={handleBottomSheetClose}
      testID={bottomSheetId}
    />
  );
};
