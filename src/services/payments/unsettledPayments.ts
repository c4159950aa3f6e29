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
  /** References of earlier payments. The owner wanted this one in place of them. */
  replaces?: readonly string[];
}

/** Makes a short code that hides the payee's name and number. Two payees almost never have the same code. */
export const markOf = (payee = '') => {
  let mark = 0;
  for (const letter of payee) mark = (Math.imul(31, mark) + letter.charCodeAt(0)) | 0;
  return mark.toString(36);
};

/** The mark of a payment's payee. After a sign-out, the phone no longer knows the payee, but it still has the mark. */
export const payeeMarkOf = ({ payee, payeeMark, reference }: UnsettledPayment) =>
  payee === undefined ? (payeeMark ?? markOf(reference)) : markOf(payee);

/** True if an earlier payment went to this payee. Also true if the phone has forgotten who was paid. */
export const isPaidTo = (
  { payee: known, payeeMark }: UnsettledPayment,
  { payee, formerPayees = [] }: Pick<Purchase<unknown>, 'payee' | 'formerPayees'>,
) =>
  [payee, ...formerPayees].some((name) =>
    known === undefined ? payeeMark === undefined || payeeMark === markOf(name) : known === name,
  );

/**
 * References of payments that the owner may make a second time. The owner has pressed "pay" again and has read that the
 * app sent nothing new, so one more press really means a second payment.
 */
export const repeatableReferences = new Set<string>();

const { FMCG_ACCOUNT_ID, UNSETTLED_PAYMENTS, UNSETTLED_PAYMENT_DETAILS, USER_NAME } = storageKeys;

export const payingAccount = () => String(keyValueStore.get(FMCG_ACCOUNT_ID) || keyValueStore.get(USER_NAME));

/**
 * Reads the marks of all unsettled payments. The marks stay on the phone after a sign-out, because without them, an
 * owner who signs in again could pay twice.
 */
const readMarks = () => parseJSONArrayString<Mark>(keyValueStore.get(UNSETTLED_PAYMENTS));
/** Reads the payees, amounts and details. They are about the owner's business, so a sign-out removes them. */
const readDetails = () => keyValueStore.getJSONObject<Record<string, object>>(UNSETTLED_PAYMENT_DETAILS);

/** References of the earlier payments that this one replaces. */
export const replacedBy = (reference: string) =>
  readMarks().find((mark) => mark.reference === reference)?.replaces ?? [];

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
 * The signed-in account's payments that the phone remembers, the oldest first. Without `kind`, it returns all kinds. A
 * payment that was replaced counts again only if the newer one was never made.
 */
export const unsettledPayments = <Details>(kind?: string): UnsettledPayment<Details>[] => {
  const account = payingAccount();
  const details = readDetails();
  const marks = readMarks();
  const replaced = marks.flatMap(({ replaces = [] }) => replaces);
  return marks
    .filter((mark) => mark.account === account && (!kind || mark.kind === kind) && !replaced.includes(mark.reference))
    .map(({ reference, startedAt, payeeMark }) => ({ reference, startedAt, payeeMark, ...details[reference] }));
};

/**
 * If the result of a purchase isn't known, this returns its old reference. Another attempt then counts as the same
 * payment. Otherwise, it returns a new reference.
 */
export const referenceFor = ({ reference }: { reference?: string }) =>
  unsettledPayments().some((payment) => payment.reference === reference) ? reference : generateOrderId();

/** Stores a payment. Returns false if the phone had no room for it. */
export const keepPayment = (kind: string, payment: UnsettledPayment, replaces = replacedBy(payment.reference)) => {
  const { reference, startedAt, ...described } = payment;
  const { marks, details } = without(reference);
  const mark = { account: payingAccount(), kind, reference, startedAt, payeeMark: payeeMarkOf(payment), replaces };
  save([...marks, mark], { ...details, [reference]: described });
  return readMarks().some((mark) => mark.reference === reference) && reference in readDetails();
};

/** Forgets a payment. If the owner still has to read its result, call `noteResult` instead. */
export const forgetPayment = (reference: string) => {
  const { marks, details } = without(reference);
  save(marks, details);
};
