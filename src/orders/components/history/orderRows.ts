import { paymentTexts } from '@/checkout/paymentTexts';
import { MODE_OF_PAYMENT_LABELS } from '@/checkout/rules/payment/orderPaymentConstants';
import { PAYMENT_METHODS, type PaymentMethod } from '@/contract/payments';
import type { OrderMeta, OrderRecord } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { toShortDate } from '@/core/values/dates';
import { parseJSONObjectString } from '@/core/values/json';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { historyTexts as texts } from '@/orders/historyTexts';
import { orderTexts } from '@/orders/orderTexts';
import { orderStatusDisplay } from '@/orders/rules/orderStatusDisplay';
import type { parcelsTotalAndStatus } from '@/orders/rules/parcelsTotalAndStatus';

type Summary = ReturnType<typeof parcelsTotalAndStatus>;

const { TOKARA, TOKARA_COD, LEDRA, LEDRA_COD, COD } = MODE_OF_PAYMENT_LABELS;

const methodNames = {
  [PAYMENT_METHODS.COD]: COD,
  [PAYMENT_METHODS.TOKARA]: TOKARA,
  [PAYMENT_METHODS.LEDRA]: LEDRA,
  [PAYMENT_METHODS.CARD]: paymentTexts.CARD,
} satisfies Record<PaymentMethod, string>;

const modeOfPayment = ({ meta, parcels = [] }: OrderRecord, { goods }: Summary) => {
  const { points_to_use, credits_to_use } = parseJSONObjectString<OrderMeta>(meta);
  const coins = toNumber(points_to_use);
  const credits = toNumber(credits_to_use);
  if (coins) return coins < goods ? TOKARA_COD : TOKARA;
  if (credits) return credits < goods ? LEDRA_COD : LEDRA;
  const methods = parcels.map(({ payment }) => payment?.method ?? PAYMENT_METHODS.COD);
  return methodNames[methods.find((method) => method !== PAYMENT_METHODS.COD) ?? PAYMENT_METHODS.COD];
};

/** The rows on the card of an order. */
export const orderRows = (order: OrderRecord, summary: Summary, isSimplified: boolean) => {
  const { status, parcel = {}, total, paid, atTheDoor } = summary;
  const { reference_id, delivery_date, requested_delivery_date } = parcel;
  const date = delivery_date || requested_delivery_date || order.requested_delivery_date;
  const isPaid = status.name === orderStatusDisplay.DELIVERED.name || (paid > 0 && atTheDoor === 0);
  return [
    reference_id
      ? { label: texts.ORDER_NUMBER_CAPITAL, value: reference_id }
      : { label: orderTexts.TRACKING_ID, value: order.id ?? '' },
    { label: isSimplified ? orderTexts.DELIVERY_DATE : appStrings.DATE, value: date ? toShortDate(date) : '–' },
    {
      label: isSimplified ? appStrings.PAYMENT_METHOD_CAPITAL : `${isPaid ? texts.PAID : texts.UNPAID} ${texts.USING}`,
      value: modeOfPayment(order, summary),
    },
    { label: appStrings.TOTAL, value: getFormattedPesos(total), isTotal: true },
    ...(isSimplified || (atTheDoor > 0 && atTheDoor < total)
      ? [{ label: texts.AMOUNT_DUE_ON_DELIVERY, value: getFormattedPesos(atTheDoor), isDue: true }]
      : []),
  ];
};
