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
import { toNumber } from '@/core/values/numbers';
import { useBillingDates } from '@/credit/requests/useGetExpectedBillingDate';
import { getBillingDateByServiceId } from '@/credit/rules/bills';
import type { CreditOffer } from '@/credit/rules/creditOffer';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';

type Option = Partial<CreditService>;

interface CreditChoice {
  purchase: PaymentInProgress;
  /** Without an offer, the owner can't choose store credit. */
  offer?: CreditOffer;
  selected?: SelectedPayment;
  amount: number;
  /** Runs when the owner continues with store credit. `credit` contains the chosen option and its terms. */
  onPay: (credit: PaymentInProgress) => void;
}

/** Lets the owner choose how to use store credit: with a date for paying it back, or with a plan. */
export const useCreditChoice = ({ purchase, offer, selected, amount, onPay }: CreditChoice) => {
  const { serviceType, selectedDeliveryDate } = purchase;
  const isCredit = isPaymentTypeUsingLedra(selected?.type);
  const isPlan = isPaymentUsingLedraInstallments(selected?.mode);
  const dates = useBillingDates(isCredit && offer?.creditServiceKey, formatDate(selectedDeliveryDate));
  const sheet = useRef<BottomSheet>(null);
  const [confirmed, setConfirmed] = useState<{ ofPlans: boolean; option: Option }>();
  /** The ticked option while the sheet is open. It is empty if the owner has removed the tick. */
  const [ticked, setTicked] = useState<Option>();

  const kind = offer && chosenCreditKind(offer, selected?.mode);
  const options = kind?.minMetCreditServiceOptions ?? [];
  const withDate = (option?: Option): Option => ({
    ...option,
    expected_billing_date:
      getBillingDateByServiceId(dates.data, option?.credit_service_option_id, option)?.expected_billing_date ?? '',
  });
  const usual = options.find(({ is_default }) => is_default) ?? options[0];
  // Look up the confirmed option again. Its cost may have changed, or it may no longer be offered.
  const own = options.find(
    ({ credit_service_option_id: id }) =>
      confirmed?.ofPlans === isPlan && id === confirmed.option.credit_service_option_id,
  );
  const option = withDate(own ?? usual);

  const handleNavigationToLedraPayment = (chosen: Option) =>
    onPay({
      selectedCreditOption: withDate(chosen),
      // The options of one kind can have different minimums.
      requiredLedraOption: { ...kind, ledraMinCredit: toNumber(chosen.min_credit) },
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
    // If the owner pays for a service and has chosen a due date, don't continue yet. The owner must see the fee and
    // press the pay button first.
    if (isPlan || !isEservPayment(serviceType)) handleNavigationToLedraPayment(chosen);
  };

  return {
    isCredit,
    isLoading: isCredit && dates.status === 'loading',
    hasFailed: isCredit && dates.status === 'failed',
    /**
     * Opens the list of options if the owner still has to choose one, and always for plans, because nothing else opens
     * their list. Otherwise, it runs `onPay`.
     */
    ledraSelectPaymentDate: () => {
      if (options.length > 1 && (isPlan || !own)) openSheet();
      else if (option.credit_service_option_id !== undefined) handleNavigationToLedraPayment(option);
    },
    /** The due date, for the row of the chosen kind of credit. */
    dueDate:
      isCredit && !isPlan && option.expected_billing_date ? (
        <View style={styles.dueDate}>
          <DisplayDueDate
            // If there is only one option, show its date without its description, because the row above already shows
            // the description.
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
        feeBase={isEservPayment(serviceType) ? purchase.amountInfo?.principalAmount : undefined}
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
