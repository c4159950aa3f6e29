import { PAYMENT_METHODS, PAYMENT_OPTIONS, type PaymentMethod, type PaymentOptionId } from '@/contract/payments';

const { COD, LEDRA, TOKARA, CARD } = PAYMENT_METHODS;

const methods = {
  [PAYMENT_OPTIONS.COD]: COD,
  [PAYMENT_OPTIONS.LEDRA]: LEDRA,
  [PAYMENT_OPTIONS.REGULAR_LEDRA]: LEDRA,
  [PAYMENT_OPTIONS.LEDRA_INSTALLMENTS]: LEDRA,
  [PAYMENT_OPTIONS.TOKARA]: TOKARA,
  [PAYMENT_OPTIONS.CREDIT_CARD]: CARD,
} as const satisfies Record<PaymentOptionId, PaymentMethod>;

export const getPaymentMethod = (paymentOptionId: PaymentOptionId): PaymentMethod => methods[paymentOptionId];
