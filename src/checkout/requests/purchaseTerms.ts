import { paymentTexts as texts } from '@/checkout/paymentTexts';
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
import { askSalePrice, hasSalePrice, isPricedByService } from '@/eservices/payment/requests/salePrices';
import { askTerms, joinTerms, type Terms, useTerms } from '@/services/payments/useTerms';
import { tellFailure } from '@/services/requests/tellFailure';
import { Toast } from '@/ui/overlays/Toast';
import { getPaymentMethods } from './paymentMethods';

/** Returns which parts of the sum have to be loaded again, because they may have changed. */
const partsOf = (purchase: PaymentInProgress) => {
  const { serviceType, selectedPayment: { type, mode } = {} } = purchase;
  const isSale = isEservPayment(serviceType) || isLedraBillPayment(serviceType);
  return {
    price: isSale && hasSalePrice(purchase),
    credit: isPaymentTypeUsingLedra(type) || isCashLoanPayment(serviceType),
    card: isPaymentUsingCreditCard(mode),
  };
};

/** An option of store credit, with its current fee. */
const creditOptionNow = (chosen: Partial<CreditService>) => {
  const { credit_service_option_id: id } = chosen;
  const known = read(creditServicesSlice.selectors.creditServices);
  const now = known.find((option) => String(option.credit_service_option_id) === String(id));
  // Don't merge the old option into the new one. That could keep a fee that has ended.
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
  // The owner may have started another purchase in the meantime.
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
 * Loads everything that decides the sum of the current purchase, and updates the stored purchase. Use it on the screen
 * where the owner agrees to the sum. Pass `false` if the owner agrees on a later screen.
 */
export const usePurchaseTerms = (purchase: PaymentInProgress | false) => {
  const parts = purchase ? partsOf(purchase) : { price: false, credit: false, card: false };
  const price = useTerms(askSalePrice, parts.price && 'price');
  const credit = useTerms(askCreditFee, parts.credit && 'credit');
  const card = useTerms(askCardFee, parts.card && 'card');
  return joinTerms([...(parts.price ? [price] : []), ...(parts.credit ? [credit] : []), ...(parts.card ? [card] : [])]);
};

/** Loads the same data as `usePurchaseTerms`, but after a press, for example when the owner tries again. */
export const askPurchaseTerms = () => {
  const { price, credit, card } = partsOf(currentPurchase());
  return askTerms(() => Promise.all([price && askSalePrice(), credit && askCreditFee(), card && askCardFee()]));
};

const sumOf = ({ amountInfo, selectedCreditOption: { credit_interest, interest_type } = {} }: PaymentInProgress) =>
  [amountInfo?.totalAmount, credit_interest, interest_type].join();

/**
 * Store credit and some services accept a payment at an old price, so the owner could pay a wrong sum. To prevent that,
 * this loads the price again when the owner presses "pay". If the sum has changed, nothing is paid, and the screen
 * shows the new sum. `purchase` is the one that the owner agreed to, because the current one follows new prices.
 */
export const termsAtPress = async (known: Terms, purchase = currentPurchase()): Promise<Terms | undefined> => {
  if (!partsOf(purchase).credit && !isPricedByService(purchase)) return known;
  try {
    const terms = await askPurchaseTerms();
    if (sumOf(currentPurchase()) === sumOf(purchase)) return terms;
    Toast({ message: texts.SUM_HAS_CHANGED, isShort: false });
  } catch (failure) {
    tellFailure(failure);
  }
};
