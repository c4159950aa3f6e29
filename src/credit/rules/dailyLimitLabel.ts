import { currencySign } from '@/core/settings/currency';
import { isEmpty } from '@/core/values/isEmpty';
import { amountRoundedDownWithCommas } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { texts } from '@/credit/texts';

interface Limits {
  /** How much credit is left today. It is `null` if the store has no daily limit. */
  dailyLimit: number | string | null;
  overallLimit: number | string;
  bothLimitsDisabled?: boolean;
}

/** The text about the daily limit, for a store that has one. @public */
export const getDailyLimitLabel = ({ dailyLimit, overallLimit, bothLimitsDisabled = false }: Limits) => {
  if (isEmpty(toNumber(overallLimit)) || dailyLimit === null || bothLimitsDisabled) {
    return { label: '', isVisible: false };
  }
  if (isEmpty(toNumber(dailyLimit))) return { label: texts.DAILY_LIMIT_MAXED, isVisible: true };
  const [whole, centavos] = amountRoundedDownWithCommas({ amount: dailyLimit });
  const amount = centavos === '00' ? whole : `${whole}.${centavos}`;
  return { label: `${texts.DAILY_LIMIT}: ${currencySign}${amount}`, isVisible: true };
};
