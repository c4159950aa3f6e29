import { PaymentOptionTypes } from '@/checkout/rules/payment/orderPaymentConstants';
import { isPaymentUsingLedra, isPaymentUsingTokara } from '@/checkout/rules/payment/paymentTests';
import type { CashLoanConfiguration } from '@/contract/records/credit';
import type { Numeric } from '@/contract/records/values';
import { envConfig } from '@/core/settings/envConfig';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';

/**
 * Adds the payment mode to each way to pay a loan. The service sends only the name of each way, but the payment screens
 * need its mode.
 */
export const withPaymentModes = (configuration: CashLoanConfiguration): CashLoanConfiguration => ({
  ...configuration,
  payment_options: configuration.payment_options?.map((option) => {
    if (isPaymentUsingLedra(option.name)) {
      return { ...option, mode: envConfig.LEDRA_PAYMENT_OPTION, type: PaymentOptionTypes.LEDRA };
    }
    return isPaymentUsingTokara(option.name) ? { ...option, mode: envConfig.TOKARA_PAYMENT_OPTION } : option;
  }),
});

/** Writes whole thousands as "20k", because the amount is shown in a small tag. Other amounts are written in full. */
export const shortAmount = (amount?: Numeric) => {
  const pesos = toNumber(amount);
  return pesos > 0 && pesos % 1000 === 0 ? `${pesos / 1000}k` : getFormattedPesos(pesos, false);
};
