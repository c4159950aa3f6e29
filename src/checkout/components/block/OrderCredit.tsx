import { useEffect, useRef, useState } from 'react';
import { useEffectEvent } from 'use-effect-event';
import { select_paylater_option } from '@/analytics/events/orders';
import { useCreditChoice } from '@/checkout/components/choice/useCreditChoice';
import { LedraInstallmentSummaryBottomSheet } from '@/checkout/credit/components/LedraInstallmentSummaryBottomSheet';
import { dateTexts } from '@/checkout/dateTexts';
import { paymentTexts } from '@/checkout/paymentTexts';
import { isPaymentUsingLedraInstallments } from '@/checkout/rules/payment/paymentTests';
import { ButtonNames } from '@/contract/names/buttonNames';
import { PAYMENT_OPTIONS } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { PaymentInProgress, SelectedPayment } from '@/contract/records/payment';
import type { CreditOffer } from '@/credit/rules/creditOffer';
import { installmentPlan } from '@/credit/rules/installments';
import { type PayloadChange, resetSelectedPaymentOption } from '@/goods/rules/cart/payloads/checkoutPayloads';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { OrderPaymentsSelectedBottomSheet } from './OrderPaymentsSelectedBottomSheet';

interface OrderCreditProps {
  payload: MerchantOrderPayload;
  /** The order's total without fees. Fees are always paid in cash. */
  due: number;
  offer: CreditOffer;
  /** The kind of credit that the owner picked. */
  selected: SelectedPayment;
  onPayloadChanged: (change: PayloadChange) => void;
  /** Runs if the dates for paying back couldn't be loaded. It lets the owner choose another way to pay. */
  onFailed: () => void;
  /** The parameters that all events about choosing a payment have. */
  reported: object;
}

/** The steps after the owner picks store credit for one supplier's order: choosing a date and an amount, or a plan. */
export const OrderCredit = ({
  payload,
  due,
  offer,
  selected,
  onPayloadChanged,
  onFailed,
  reported,
}: OrderCreditProps) => {
  const date = payload.deliveryDates.find((one) => one.selected);
  const isPlan = isPaymentUsingLedraInstallments(selected.mode);
  const nextSheet = useRef<BottomSheet>(null);
  const [credit, setCredit] = useState<PaymentInProgress>({});
  const [isPlanShown, setPlanShown] = useState(false);
  const { ledraSelectPaymentDate, sheet, isLoading, hasFailed } = useCreditChoice({
    purchase: { selectedDeliveryDate: date?.date },
    offer,
    selected,
    amount: due,
    onPay: (chosen) => {
      setCredit(chosen);
      setPlanShown(isPlan);
      showBottomSheetByRef(nextSheet, 1000);
    },
  });
  const [hasBegun, setBegun] = useState(false);
  const begin = useEffectEvent(() => {
    if (hasBegun) return;
    setBegun(true);
    if (!hasFailed) return ledraSelectPaymentDate();
    Toast({ message: paymentTexts.CREDIT_DATES_NOT_LOADED });
    onFailed();
  });
  // Wait until the dates are loaded, because the next sheet shows when the owner has to pay the credit back.
  useEffect(() => {
    if (!isLoading) begin();
  }, [isLoading]);

  const accept = (amount: number) => {
    const { id = PAYMENT_OPTIONS.REGULAR_LEDRA, title } = selected;
    const { selectedCreditOption: option = {} } = credit;
    const { credit_service_option_id: optionId } = option;
    const { fee: creditFee, dueOnDelivery } = installmentPlan({ amount, option });
    select_paylater_option({
      parameters: {
        ...reported,
        'Amount Used': amount,
        'Button Name': ButtonNames.CONFIRM_PAYMENT,
        'Ledra option': title,
        [isPlan ? 'installment_option_id' : 'regular_option_id']: optionId,
      },
    });
    onPayloadChanged({
      ...resetSelectedPaymentOption({ merchant_id: payload.merchant_id }),
      payment_option_id: Number(id) as MerchantOrderPayload['payment_option_id'],
      credits_to_use: amount,
      creditFee,
      credit_service_option_id: String(optionId ?? ''),
      dueOnDelivery,
    });
  };

  return (
    <>
      <LoadingModal
        show={isLoading && !hasBegun}
        message={dateTexts.CHECKING_AVAIL_PAYMENT_OPTIONS}
        // If the owner closes this message, `hasBegun` becomes true. Then `begin` does nothing when the dates have
        // loaded, so no sheet opens.
        onCloseModal={() => setBegun(true)}
      />
      {sheet}
      {isPlan ? (
        <LedraInstallmentSummaryBottomSheet
          sheetRef={nextSheet}
          paymentOption={{ ...selected, selectedCreditOption: credit.selectedCreditOption }}
          amount={due}
          creditServiceKey={offer.creditServiceKey}
          selectedDeliveryDate={date}
          onProceed={({ amount }) => accept(amount)}
          isVisible={isPlanShown}
          setVisible={setPlanShown}
        />
      ) : (
        <OrderPaymentsSelectedBottomSheet
          sheetRef={nextSheet}
          due={due}
          credit={credit}
          merchantImage={String(payload.image ?? '')}
          changeSelectedPaymentOption={accept}
        />
      )}
    </>
  );
};
