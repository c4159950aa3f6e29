import { type PaymentOptionType, PaymentOptionTypes } from './orderPaymentConstants';

const { COD, TOKARA, CC, LEDRA } = PaymentOptionTypes;

/** Bank accounts pay for bills of store credit alone. */
export const offeredPayments: readonly PaymentOptionType[] = [COD, TOKARA, LEDRA, CC];
