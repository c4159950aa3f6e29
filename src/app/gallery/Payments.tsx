import { useEffect, useRef, useState } from 'react';
import { CreditCardInfoContainer } from '@/checkout/components/card/CreditCardInfoContainer';
import { DisplayDueDate } from '@/checkout/components/details/DisplayDueDate';
import { PaymentSummary } from '@/checkout/components/details/PaymentSummary';
import { RebateSummary } from '@/checkout/components/details/RebateSummary';
import { PaymentOptions } from '@/checkout/components/options/PaymentOptions';
import { getLedraOptionProps } from '@/checkout/rules/payment/ledraOptions';
import { PaymentOptionTypes } from '@/checkout/rules/payment/orderPaymentConstants';
import { getPaymentOptions } from '@/checkout/rules/payment/paymentOptions';
import { serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import { startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { LedraCreditTypes, LedraInterestTypes } from '@/contract/credit';
import { PAYMENT_SOURCES } from '@/contract/payments';
import type { SelectedPayment } from '@/contract/records/payment';
import { eServiceTypes } from '@/contract/settings';
import { dispatch } from '@/core/state/store';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Sample } from './Sample';

const amount = 1868;
const kind = {
  ledraAmount: 8000,
  ledraMinCredit: 100,
  creditServiceOptions: [{ type: 'SERVICE', description: 'Bayaran sa loob ng 7 araw' }],
};
const availableLedraOptions = [
  { creditType: LedraCreditTypes.REGULAR },
  { creditType: LedraCreditTypes.INSTALLMENT, description: 'new' },
];
const optionsWith = (kinds: typeof availableLedraOptions, isLedraOptionDisabled = false) =>
  getPaymentOptions({
    serviceType: serviceTypes.MERCHANTS,
    totalAmount: amount,
    availablePaymentOptionTypes: Object.values(PaymentOptionTypes),
    profileProviders: [
      {
        id: 1,
        min: 2000,
        max: 5000,
        providerSource: {
          id: 1,
          is_enabled: true,
          provider: { is_enabled: true },
          source: { name: PAYMENT_SOURCES.CARD, is_enabled: true },
        },
      },
    ],
    tokara: { points: 2480.5, isEnabled: true },
    ledra: getLedraOptionProps({
      isLedraOptionDisabled,
      availableLedraOptions: kinds,
      regularOption: kind,
      installmentOption: kind,
      amount,
    }),
  });
const lists = {
  'Two kinds of credit': optionsWith(availableLedraOptions),
  'One kind': optionsWith(availableLedraOptions.slice(0, 1)),
  'Credit that is blocked': optionsWith(availableLedraOptions.slice(0, 1), true),
};

export const Payments = () => {
  const [selected, setSelected] = useState<SelectedPayment>();
  const questions = useRef<BottomSheet>(null);
  useEffect(() => {
    dispatch(
      startPurchase({
        eService: eServiceTypes.DB_BILLERS,
        amountInfo: { principalAmount: 1000, totalAmount: 1015 },
        selectedMerchant: { billerFee: 15 },
        promoInfo: { campaign: 'Bills', reward_type: 'DISCOUNT', discount: 20, value: '₱20 off sa bill' },
      }),
    );
    return () => void dispatch(startPurchase({}));
  }, []);
  const credit = { credit_interest: 3, interest_type: LedraInterestTypes.PERCENTAGE };
  return (
    <>
      {Object.entries(lists).map(([name, options]) => (
        <Sample key={name} name={name}>
          <PaymentOptions
            options={options}
            selectedId={selected?.id}
            onChangeSelected={setSelected}
            paymentAmount={amount}
          />
        </Sample>
      ))}
      <Sample name="DisplayDueDate">
        <DisplayDueDate
          selectedCreditOption={{ expected_billing_date: '2027-01-05', description: 'Walang fee' }}
          hasMultipleOptions
        />
      </Sample>
      <Sample name="PaymentSummary, RebateSummary">
        <PaymentSummary title="Bill" selectedPayment={selected} selectedCreditOption={credit} />
        <RebateSummary isOptionSelected={selected !== undefined} rebateValue={5} />
      </Sample>
      <Sample name="CreditCardInfoContainer">
        <LargeButton label="CreditCardInfoContainer" onPress={() => showBottomSheetByRef(questions)} />
        <CreditCardInfoContainer isBottomSheet sheetRef={questions} />
      </Sample>
    </>
  );
};
