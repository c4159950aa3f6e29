import { LedraServiceTypes, RUNNING_BILL_ID } from '@/contract/credit';
import { telcoStatusCodes } from '@/contract/eServiceCodes';
import { mpinMessageParts } from '@/contract/mpinMessages';
import { STATUS_TYPES } from '@/contract/transactions';
import { money } from './world/money';

type Fields = Readonly<Record<string, unknown>>;

const [triesLeft, triesLeftInEnglish] = mpinMessageParts.BESES_PA_PARA_SUBUKANG_MULI;

/** Says how many tries are left for the MPIN, in words that the app doesn't know. */
const inOwnWords = (message: unknown) =>
  typeof message === 'string'
    ? message.replace(triesLeft, 'subok na lang').replace(triesLeftInEnglish, 'tries left')
    : message;

/** The limit of the day comes with the overall credit limit. Without a limit of the day, the overall limit can go. */
const isOverallLimit = ({ type, daily_available_limit }: Fields) =>
  type === LedraServiceTypes.OVERALL && daily_available_limit === undefined;

/** Leaves out the overall credit limit, and all bills of an installment plan except the next one. */
const withoutExtras = (list: unknown) => {
  if (!Array.isArray(list)) return list;
  const plans = list.map((entry) => entry?.ledra_installment_credit_info_id);
  return list.filter(
    (entry, index) => !isOverallLimit(Object(entry)) && (!plans[index] || plans.indexOf(plans[index]) === index),
  );
};

/** The names of fields that other services fill in another way, and the functions that do the same here. */
const ways: readonly [names: RegExp, way: (value: never, record: Fields) => unknown][] = [
  // A product's size is only in its own field.
  [/^(display|trade|variant)_name$/, (name: string, { size }) => name.replace(` ${size}`, '')],
  // Another word says that something was paid.
  [/^(app_|transaction_)?status$/, (is) => (is === telcoStatusCodes.STATUS_SUCCESSFUL ? STATUS_TYPES.SUCCESS : is)],
  [/^message$/, inOwnWords],
  // Customers' numbers begin with 0.
  [/^phone_number$/, (number: string) => number.replace('+63', '0')],
  // Deals have no link.
  [/^redirection_link$/, () => null],
  // Sums of the customers' club are texts.
  [/^(remaining_?limit|amount_disbursed|amount_earned)$/i, money],
  [/^(data|credit_limits_info)$/, withoutExtras],
  // The current bill has no due date yet.
  [/^due_date$/, (date: string, { id }) => (Number(id) === RUNNING_BILL_ID ? null : date)],
];

/** Reads an answer as if another service had sent it. `JSON.parse` calls this for each field. */
export function inOtherWay(this: Fields, name: string, value: unknown) {
  const way = ways.find(([names]) => names.test(name))?.[1];
  return way && value !== null ? way(value as never, this) : value;
}
