import type { PaymentInProgress, SelectedPayment } from '@/contract/records/payment';
import { type PaymentOption, type PaymentOptionType, PaymentOptionTypes } from './orderPaymentConstants';
import { serviceTypes } from './paymentServiceConstants';
import { isMerchantsPayment } from './paymentTests';

/** Keeps only the fields that the state and a screen's parameters can store. */
export const getSerializablePayment = (payment: SelectedPayment | PaymentOption): SelectedPayment => {
  const {
    id,
    mode,
    title,
    type,
    subOption,
    paymentProfileId,
    merchantPaymentProfile,
    merchantPaymentProfileID = merchantPaymentProfile?.id,
    defaultMerchantPaymentProfile,
    defaultMerchantPaymentProfileID = defaultMerchantPaymentProfile?.id,
    totalDiscountFromPromo,
    totalRebateFromPromo,
  }: SelectedPayment = payment;
  const fields = {
    id,
    mode,
    title,
    type,
    subOption,
    paymentProfileId,
    merchantPaymentProfile,
    merchantPaymentProfileID,
    defaultMerchantPaymentProfile,
    defaultMerchantPaymentProfileID,
    totalDiscountFromPromo,
    totalRebateFromPromo,
  };
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));
};

export const getMerchantPaymentProfileID = ({ selectedMerchantData }: { selectedMerchantData: PaymentInProgress }) =>
  selectedMerchantData.selectedPayment?.merchantPaymentProfileID;

interface Offer {
  options: readonly PaymentOptionType[];
  serviceType?: string;
  /** True or 1 if store credit can pay the purchase. */
  billingStatus?: unknown;
}

/** The kinds of ways to pay that a purchase can use. */
export const getAvailablePaymentOptionTypes = ({ options, serviceType, billingStatus }: Offer): PaymentOptionType[] => {
  const offered = options.filter((type) => {
    if (type === PaymentOptionTypes.LEDRA) return Boolean(billingStatus);
    return type !== PaymentOptionTypes.COD || isMerchantsPayment(serviceType);
  });
  return serviceType === serviceTypes.LEDRA_BILL ? [...offered, PaymentOptionTypes.BANK] : offered;
};
