import { currencySign } from '@/core/settings/currency';
import { amountRoundedDownWithCommas, getFormattedAmount as toCentavos } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';

const pesos = (amount: number) => `${currencySign} ${amountRoundedDownWithCommas({ amount, type: 'round' }).join('.')}`;

/**
 * The total cost of a top-up, such as "₱ 1,015.01". The fee is rounded up to a whole centavo. With `roundDown`, it is
 * rounded down.
 */
export const getTotalAmount = (amount: unknown = 0, fee: unknown = 0, roundDown = false) =>
  pesos(sum([amount, toCentavos(toNumber(fee), roundDown ? 'floor' : 'ceil')]));

/** An amount or a fee of a top-up. It is rounded down to a whole centavo, or up if `roundDown` is false. */
export const getFormattedAmount = (amount: unknown, roundDown = true) => getTotalAmount(0, amount, roundDown);

/** Splits an amount into two texts: the whole pesos with separators, and the centavos. @public */
export const getFormattedAmountWithCents = ({ amount }: { amount: unknown }) => amountRoundedDownWithCommas({ amount });
