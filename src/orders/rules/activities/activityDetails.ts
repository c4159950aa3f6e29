import type { ActivityAction, ActivityExtras, ActivityRecord, ActivityTemplate } from '@/contract/records/activity';
import type { RouteParams } from '@/core/routes';
import { dateFormats } from '@/core/values/dateFormats';
import { toUtcDate } from '@/core/values/dates';
import { parseJSONIfString, parseJSONObjectString } from '@/core/values/json';
import { getRoundedPrice } from '@/core/values/money';
import { activityTexts as texts } from '@/orders/activityTexts';
import { formatStringToTitleCase } from './activityCard';
import { processTemplateData } from './processTemplateData';

export interface ActivityAnswer {
  data?: ActivityRecord | null;
  /** The template for showing the activity. */
  meta?: ActivityTemplate | null;
}

/** The ids by which the service finds an activity. If several are known, only the most reliable one is used. */
export const getActivityDetailsIds = (opened: RouteParams<'ActivityDetails'> = {}) => {
  const { activityId, merchantOrderId, providerName, userReferenceNo } = opened;
  if (activityId) return { id: activityId };
  if (merchantOrderId && providerName) return { merchant_order_id: merchantOrderId, provider_name: providerName };
  return userReferenceNo ? { user_reference_no: userReferenceNo } : undefined;
};

/**
 * Reads a JSON text. The service may write it with single quotes instead of double quotes. If the text can't be parsed,
 * this replaces its single quotes.
 */
const readExtras = (extras: ActivityRecord['additional_data']) =>
  parseJSONObjectString<ActivityExtras>(
    parseJSONIfString(extras) ?? (typeof extras === 'string' ? extras.replaceAll("'", '"') : undefined),
  );

const asShown = (moment?: string) => moment && toUtcDate(moment, dateFormats.MMMMDDyyyyhhmmA);

const toShown = (record: ActivityRecord) => ({
  ...record,
  additional_data: readExtras(record.additional_data),
  txn_date_time_ph: asShown(record.txn_date_time_ph),
  txn_start_date_time_ph: asShown(record.txn_start_date_time_ph),
  txn_latest_date_time_ph: asShown(record.txn_latest_date_time_ph),
  txn_amount: getRoundedPrice(record.txn_amount),
});

const isEnabled = ({ enabled_status }: { enabled_status?: string[] }, appStatus: string) =>
  !Array.isArray(enabled_status) || enabled_status.includes(appStatus);

/** What the owner can do about an activity in its present state. */
export const getActivityTemplateActions = (actions: readonly ActivityAction[] | null | undefined, appStatus: string) =>
  (actions ?? []).filter((action) => isEnabled(action, appStatus));

/** All content of an activity's screen, from the template that the service has sent. */
export const processActivityDetailsData = ({ data: received, meta }: ActivityAnswer) => {
  const data = toShown(received ?? {});
  const { template, mappings } = processTemplateData(meta ?? {}, data, texts.NOT_AVAILABLE);
  // Actions have ids in their parameters. A missing id must stay empty, not become "N/A".
  const { actions } = processTemplateData(meta?.template ?? {}, data);
  const { summary, details, status } = template ?? {};
  const appStatus = formatStringToTitleCase(status);
  return {
    data,
    appStatus,
    activityStatus: mappings?.status?.[appStatus] ?? null,
    activityHeader: summary?.header ?? null,
    netAmount: summary?.sub_header ?? null,
    acitivityHeaderAddInfo: summary?.additional_info ?? null,
    activityDetailsData: (details ?? []).map(({ name, fields, action }) => ({
      detailsName: name,
      detailsAction: action,
      detailsFields: (fields ?? []).map((field) => ({
        label: field.name,
        displayValue: field.value ? String(field.value) : null,
        icon: field.icon ?? null,
        isEnabled: isEnabled(field, appStatus),
      })),
    })),
    activityActions: getActivityTemplateActions(actions, appStatus),
  };
};

export type ProcessedActivity = ReturnType<typeof processActivityDetailsData>;

const done = ['SUCCESS', 'SUCCESSFUL', 'COMPLETED', 'COMPLETED_SUCCESS', 'DELIVERED'];
const failed = ['FAILED', 'COMPLETED_ERROR', 'CANCELLED', 'CANCEL_CONFIRMED', 'REJECTED'];

/** Returns whether an activity has succeeded or failed. Any other state counts as pending. */
export const activityStage = (status = '') => {
  if (done.includes(status.toUpperCase())) return 'SUCCESS';
  return failed.includes(status.toUpperCase()) ? 'FAILED' : 'PENDING';
};
