import { createTexts } from '@/core/texts';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate, toMonthDay } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { showAlert } from '@/platform/messages/alert';
import type { Purchase } from './paymentKind';
import type { UnsettledPayment } from './unsettledPayments';

const texts = createTexts({
  WAS_PAID: ['Nabayaran mo na ito kanina', 'You already paid this'],
  WAS_ORDERED: ['Na-order mo na ito kanina', 'You already ordered this'],
  IS_ON_ITS_WAY: ['Pinoproseso pa ang bayad mo rito kanina', 'Your earlier payment is still being processed'],
  IS_NOT_KNOWN: [
    'Hindi pa sigurado kung natuloy ang bayad mo rito kanina',
    "We don't know whether your earlier payment went through",
  ],
  PAY_AGAIN: ['Magbayad ulit', 'Pay once more'],
  ORDER_AGAIN: ['Mag-order ulit', 'Order once more'],
  NO: ['Huwag na', "No, don't"],
  OK: ['OK', 'OK'],
});

/**
 * Tells the owner about an equal payment from a moment ago, and asks whether to pay once more. `isInDoubt` is true if
 * nobody can tell whether the earlier one was made.
 */
export const askOnceMore = (
  { amount, startedAt, paidAt }: UnsettledPayment,
  { goods, isSingle }: Pick<Purchase<unknown>, 'goods' | 'isSingle'>,
  isInDoubt = false,
) =>
  new Promise<boolean>((answer) => {
    const isOnlyTold = isSingle && paidAt !== undefined;
    const open = isInDoubt ? texts.IS_NOT_KNOWN : texts.IS_ON_ITS_WAY;
    const title = paidAt ? (goods ? texts.WAS_ORDERED : texts.WAS_PAID) : open;
    const start = new Date(startedAt);
    const isToday = toMonthDay(start) === toMonthDay(new Date());
    const about = [amount && getFormattedPesos(amount), formatDate(start, isToday ? 'h:mm A' : dateFormats.MMMDhmmA)];
    const again = { text: goods ? texts.ORDER_AGAIN : texts.PAY_AGAIN, onPress: () => answer(true) };
    // The last button is the main one, so a hurried press pays nothing.
    const no = { text: isOnlyTold ? texts.OK : texts.NO, onPress: () => answer(false) };
    showAlert(title, about.filter(Boolean).join(', '), isOnlyTold ? [no] : [again, no], no.onPress);
  });
