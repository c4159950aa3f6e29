import { getCurrentTime } from '@/analytics/timing';
import type { ServiceOutcome } from '@/contract/records/eServicePayment';
import type { PaymentInProgress } from '@/contract/records/payment';
import type { ResponseUrls } from '@/contract/records/topUp';
import { isLedra, isTelco, isWallets } from '@/core/eServices/serviceTests';
import { navigate } from '@/core/navigation';
import type { Screens } from '@/core/routes';
import { read } from '@/core/state/store';
import { prefixMobileNumberWith0 } from '@/core/values/mobileNumbers';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import { customerOf } from '@/eservices/rules/paidService';
import { isResultInFront } from '@/services/payments/unreadResults';
import { isValidMobileNumber } from '@/storetools/rules/customers/contactNumbers';
import { getSukiByContactNumberAndServiceType } from '@/storetools/rules/customers/sukiList';
import { sukiCustomersSlice } from '@/storetools/state/sukiCustomersSlice';

/** True if load was sold to a mobile number that isn't in the customers' book yet. */
const isNewCustomer = (eServiceType: string, { inputNumber = '', selectedMerchant }: PaymentInProgress) =>
  isTelco(eServiceType) &&
  isValidMobileNumber(inputNumber, 10) &&
  toBoolean(selectedMerchant?.is_mobile_number ?? true) &&
  !getSukiByContactNumberAndServiceType(read(sukiCustomersSlice.selectors.sukis), prefixMobileNumberWith0(inputNumber));

/** The fields of a result that come from the purchase, and not from the service's answer. */
const describePurchase = (eServiceType: string, purchase: PaymentInProgress, totalAmount?: number): ServiceOutcome => {
  if (isWallets(eServiceType)) {
    return { customer_number: customerOf(purchase), amount: purchase.amountInfo?.principalAmount };
  }
  if (!isLedra(eServiceType)) return { notASukiCustomer: isNewCustomer(eServiceType, purchase) };
  const { billId, paymentMethod } = purchase.selectedMerchant ?? {};
  return { billId, paymentMethod, amount: totalAmount };
};

/** The result of a payment, completed with fields of the purchase. */
export const withPurchase = (
  outcome: ServiceOutcome,
  eServiceType: string,
  purchase: PaymentInProgress,
  totalAmount?: number,
) => ({
  ...describePurchase(eServiceType, purchase, totalAmount),
  ...(Object.fromEntries(Object.entries(outcome).filter(([, value]) => value !== undefined)) as ServiceOutcome),
});

/** Opens the bank's own page, on which the owner completes the payment. */
export const openBankPage = (response: ResponseUrls, { status, amount, paymentMethod, billId }: ServiceOutcome) => {
  navigate('App');
  const requestedAmount = toNumber(amount);
  navigate('BankOTPScreen', {
    requestedAmount,
    response,
    bank: '',
    statusInfo: { status, amount: requestedAmount, paymentMethod, billId: toNumber(billId), isSuccessful: true },
    ttiTimeStart: getCurrentTime(),
  });
};

/** Opens the payment page again, because the sum has changed or couldn't be checked. */
export const reopenPaymentPage = () => {
  navigate('App');
  navigate('PaymentDetails');
};

/** Opens the payment page again, and asks the owner to pay without the coupon, because it is no longer valid. */
export const askToPayWithoutCoupon = (isSecondTry: boolean) => {
  if (isSecondTry) navigate('App');
  navigate('PaymentDetails', { showLimitationSheet: true });
};

/**
 * Closes the purchase screens, so that the owner can't pay again there, and opens the result. If the result's screen is
 * already open, it shows the new result.
 */
export const openResult = (params: Screens['TransactionStatusScreen']) => {
  if (!isResultInFront(params.statusInfo?.client_id)) navigate('App');
  navigate('LoadStack', { screen: 'TransactionStatusScreen', params });
};
