import { useRef, useState } from 'react';
import { save_suki } from '@/analytics/events/customers';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { TransactionBookType } from '@/contract/eServices';
import { storageKeys } from '@/contract/names/storageKeys';
import type { PaymentInProgress } from '@/contract/records/payment';
import { appEventChannels, emitAppEvent } from '@/core/events';
import { prefixMobileNumberWith0 } from '@/core/values/mobileNumbers';
import { useAddSukiTransaction } from '@/eservices/requests/book';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';

interface Offer {
  purchase: PaymentInProgress;
  eServiceType: string;
  screen: string;
}

/** After a sale of load, saves the customer in the customers' book, if the owner wants that. */
export const useSaveSuki = ({ purchase, eServiceType, screen }: Offer) => {
  const sheetRef = useRef<BottomSheet>(null);
  const [isSaved, setSaved] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const [error, setError] = useState<string>();
  const open = () => {
    setTTIStartTime({ key: storageKeys.TTI_SHOW_ADD_SUKI_BTM_SHEET });
    setOpen(true);
    showBottomSheetByRef(sheetRef);
  };

  const { runAddSukiTransaction, loadingAddSukiTransaction } = useAddSukiTransaction({
    onCompleted: () => {
      callTTIEvent({
        current_screen_name: screen,
        componentName: ttiComponentNames.SAVE_SUKI,
        startTimeToInteractionKey: storageKeys.TTI_ADD_SUKI,
        shouldRemoveTTIKey: true,
      });
      save_suki({ parameters: { use_case: eServiceType, current_screen_name: screenHistory().currentScreen } });
      setSaved(true);
      closeBottomSheetByRef(sheetRef);
      emitAppEvent(appEventChannels.ON_REFRESH_GET_SUKI_LIST);
    },
    onError: ({ message }) => setError(message),
  });

  const { inputNumber = '', selectedMerchant, name } = purchase;
  const onPressAddSuki = (first_name: string) => {
    setError(undefined);
    setTTIStartTime({ key: storageKeys.TTI_ADD_SUKI });
    runAddSukiTransaction({
      key: inputNumber,
      sukiDetails: { first_name, last_name: '', mobile_number: prefixMobileNumberWith0(inputNumber) },
      service: { merchant_id: String(selectedMerchant?.id ?? ''), name, type: TransactionBookType.TELCO_BOOK },
    });
  };
  return {
    isSaved,
    isOpen,
    open,
    sheet: {
      sheetRef,
      onClosed: () => setOpen(false),
      eServiceType,
      onPressAddSuki,
      error,
      mobileNumber: inputNumber,
      current_screen_name: screen,
      isSaving: loadingAddSukiTransaction,
    },
  };
};
