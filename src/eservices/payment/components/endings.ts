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
import { isValidMobileNumber } from '@/storetools/rules/customers/contactNumbers';
import { getSukiByContactNumberAndServiceType } from '@/storetools/rules/customers/sukiList';
import { sukiCustomersSlice } from '@/storetools/state/sukiCustomersSlice';

/** A mobile number to which load was sold, and that isn't in the customers' book. */
const isNewCustomer = (eServiceType: string, { inputNumber = '', selectedMerchant }: PaymentInProgress) =>
  isTelco(eServiceType) &&
  isValidMobileNumber(inputNumber, 10) &&
  toBoolean(selectedMerchant?.is_mobile_number ?? true) &&
  !getSukiByContactNumberAndServiceType(read(sukiCustomersSlice.selectors.sukis), prefixMobileNumberWith0(inputNumber));

/** What the service's answer doesn't tell. */
const describePurchase = (eServiceType: string, purchase: PaymentInProgress): ServiceOutcome => {
  if (isWallets(eServiceType)) {
    return { customer_number: customerOf(purchase), amount: purchase.amountInfo?.principalAmount };
  }
  if (!isLedra(eServiceType)) return { notASukiCustomer: isNewCustomer(eServiceType, purchase) };
  const { billId, paymentMethod } = purchase.selectedMerchant ?? {};
  return { billId, paymentMethod, amount: purchase.amountInfo?.totalAmount };
};

/** How a payment ended, with what only its purchase tells. */
export const withPurchase = (outcome: ServiceOutcome, eServiceType: string, purchase: PaymentInProgress) => ({
  ...describePurchase(eServiceType, purchase),
  ...(Object.fromEntries(Object.entries(outcome).filter(([, value]) => value !== undefined)) as ServiceOutcome),
});

/** The bank's own page completes the payment. */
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

/** Its sum isn't the one that was agreed to any more, or can't be had: it has to be seen first. */
export const askToPayAnew = () => {
  navigate('App');
  navigate('PaymentDetails');
};

/** The coupon of the purchase doesn't count any more: asks how to pay without it. After a second try, that page is gone. */
export const askWithoutCoupon = (isSecondTry: boolean) => {
  if (isSecondTry) navigate('App');
  navigate('PaymentDetails', { showLimitationSheet: true });
};

/** Nothing of the purchase stays open below, where a press or two would pay it again. */
export const openResult = (params: Screens['TransactionStatusScreen']) => {
  navigate('App');
  navigate('LoadStack', { screen: 'TransactionStatusScreen', params });
};
