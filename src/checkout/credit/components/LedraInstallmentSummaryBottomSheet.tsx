import type { RefObject } from 'react';
import { useWindowDimensions } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { LedraInstallmentSummaryTexts } from '@/checkout/rules/payment/orderPaymentConstants';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import type { CreditService } from '@/contract/records/credit';
import type { SelectedPayment } from '@/contract/records/payment';
import { formatDate } from '@/core/values/dates';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SheetBar } from '@/ui/overlays/SheetBar';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { LedraInstallment } from './LedraInstallment';
import { useLedraInstallmentSummary } from './useLedraInstallmentSummary';

/** The way to pay that the owner is choosing for one supplier's order, with its plan. */
interface PlannedPayment extends SelectedPayment {
  selectedCreditOption?: Partial<CreditService>;
}

interface LedraInstallmentSummaryBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  paymentOption: PlannedPayment;
  /** The largest part of the order that credit can pay. */
  amount: number;
  creditServiceKey?: string;
  selectedDeliveryDate?: { date?: string };
  /** Runs when the owner chooses the plan. */
  onProceed: (payment: PlannedPayment & { amount: number }) => void;
  /** Runs when the owner closes the sheet without choosing the plan. */
  removeSelectingOption?: () => void;
  isVisible?: boolean;
  setVisible: (isVisible: boolean) => void;
}

/** A sheet with the details of a plan for one supplier's order. It opens over the list of carts. */
export const LedraInstallmentSummaryBottomSheet = ({
  sheetRef,
  paymentOption,
  amount,
  creditServiceKey,
  selectedDeliveryDate,
  onProceed,
  removeSelectingOption,
  isVisible = false,
  setVisible,
}: LedraInstallmentSummaryBottomSheetProps) => {
  const { height } = useWindowDimensions();
  const { selectedCreditOption } = paymentOption;
  const { fetchInstallmentSummary, installmentSchedule, summaryDetails, loader, hasFailed } =
    useLedraInstallmentSummary({
      amount,
      creditServiceKey,
      selectedCreditOption: isVisible ? selectedCreditOption : undefined,
      expectedConfirmationDate: formatDate(selectedDeliveryDate?.date),
    });

  const hide = () => {
    setVisible(!isVisible);
    setTimeout(() => closeBottomSheetByRef(sheetRef), 200);
  };
  const close = () => {
    hide();
    removeSelectingOption?.();
  };
  const use = () => {
    click_button({
      parameters: {
        'Button Name': ButtonNames.USE_INSTALLMENT,
        installment_option_id: selectedCreditOption?.credit_service_option_id ?? '',
        'Amount Due': amount,
        'Bottom Sheet Name': 'LedraInstallmentSummary',
        current_screen_name: screenHistory().currentScreen ?? '',
      },
    });
    onProceed({ ...paymentOption, amount });
    hide();
  };
  return (
    <ZTBottomSheet isBare ref={sheetRef} maxHeight={Math.round(height * 0.85)} onBackgroundClose={close}>
      <SheetBar
        title={LedraInstallmentSummaryTexts.header}
        onClose={close}
        icon={iconNames.ARROW_LEFT}
        testID={LedraInstallmentSummaryTexts.header}
      />
      <LedraInstallment
        summaryDetails={summaryDetails}
        installmentSchedule={installmentSchedule}
        loader={loader}
        hasFailed={hasFailed}
        onTryAgain={fetchInstallmentSummary}
        handleNavigation={use}
      />
    </ZTBottomSheet>
  );
};
