import { type PaymentOptionType, PaymentOptionTypes } from './orderPaymentConstants';

const { COD, TOKARA, CC, LEDRA } = PaymentOptionTypes;

/** Those that can be paid with so far. */
export const offeredPayments: readonly PaymentOptionType[] = [COD, TOKARA, CC];

/** Screens that tell what a purchase can be paid with name store credit only once it can be chosen. */
export const isLedraOffered = offeredPayments.includes(LEDRA);
