import { type RefObject, useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { blockTexts as texts } from '@/checkout/blockTexts';
import { EnterAmountHeading } from '@/checkout/components/EnterAmountHeading';
import { PAYMENT_MODES } from '@/checkout/rules/payment/orderPaymentConstants';
import { serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import type { PaymentInProgress } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SheetBar } from '@/ui/overlays/SheetBar';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { OrderTotalDisplay } from './OrderTotalDisplay';

interface SelectedPaymentProps {
  sheetRef: RefObject<BottomSheet | null>;
  due: number;
  points?: number;
  /** Set if the owner pays with store credit instead of coins. */
  credit?: PaymentInProgress;
  merchantImage?: string;
  changeSelectedPaymentOption: (amount: number) => void;
}

/** The sheet in which the owner types how much of a balance to use for one supplier's order. */
export const OrderPaymentsSelectedBottomSheet = (props: SelectedPaymentProps) => (
  <ZTBottomSheet isBare ref={props.sheetRef} maxHeight={Math.min(730, Math.round(useWindowDimensions().height * 0.92))}>
    <Content {...props} />
  </ZTBottomSheet>
);

const Content = ({
  sheetRef,
  due,
  points,
  credit,
  merchantImage,
  changeSelectedPaymentOption,
}: SelectedPaymentProps) => {
  const keys = useRef<BottomSheet>(null);
  const [isKeyboardOpen, setKeyboardOpen] = useState(false);
  const handleToggleSheet = (isOpen = true) => {
    if (isOpen) showBottomSheetByRef(keys, 100);
    else closeBottomSheetByRef(keys, 100);
    setKeyboardOpen(isOpen);
  };
  useEffect(() => handleToggleSheet(), []);
  const close = () => closeBottomSheetByRef(sheetRef, 100);
  const accept = (amount: number) => {
    close();
    changeSelectedPaymentOption(amount);
  };
  return (
    <>
      <SheetBar title={`${texts.PAY_WITH} ${credit ? appStrings.LEDRA : appStrings.BRIVO_WALLET}`} onClose={close} />
      <OrderTotalDisplay isBottomSheet amount={due} merchantImage={merchantImage} />
      <EnterAmountHeading
        keyBoardRef={keys}
        handleToggleSheet={handleToggleSheet}
        isKeyboardOpen={isKeyboardOpen}
        onPressProceedButton={accept}
        selectedMode={credit ? PAYMENT_MODES.LEDRA : PAYMENT_MODES.TOKARA}
        totalAmount={due}
        maxLimit={due}
        points={points}
        ledraAmount={credit?.requiredLedraOption?.ledraAmount}
        ledraMinCredit={credit?.requiredLedraOption?.ledraMinCredit}
        hasDailyAvailableLimit={credit?.dailyLimitInfo?.hasDailyLimit}
        selectedCreditOption={credit?.selectedCreditOption}
        serviceType={serviceTypes.MERCHANTS}
      />
    </>
  );
};
