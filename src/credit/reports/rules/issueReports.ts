import { issueTypes } from '@/contract/credit';
import { FormFieldType } from '@/contract/eServices';
import type { CreditTransactionRecord, IssueReport, IssueTypeRecord } from '@/contract/records/credit';
import { getTimeFromDate, toShortDate } from '@/core/values/dates';
import { orderBy } from '@/core/values/orderBy';

/** The owner's answers about a problem. Each type of problem needs only one of these three fields. */
export interface IssueAnswers {
  details: Readonly<Record<string, string>>;
  text: string;
  /** Ids of transactions, in the order in which the owner chose them. */
  chosen: readonly number[];
}

export const noAnswers: IssueAnswers = { details: { amount: '', shipper_name: '', date: '' }, text: '', chosen: [] };

/** Sorts the types of problems. The types with a form for an amount, a name and a date come first. */
export const orderIssueTypes = (types: readonly IssueTypeRecord[]) =>
  orderBy([...types], [({ app_screentype }) => Number(app_screentype !== issueTypes.DETAILS)]);

/** Keeps only the digits and the first point. */
const toAmount = (text: string) => {
  const [whole = '', ...rest] = text.replace(/[^\d.]/g, '').split('.');
  return rest.length ? `${whole}.${rest.join('')}` : whole;
};

export const withDetail = (answers: IssueAnswers, name: string, value: string): IssueAnswers => ({
  ...answers,
  details: { ...answers.details, [name]: name === FormFieldType.AMOUNT ? toAmount(value) : value },
});

export const withChosen = (answers: IssueAnswers, id: number, isChosen: boolean): IssueAnswers => ({
  ...answers,
  chosen: isChosen ? [...answers.chosen, id] : answers.chosen.filter((one) => one !== id),
});

export const isAnswered = (form: string | undefined, { details, text, chosen }: IssueAnswers) => {
  if (form === issueTypes.DETAILS) return Object.values(details).every((value) => value.trim());
  if (form === issueTypes.GENERIC) return text.trim() !== '';
  return form !== issueTypes.TRANSACTIONS || chosen.length > 0;
};

const entry = (key: string, value: string) => ({ key, value });

/** The answers in the format that the service needs. */
export const reportedDetails = (
  form: string | undefined,
  { details, text, chosen }: IssueAnswers,
): IssueReport['details'] => {
  if (form === issueTypes.DETAILS) {
    return JSON.stringify(Object.entries(details).map(([key, value]) => entry(key, value)));
  }
  if (form === issueTypes.GENERIC) return JSON.stringify([entry('details', text)]);
  return form === issueTypes.TRANSACTIONS ? JSON.stringify([entry('transaction_ids', chosen.join())]) : {};
};

/** The transactions to choose from, the newest first. `content` is the date that the row of a transaction shows. */
export const toChoices = (transactions: readonly CreditTransactionRecord[]) =>
  orderBy([...transactions], [({ transaction_date }) => -getTimeFromDate(transaction_date)]).map((one) => ({
    ...one,
    content: one.transaction_date ? toShortDate(one.transaction_date) : undefined,
  }));
