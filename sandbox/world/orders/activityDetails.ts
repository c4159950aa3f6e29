import {
  ACTIVITY_ACTION_KEYS,
  ACTIVITY_SECTION_ACTIONS,
  ACTIVITY_STEP_KEYS,
  ACTIVITY_CATEGORY_CAMELCASE_NAMES as kinds,
} from '@/contract/activities';
import type { ActivityRecord, ActivityTemplate } from '@/contract/records/activity';
import { inLanguage, type Words } from '../../settings';
import { inPesos } from '../money';
import type { World } from '../world';

const { DONE, CURRENT, FAILED, THIRD } = ACTIVITY_STEP_KEYS;

const stages: Record<string, { header: Words; description: Words; step_icons: string[] }> = {
  Successful: {
    header: ['Tapos na', 'Done'],
    description: ['Natuloy ang transaksyon.', 'The transaction went through.'],
    step_icons: [DONE, DONE, DONE],
  },
  Pending: {
    header: ['Pinoproseso', 'In progress'],
    description: ['Hintayin lang ang resulta.', 'Please wait for the result.'],
    step_icons: [DONE, CURRENT, THIRD],
  },
  Failed: {
    header: ['Hindi natuloy', 'Failed'],
    description: ['Hindi natuloy ang transaksyon.', 'The transaction didn’t go through.'],
    step_icons: [DONE, FAILED],
  },
};
const statuses = { ...stages, Success: stages.Successful! };

const lines: readonly [name: Words, field: keyof ActivityRecord][] = [
  [['Petsa', 'Date'], 'txn_date_time_ph'],
  [['Para sa', 'For'], 'product_offering'],
  [['Number o account', 'Number or account'], 'account_number'],
  [['Reference number', 'Reference number'], 'id'],
  [['Binayad gamit ang', 'Paid with'], 'payment_method'],
];

/**
 * The button in the details of a history entry. For an entry about coins, it opens the whole wallet. For an entry about
 * credit, it opens the whole dashboard of store credit. Other entries have no such button.
 */
const whole: Readonly<Record<string, { id: string; title: Words }>> = {
  [kinds.myTokara]: { id: ACTIVITY_SECTION_ACTIONS.VIEW_WALLET, title: ['Tingnan ang Wallet', 'See my Wallet'] },
  [kinds.myLedra]: { id: ACTIVITY_SECTION_ACTIONS.VIEW_BILLS, title: ['Tingnan ang bills', 'See my bills'] },
};

/** The bill for a purchase that was paid with store credit. Undefined for all other entries. */
const billOf = ({ category, additional_data }: ActivityRecord) => {
  if (category !== kinds.myLedra) return;
  const { bill_id, transaction_ids } = JSON.parse(String(additional_data));
  return { id: bill_id, credit_transaction_ids: transaction_ids };
};

/**
 * For most fields, this returns a name such as "$provider_name", and the app shows the field's value in its place. The
 * app can't do this with "$id", so for the id this returns the value itself.
 */
const shownAs = (activity: ActivityRecord, field: keyof ActivityRecord) => {
  if (activity[field] === 'ledra') return 'Ledra';
  return field === 'id' ? String(activity.id) : `$${field}`;
};

/** Says which details of an entry the app shows, and in which order. */
export const detailsTemplate = (world: World, activity: ActivityRecord): ActivityTemplate => {
  const say = (words: Words) => inLanguage(world, words);
  const action = whole[activity.category ?? ''];
  return {
    template: {
      status: '$app_status',
      summary: { header: '$provider_name', sub_header: inPesos(activity.txn_amount), additional_info: [] },
      details: [
        {
          name: say(['Detalye', 'Details']),
          fields: lines
            .filter(([, field]) => activity[field])
            .map(([name, field]) => ({ name: say(name), value: shownAs(activity, field) })),
          action: action && { id: action.id, title: say(action.title) },
        },
      ],
      actions: [
        ...(activity.category === kinds.myDUridu && activity.app_status?.toUpperCase() === 'SUCCESSFUL'
          ? [{ key: ACTIVITY_ACTION_KEYS.view_receipt, label: say(['Tingnan ang resibo', 'See the receipt']) }]
          : []),
        ...([kinds.myDUridu, kinds.myTokara, kinds.myLedra].some((kind) => kind === activity.category)
          ? [
              {
                key: ACTIVITY_ACTION_KEYS.report_issue,
                label: say(['Mag-report ng problema', 'Report an issue']),
                data: { concern: 1, issue_type: 1 },
                parameters: billOf(activity),
              },
            ]
          : []),
      ],
    },
    mappings: {
      status: Object.fromEntries(
        Object.entries(statuses).map(([status, { header, description, step_icons }]) => [
          status,
          { header: say(header), description: say(description), step_icons },
        ]),
      ),
    },
  };
};
