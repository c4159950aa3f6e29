import { isOrderParcelCancelled } from '@/checkout/rules/order/parcelTests';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { IS_NOT_PENDING_STATUSES, ORDER_STATUSES } from '@/contract/orders';
import { PAYMENT_METHODS } from '@/contract/payments';
import type { ActivityExtras, ActivityRecord } from '@/contract/records/activity';
import { appStrings } from '@/core/appStrings';
import { parseJSONObjectString } from '@/core/values/json';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { titleCase } from '@/core/values/textHelpers';
import { processTemplateData } from './processTemplateData';

export const isOrder = ({ category }: Pick<ActivityRecord, 'category'>) =>
  category === ACTIVITY_CATEGORY_CAMELCASE_NAMES.myOrders;

/** True if the latest activities are shown on the screen of the e-services. */
export const isEserviceActivitySource = (source?: string) => source === 'eservices';

export const jsonParseAdditionalData = ({ additional_data }: ActivityRecord) =>
  parseJSONObjectString<ActivityExtras>(additional_data);

/** Changes "IN_PROGRESS" to "In Progress", because templates write the status as "In Progress". */
export const formatStringToTitleCase = (text?: string | null) => titleCase((text ?? '').replaceAll('_', ' '));

export interface CardStatus {
  statusColor: string | null;
  statusBgColor: string | null;
  statusText: string | null;
  /** Despite its name, this is a text: a line or two about the activity, such as "Order SL1". */
  activityMap: string | null;
  activityItemTitle: string | null;
}

/** The service's name for coins. The card shows the app's own name instead. */
const coinsOfService = 'Tokara';

/** The texts and colours on the card of an activity. They come from the template that the service has sent. */
export const getStatusNudgeColors = (activityData: ActivityRecord): CardStatus => {
  const { templates, ...record } = activityData;
  const { app_status = '', product_offering = '', subcategory = '', provider_name = null } = record;
  const isOfOrders = isOrder(record);
  const { status, activity } = processTemplateData(
    {
      status: templates?.mappings?.status?.[isOfOrders ? app_status : formatStringToTitleCase(app_status)],
      activity: templates?.mappings?.activity?.[isOfOrders ? product_offering : subcategory],
    },
    record,
  );
  const look = {
    statusColor: status?.color ?? null,
    statusBgColor: status?.background_color ?? null,
    statusText: status?.text_value ?? null,
  };
  if (!isOfOrders) {
    return { ...look, activityMap: activity?.text ?? null, activityItemTitle: activity?.title || provider_name };
  }
  // An order gets its number from the supplier. Until then, the card shows the order's id.
  const hasNumber = Boolean(record.user_reference_no);
  const isKnown = hasNumber || isOrderParcelCancelled(app_status);
  const lines = [activity?.text ?? '', ...(hasNumber ? [] : [jsonParseAdditionalData(record).order_id ?? ''])];
  return {
    ...look,
    statusText: isKnown ? look.statusText : appStrings.PENDING,
    activityMap: lines.join('\n').replaceAll(coinsOfService, appStrings.BRIVO_WALLET),
    activityItemTitle: provider_name,
  };
};

interface OrderAmounts {
  deliveryCharges?: unknown;
  totalAmountPaid?: unknown;
  ledraAmount?: unknown;
  tokaraAmount?: unknown;
  creditCardPayment?: unknown;
}

/**
 * The costs of an order in pesos, without the part that is already paid. Despite its name, `totalAmountPaid` is the
 * price of the goods.
 */
export const getActivityTotalAmount = (amounts: OrderAmounts) => {
  const { deliveryCharges, totalAmountPaid, ledraAmount, tokaraAmount, creditCardPayment } = amounts;
  const paid = toNumber(ledraAmount) + toNumber(tokaraAmount) + toNumber(creditCardPayment);
  return roundNumberToTwoDecimals(toNumber(deliveryCharges) + toNumber(totalAmountPaid) - paid);
};

/**
 * True if the card can show the amount that is still to pay. Before the bank answers, this amount is unknown. After the
 * order has ended, nothing is left to pay.
 */
const hasDue = (status = '') => status !== ORDER_STATUSES.PAYMENT_PENDING && !IS_NOT_PENDING_STATUSES.includes(status);

/** The total of an activity. If an order is partly paid and still open, `due` is the amount to pay at the door. */
export const activityAmounts = (activity: ActivityRecord) => {
  const { total_amount_paid: totalAmountPaid, app_status, payment_method } = activity;
  if (!isOrder(activity)) return { total: toNumber(totalAmountPaid) };
  const { delivery_charges, credits_to_use, points_to_use } = jsonParseAdditionalData(activity);
  // A cancelled parcel has no delivery fee.
  const costs = { deliveryCharges: isOrderParcelCancelled(app_status) ? 0 : delivery_charges, totalAmountPaid };
  const total = getActivityTotalAmount(costs);
  const due = getActivityTotalAmount({
    ...costs,
    ledraAmount: credits_to_use,
    tokaraAmount: points_to_use,
    // A card always pays for all goods.
    creditCardPayment: payment_method?.toLowerCase() === PAYMENT_METHODS.CARD ? totalAmountPaid : 0,
  });
  return { total, due: due !== total && hasDue(app_status) ? Math.max(due, 0) : undefined };
};
