import {
  isCashLoanPayment,
  isEservPayment,
  isLedraBillPayment,
  isPaymentTypeUsingLedra,
  isPaymentUsingCreditCard,
} from '@/checkout/rules/payment/paymentTests';
import { changePurchase, currentPurchase } from '@/checkout/state/paymentDetailsSlice';
import type { CreditService } from '@/contract/records/credit';
import type { PaymentInProgress, PaymentProfile } from '@/contract/records/payment';
import { read } from '@/core/state/store';
import { loadCreditStanding } from '@/credit/requests/startUpCredit';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { askSalePrice, hasSalePrice } from '@/eservices/payment/requests/salePrices';
import { askTerms, joinTerms, useTerms } from '@/services/payments/useTerms';
import { getPaymentMethods } from './paymentMethods';

/** What may have changed since the purchase began. What its owner has typed may not. */
const partsOf = (purchase: PaymentInProgress) => {
  const { serviceType, selectedPayment: { type, mode } = {} } = purchase;
  const isSale = isEservPayment(serviceType) || isLedraBillPayment(serviceType);
  return {
    price: isSale && hasSalePrice(purchase),
    credit: isPaymentTypeUsingLedra(type) || isCashLoanPayment(serviceType),
    card: isPaymentUsingCreditCard(mode),
  };
};

/** A way to use credit, at what it costs now. */
const creditOptionNow = (chosen: Partial<CreditService>) => {
  const { credit_service_option_id: id } = chosen;
  const known = read(creditServicesSlice.selectors.creditServices);
  const now = known.find((option) => String(option.credit_service_option_id) === String(id));
  // Laid over the old one, a fee that has ended would stay.
  return now ? { ...now, expected_billing_date: chosen.expected_billing_date } : chosen;
};

const askCreditFee = async () => {
  await loadCreditStanding();
  const { selectedCreditOption: chosen } = currentPurchase();
  if (chosen) changePurchase({ selectedCreditOption: creditOptionNow(chosen) });
};

const askCardFee = async () => {
  const { merchantId, amountInfo } = currentPurchase();
  const profiles = await getPaymentMethods({ merchantID: merchantId ?? '', amount: amountInfo?.totalAmount ?? 0 });
  const now = (known?: PaymentProfile | null) => {
    const profile = profiles.find(({ id }) => id === known?.id);
    return profile ? { ...profile, paymentPromoOption: known?.paymentPromoOption } : known;
  };
  const { selectedPayment: payment, merchantId: merchantNow } = currentPurchase();
  // Another purchase may have begun meanwhile.
  if (!payment || merchantNow !== merchantId) return;
  changePurchase({
    selectedPayment: {
      ...payment,
      merchantPaymentProfile: now(payment.merchantPaymentProfile),
      defaultMerchantPaymentProfile: now(payment.defaultMerchantPaymentProfile),
    },
  });
};

/**
 * Asks for all that the purchase in progress is made up of, on the page where it is agreed to. Its record follows. A page
 * on which nothing is agreed to yet gives `false`.
 */
export const usePurchaseTerms = (purchase: PaymentInProgress | false) => {
  const parts = purchase ? partsOf(purchase) : { price: false, credit: false, card: false };
  const price = useTerms(askSalePrice, parts.price && 'price');
  const credit = useTerms(askCreditFee, parts.credit && 'credit');
  const card = useTerms(askCardFee, parts.card && 'card');
  return joinTerms([...(parts.price ? [price] : []), ...(parts.credit ? [credit] : []), ...(parts.card ? [card] : [])]);
};

/** The same for a press that comes without such a page, as one that tries again. */
export const askPurchaseTerms = () => {
  const { price, credit, card } = partsOf(currentPurchase());
  return askTerms(() => Promise.all([price && askSalePrice(), credit && askCreditFee(), card && askCardFee()]));
};
