import { storageKeys } from '@/contract/names/storageKeys';
import { generateOrderId } from '@/core/generateOrderId';
import { keyValueStore } from '@/core/keyValueStore';
import { parseJSONArrayString } from '@/core/values/json';
import type { Purchase } from './paymentKind';

/** What an owner pays, as the phone remembers it until its end is known. */
export interface UnsettledPayment<Details = unknown> {
  reference: string;
  /** In milliseconds. */
  startedAt: number;
  /** Tells one payee from another without naming any. */
  payeeMark?: string;
  /** This and all below is missing once its owner has signed out since. */
  payee?: string;
  amount?: number;
  details?: Details;
}

interface Mark {
  account: string;
  kind: string;
  reference: string;
  startedAt: number;
  payeeMark?: string;
}

/** Too short to find a payee or customer by, long enough not to take one for another. */
export const markOf = (payee = '') => {
  let mark = 0;
  for (const letter of payee) mark = (Math.imul(31, mark) + letter.charCodeAt(0)) | 0;
  return mark.toString(36);
};

/** Whether an earlier payment went to that payee, as far as the phone still knows. */
export const isPaidTo = (
  { payee: known, payeeMark }: UnsettledPayment,
  { payee, formerPayees = [] }: Pick<Purchase<unknown>, 'payee' | 'formerPayees'>,
) =>
  [payee, ...formerPayees].some((name) =>
    known === undefined ? payeeMark === undefined || payeeMark === markOf(name) : known === name,
  );

/** By their references: the owner has read that nothing was sent beside them, and that another can be. A new start forgets it. */
export const knownAsEarlier = new Set<string>();

const { FMCG_ACCOUNT_ID, UNSETTLED_PAYMENTS, UNSETTLED_PAYMENT_DETAILS, USER_NAME } = storageKeys;

export const payingAccount = () => String(keyValueStore.get(FMCG_ACCOUNT_ID) || keyValueStore.get(USER_NAME));

/** The marks stay on the phone when their owner signs out, so that nobody who signs in again pays twice. */
const readMarks = () => parseJSONArrayString<Mark>(keyValueStore.get(UNSETTLED_PAYMENTS));
/** What tells of the owner's business goes with the account. */
const readDetails = () => keyValueStore.getJSONObject<Record<string, object>>(UNSETTLED_PAYMENT_DETAILS);

const save = (marks: readonly Mark[], details: object) =>
  keyValueStore.multiSet([
    [UNSETTLED_PAYMENTS, JSON.stringify(marks)],
    [UNSETTLED_PAYMENT_DETAILS, JSON.stringify(details)],
  ]);

const without = (reference: string) => {
  const { [reference]: _, ...details } = readDetails();
  return { marks: readMarks().filter((mark) => mark.reference !== reference), details };
};

/** The signed-in account's payments of that kind, or of all, whose end isn't known, the oldest first. */
export const unsettledPayments = <Details>(kind?: string): UnsettledPayment<Details>[] => {
  const account = payingAccount();
  const details = readDetails();
  return readMarks()
    .filter((mark) => mark.account === account && (!kind || mark.kind === kind))
    .map(({ reference, startedAt, payeeMark }) => ({ reference, startedAt, payeeMark, ...details[reference] }));
};

/** Tried again while its end isn't known, a purchase is still the same one. Any other press gets a reference of its own. */
export const referenceFor = ({ reference }: { reference?: string }) =>
  unsettledPayments().some((payment) => payment.reference === reference) ? reference : generateOrderId();

/** Tells whether the phone had room for it. */
export const keepPayment = (kind: string, { reference, startedAt, ...described }: UnsettledPayment) => {
  const { marks, details } = without(reference);
  const mark = { account: payingAccount(), kind, reference, startedAt, payeeMark: markOf(described.payee) };
  save([...marks, mark], { ...details, [reference]: described });
  return readMarks().some((mark) => mark.reference === reference) && reference in readDetails();
};

/**
 * The end of a payment is known, or its reference may not be used again. Only a payment whose own answer leaves its end
 * open needs this: its feature has learnt of the end by itself.
 */
export const forgetPayment = (reference: string) => {
  const { marks, details } = without(reference);
  save(marks, details);
};
