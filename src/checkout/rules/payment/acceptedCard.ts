import type { AcceptedCard } from '@/contract/payments';
import type { CreditCardInfo, PaymentSession, SelectedPayment } from '@/contract/records/payment';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { getCreditCardProvider, maskCardNumber } from './cards';
import { computePaymentProfile } from './processingFees';

interface Accepted {
  /** The data from the card page. The purchase may store only the fields that `acceptedCard` returns. */
  card: Partial<AcceptedCard> & { cardNumber?: string };
  session: PaymentSession;
  /** A key made from the goods that the card pays for. */
  goods?: string;
  payment?: SelectedPayment;
  /** The sum without fees. */
  totalAmount: number;
}

export const cardSums = (totalAmount: number, payment: SelectedPayment = {}) => {
  const { profileProcessingFee, profileFeeRate, type } = computePaymentProfile({
    merchantPaymentProfile: payment.merchantPaymentProfile,
    totalAmount,
    totalPaymentPromoDiscount: payment.totalDiscountFromPromo,
  });
  return {
    processingFeeType: type,
    profileFeeRate,
    profileProcessingFee,
    amount: roundNumberToTwoDecimals(totalAmount),
    totalPayment: roundNumberToTwoDecimals(sum([totalAmount, profileProcessingFee])),
  };
};

/** The fields that the purchase stores about an accepted card. */
export const acceptedCard = ({ card, session, goods, payment, totalAmount }: Accepted): CreditCardInfo => ({
  payment_request_id: card.payment_request_id,
  bankProviderURL: card.bankProviderURL,
  draftOrderID: session.order_id,
  goods,
  paymentID: session.payment_id,
  paymentOrderID: session.payment_order_id,
  cardNumber: maskCardNumber(card.cardNumber),
  cardProvider: getCreditCardProvider(card.cardNumber),
  ...cardSums(totalAmount, payment),
});
