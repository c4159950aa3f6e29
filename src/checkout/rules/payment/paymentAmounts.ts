import { getFormattedPesos, type RoundingMode, getFormattedAmount as roundAmount } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';

/**
 * "₱1,234.50", as the payment screens show an amount. A balance is rounded down, so that it never looks higher than it
 * is.
 */
export const getFormattedAmount = (amount: unknown, isToPay = true, mode: RoundingMode = isToPay ? 'round' : 'floor') =>
  getFormattedPesos(roundAmount(toNumber(amount), mode));
