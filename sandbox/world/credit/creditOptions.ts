import { BILLING_PERIODS, CASH_LOAN_SERVICE_KEY, LedraCreditTypeIds, LedraInterestTypes } from '@/contract/credit';
import type { CreditServiceOption } from '@/contract/records/credit';
import { downToCentavo, toCentavo } from '../money';
import { addMonths, day, startOfDay, weekdayOf } from '../time';

/** The credit lines, and what each can pay for. `part` is the share of the store's limit that the line may use. */
export const creditLines = {
  stock: { id: 1, part: 1 },
  services: { id: 2, part: 0.5 },
  cashLoans: { id: 3, part: 0.5 },
} as const;
export type CreditLine = keyof typeof creditLines;

const { PERCENTAGE, PESO } = LedraInterestTypes;
const { REGULAR, INSTALLMENT } = LedraCreditTypeIds;

const option = (
  line: CreditLine,
  key: string,
  id: number,
  days: number,
  interest: number,
  more: Partial<CreditServiceOption> = {},
): CreditServiceOption => ({
  id: creditLines[line].id,
  service_group_id: creditLines[line].id,
  credit_service_key: key,
  credit_service_option_id: id,
  credit_type_id: REGULAR,
  interest_type: PERCENTAGE,
  credit_interest: interest,
  billing_waiting_period: days,
  min_credit: 100,
  is_default: 1,
  is_enabled: 1,
  ...more,
});

const plan = (parts: number, period: keyof typeof BILLING_PERIODS) => ({
  credit_type_id: INSTALLMENT,
  number_of_installments: parts,
  billing_period: BILLING_PERIODS[period],
  min_credit: 500,
});

const next = { is_default: 0 };
const small = { min_credit: 10 };

/**
 * The ways to use credit. The arguments of `option` are the credit line, the key of the goods or services, the id, the
 * days until payment, and the fee.
 */
export const creditOptions = [
  option('stock', 'fmcg', 1, 7, 2.99),
  option('stock', 'fmcg', 2, 14, 4.99, next),
  option('stock', 'fmcg', 5, 7, 3, plan(4, 'WEEKLY')),
  option('stock', 'QR_Merchants', 4, 7, 2),
  option('stock', 'QR_Merchants', 9, 30, 3, plan(2, 'MONTHLY')),
  option('stock', 'Super8', 6, 7, 2),
  option('services', 'eservices', 3, 7, 2, small),
  option('services', 'Remittance', 7, 7, 15, { interest_type: PESO }),
  option('cashLoans', CASH_LOAN_SERVICE_KEY, 8, 15, 3),
  option('cashLoans', CASH_LOAN_SERVICE_KEY, 10, 30, 5, next),
];

export const lineOfKey = (key: string) => {
  const line = creditOptions.find(({ credit_service_key }) => credit_service_key === key)?.id;
  return (Object.keys(creditLines) as CreditLine[]).find((name) => creditLines[name].id === line);
};

export const isPlan = ({ credit_type_id }: CreditServiceOption) => credit_type_id === INSTALLMENT;

export const feeOf = ({ interest_type, credit_interest = 0 }: CreditServiceOption, amount: number) =>
  interest_type === PESO ? credit_interest : toCentavo((amount * credit_interest) / 100);

/** At the end of this weekday, all purchases of the week become a bill. The bill is due a week later. */
export const collectionDay = 'Friday';
const friday = 5;

/** The day on which a purchase has to be paid back. For a plan, this is the day of its first part. */
export const dueOn = (option: CreditServiceOption, confirmedAt: number) => {
  const earliest = startOfDay(confirmedAt) + Number(option.billing_waiting_period) * day;
  if (isPlan(option)) return earliest;
  // A purchase without a plan is due on a Friday, so that one bill holds all purchases of a week.
  return earliest + ((friday - weekdayOf(earliest) + 7) % 7) * day;
};

export const billedAt = (dueAt: number) => dueAt - 6 * day;

/**
 * Splits a purchase into equal parts. All parts except the last are rounded down to the centavo. The last part gets the
 * rest.
 */
export const partsOf = (option: CreditServiceOption, amount: number, fee: number, confirmedAt: number) => {
  const count = isPlan(option) ? Number(option.number_of_installments) : 1;
  const share = (total: number, place: number) => {
    const each = downToCentavo(total / count);
    return place < count - 1 ? each : toCentavo(total - each * (count - 1));
  };
  const first = dueOn(option, confirmedAt);
  const isWeekly = option.billing_period === BILLING_PERIODS.WEEKLY;
  return Array.from({ length: count }, (_, place) => ({
    amount: share(toCentavo(amount + fee), place),
    fee: share(fee, place),
    dueAt: isWeekly ? first + place * 7 * day : addMonths(first, place),
  }));
};
