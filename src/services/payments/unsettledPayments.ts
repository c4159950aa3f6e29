import { storageKeys } from '@/contract/names/storageKeys';
import { generateOrderId } from '@/core/generateOrderId';
import { keyValueStore } from '@/core/keyValueStore';
import { parseJSONArrayString } from '@/core/values/json';
import type { Purchase } from './paymentKind';

/** A payment that the phone remembers until its result is known. */
export interface UnsettledPayment<Details = unknown> {
  reference: string;
  /** In milliseconds. */
  startedAt: number;
  /** A short code made from the payee. It stays on the phone after a sign-out, when `payee` is removed. */
  payeeMark?: string;
  /** If the owner has signed out since the payment, `payee`, `amount` and `details` are missing. */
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

/**
 * Makes a short code from a payee. The code doesn't contain the payee's name or number, but it is long enough to tell
 * payees apart.
 */
export const markOf = (payee = '') => {
  let mark = 0;
  for (const letter of payee) mark = (Math.imul(31, mark) + letter.charCodeAt(0)) | 0;
  return mark.toString(36);
};

/** True if an earlier payment went to this payee, or if the phone doesn't know any more who was paid. */
export const isPaidTo = (
  { payee: known, payeeMark }: UnsettledPayment,
  { payee, formerPayees = [] }: Pick<Purchase<unknown>, 'payee' | 'formerPayees'>,
) =>
  [payee, ...formerPayees].some((name) =>
    known === undefined ? payeeMark === undefined || payeeMark === markOf(name) : known === name,
  );

/**
 * References of payments for which the owner has read two things: nothing new was sent, and another payment is
 * possible. A new start forgets them.
 */
export const repeatableReferences = new Set<string>();

const { FMCG_ACCOUNT_ID, UNSETTLED_PAYMENTS, UNSETTLED_PAYMENT_DETAILS, USER_NAME } = storageKeys;

export const payingAccount = () => String(keyValueStore.get(FMCG_ACCOUNT_ID) || keyValueStore.get(USER_NAME));

/** The marks stay on the phone after a sign-out, so that owners who sign in again don't pay twice. */
const readMarks = () => parseJSONArrayString<Mark>(keyValueStore.get(UNSETTLED_PAYMENTS));
/** The details tell about the owner's business, so they are removed at a sign-out. */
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

/**
 * The signed-in account's payments whose result isn't known, the oldest first. Without `kind`, payments of all kinds.
 */
export const unsettledPayments = <Details>(kind?: string): UnsettledPayment<Details>[] => {
  const account = payingAccount();
  const details = readDetails();
  return readMarks()
    .filter((mark) => mark.account === account && (!kind || mark.kind === kind))
    .map(({ reference, startedAt, payeeMark }) => ({ reference, startedAt, payeeMark, ...details[reference] }));
};

/**
 * If the result of a purchase isn't known, this returns the same reference again, so that another try counts as the
 * same payment. Otherwise it returns a new reference.
 */
export const referenceFor = ({ reference }: { reference?: string }) =>
  unsettledPayments().some((payment) => payment.reference === reference) ? reference : generateOrderId();

/** Stores a payment. Returns false if the phone had no room for it. */
export const keepPayment = (kind: string, { reference, startedAt, ...described }: UnsettledPayment) => {
  const { marks, details } = without(reference);
  const mark = { account: payingAccount(), kind, reference, startedAt, payeeMark: markOf(described.payee) };
  save([...marks, mark], { ...details, [reference]: described });
  return readMarks().some((mark) => mark.reference === reference) && reference in readDetails();
};

/**
 * Call it when the result of a payment is known, or when its reference may not be used again. If the payment's own
 * answer has told the result, the app already does this. So a feature calls it only for a result that it has learnt in
 * another way.
 */
export const forgetPayment = (reference: string) => {
  const { marks, details } = without(reference);
  save(marks, details);
};
