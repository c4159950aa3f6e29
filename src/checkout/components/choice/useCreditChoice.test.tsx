import { act, renderHook } from '@testing-library/react-native';
import { PAYMENT_MODES, PaymentOptionTypes } from '@/checkout/rules/payment/orderPaymentConstants';
import type { SelectedPayment } from '@/contract/records/payment';
import type { CreditOffer } from '@/credit/rules/creditOffer';
import { useCreditChoice } from './useCreditChoice';

jest.mock('@/credit/requests/useGetExpectedBillingDate', () => ({ useBillingDates: () => ({ status: 'loaded' }) }));
jest.mock('@/ui/overlays/bottomSheetHelpers', () => ({
  showBottomSheetByRef: () => {},
  closeBottomSheetByRef: () => {},
}));

test('the owner can choose another plan after going back, and each plan has its own minimum', () => {
  const plans = [
    { credit_service_option_id: 1, min_credit: 100 },
    { credit_service_option_id: 2, min_credit: 500 },
  ];
  const installmentOption = { minMetCreditServiceOptions: plans, ledraMinCredit: 100 };
  const onPay = jest.fn();
  const { result } = renderHook(() =>
    useCreditChoice({
      purchase: {},
      offer: { installmentOption } as unknown as CreditOffer,
      selected: { type: PaymentOptionTypes.LEDRA, mode: PAYMENT_MODES.LEDRA_INSTALLMENTS } as SelectedPayment,
      amount: 1000,
      onPay,
    }),
  );
  const pressPay = () => act(() => result.current.ledraSelectPaymentDate());
  pressPay();
  act(() => result.current.sheet.props.handleNavigation(plans[1]));
  expect(onPay.mock.lastCall[0].requiredLedraOption.ledraMinCredit).toBe(500);
  pressPay();
  expect(onPay).toHaveBeenCalledTimes(1);
});
