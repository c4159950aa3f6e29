import { texts } from '@/catalog/texts';
import { Metrics } from '@/contract/promotions';
import type { ContentCardRecord } from '@/contract/records/marketingTool';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { getTimerValues } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';

/** The time left, for example "2 days left". On the last day, it is exact to the second: "1h : 2m : 4s left". */
export const writeTimeLeft = (secondsLeft: number) => {
  const { days, hours, minutes, seconds } = getTimerValues(secondsLeft);
  if (days) return texts.daysLeft(days);
  const parts = [hours && `${hours}h`, (hours || minutes) && `${minutes}m`, `${seconds}s`].filter(Boolean);
  return secondsLeft > 0 ? `${parts.join(' : ')} ${appStrings.LEFT}` : '';
};

export interface CardTarget {
  contentcard?: Partial<ContentCardRecord>;
  selectedProduct?: Partial<ProductRecord>;
}

/** The progress of the chosen quantity towards the card's target, in percent, and the target as a text. */
export const cardProgress = ({ contentcard = {}, selectedProduct = {} }: CardTarget) => {
  const { metric_type, target_value } = contentcard;
  const { format = '' } = selectedProduct;
  const target = toNumber(target_value);
  const quantity = toNumber(selectedProduct.quantity);
  const share = (reached: number) => (reached < target ? (reached / target) * 100 : 100);
  if (metric_type === Metrics.ORDER_VALUE)
    return { label: getFormattedPesos(target), share: share(quantity * toNumber(selectedProduct.price)) };
  if (metric_type === Metrics.ITEM_QUANTITY) return { label: `${target} ${format}`, share: share(quantity) };
  return { label: '', share: 0 };
};
