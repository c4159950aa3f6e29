import { type PaymentOptionType, PaymentOptionTypes } from './orderPaymentConstants';

const { COD, TOKARA, CC, LEDRA } = PaymentOptionTypes;

/** The usual ways to pay. Bank accounts are missing because they can only pay bills of store credit. */
export const offeredPayments: readonly PaymentOptionType[] = [COD, TOKARA, LEDRA, CC];
