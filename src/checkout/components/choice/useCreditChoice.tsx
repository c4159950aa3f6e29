import { useRef, useState } from 'react';
import { View } from 'react-native';
import { DisplayDueDate } from '@/checkout/components/details/DisplayDueDate';
import { SelectPaymentDates } from '@/checkout/credit/components/SelectPaymentDates';
import { chosenCreditKind } from '@/checkout/rules/payment/ledraFigures';
import {
  isEservPayment,
  isPaymentTypeUsingLedra,
  isPaymentUsingLedraInstallments,
} from '@/checkout/rules/payment/paymentTests';
import type { CreditService } from '@/contract/records/credit';
import type { PaymentInProgress, SelectedPayment } from '@/contract/records/payment';
import { formatDate } from '@/core/values/dates';
import { useBillingDates } from '@/credit/requests/useGetExpectedBillingDate';
import { getBillingDateByServiceId } from '@/credit/rules/bills';
import type { CreditOffer } from '@/credit/rules/creditOffer';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';

type Option = Partial<CreditService>;

interface CreditChoice {
  purchase: PaymentInProgress;
  /** Without one, store credit can't be chosen. */
  offer?: CreditOffer;
  selected?: SelectedPayment;
  amount: number;
  /** With what the purchase has to know of the credit that pays it. */
  onPay: (credit: PaymentInProgress) => void;
}

/** How the chosen store credit is used: by the day on which it is paid back, or by a plan. */
export const useCreditChoice = ({ purchase, offer, selected, amount, onPay }: CreditChoice) => {
  const { serviceType, selectedDeliveryDate } = purchase;
  const isCredit = isPaymentTypeUsingLedra(selected?.type);
  const isPlan = isPaymentUsingLedraInstallments(selected?.mode);
  const dates = useBillingDates(isCredit && offer?.creditServiceKey, formatDate(selectedDeliveryDate));
  const sheet = useRef<BottomSheet>(null);
  const [confirmed, setConfirmed] = useState<{ ofPlans: boolean; option: Option }>();
  /** While the sheet is open; empty where the owner has taken the tick away. */
  const [ticked, setTicked] = useState<Option>();

  const kind = offer && chosenCreditKind(offer, selected?.mode);
  const options = kind?.minMetCreditServiceOptions ?? [];
  const withDate = (option?: Option): Option => ({
    ...option,
    expected_billing_date:
      getBillingDateByServiceId(dates.data, option?.credit_service_option_id)?.expected_billing_date ?? '',
  });
  const usual = options.find(({ is_default }) => is_default) ?? options[0];
  // What it costs may have changed since it was chosen, and it may be offered no more.
  const own = options.find(
    ({ credit_service_option_id: id }) =>
      confirmed?.ofPlans === isPlan && id === confirmed.option.credit_service_option_id,
  );
  const option = withDate(own ?? usual);

  const handleNavigationToLedraPayment = (chosen: Option) =>
    onPay({
      selectedCreditOption: withDate(chosen),
      requiredLedraOption: kind,
      creditServiceKey: offer?.creditServiceKey,
      dailyLimitInfo: offer?.dailyLimitInfo,
    });
  const openSheet = () => {
    setTicked(option);
    showBottomSheetByRef(sheet);
  };

  const handleSheetNavigation = (chosen: Option) => {
    closeBottomSheetByRef(sheet, 100);
    setTicked(undefined);
    setConfirmed({ ofPlans: isPlan, option: chosen });
    // A service is paid by the button itself, once its summary names the fee. A plan has a summary of its own.
    if (isPlan || !isEservPayment(serviceType)) handleNavigationToLedraPayment(chosen);
  };

  return {
    isCredit,
    isLoading: isCredit && dates.status === 'loading',
    hasFailed: isCredit && dates.status === 'failed',
    /** Asks for the way to use the credit where there are several, else pays. */
    ledraSelectPaymentDate: () => {
      if (options.length > 1 && !own) openSheet();
      else if (option.credit_service_option_id !== undefined) handleNavigationToLedraPayment(option);
    },
    /** Stands in the row of the chosen kind. */
    dueDate:
      isCredit && !isPlan && option.expected_billing_date ? (
        <View style={styles.dueDate}>
          <DisplayDueDate
            // With a single option, the row itself says the rest.
            selectedCreditOption={options.length > 1 ? option : { expected_billing_date: option.expected_billing_date }}
            hasMultipleOptions={options.length > 1}
            handleSelectDatesSheet={openSheet}
          />
        </View>
      ) : null,
    selectedCreditOption: isCredit ? option : undefined,
    sheet: (
      <SelectPaymentDates
        sheetRef={sheet}
        selectedOption={ticked ?? option}
        creditServiceOptions={options}
        expectedBillingDates={dates.data}
        isInstallmentsSheet={isPlan}
        amount={amount}
        handleSelection={setTicked}
        handleBottomSheetClose={() => {
          closeBottomSheetByRef(sheet);
          setTicked(undefined);
        }}
        handleNavigation={handleSheetNavigation}
      />
    ),
  };
};

const styles = { dueDate: { paddingBottom: 12 } };
