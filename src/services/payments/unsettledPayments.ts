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

/** Makes a short code that hides the payee's name and number. Two payees almost never have the same code. */
export const markOf = (payee = '') => {
  let mark = 0;
  for (const letter of payee) mark = (Math.imul(31, mark) + letter.charCodeAt(0)) | 0;
  return mark.toString(36);
};

/** True if an earlier payment went to this payee. Also true if the phone has forgotten who was paid. */
export const isPaidTo = (
  { payee: known, payeeMark }: UnsettledPayment,
  { payee, formerPayees = [] }: Pick<Purchase<unknown>, 'payee' | 'formerPayees'>,
) =>
  [payee, ...formerPayees].some((name) =>
    known === undefined ? payeeMark === undefined || payeeMark === markOf(name) : known === name,
  );

/** In milliseconds. If a message is visible for a shorter time, the owner hasn't read it. */
export const readingTime = 1000;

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
 * The signed-in account's payments whose result isn't known, the oldest first. Without `kind`, it returns all kinds.
 */
export const unsettledPayments = <Details>(kind?: string): UnsettledPayment<Details>[] => {
  const account = payingAccount();
  const details = readDetails();
  return readMarks()
    .filter((mark) => mark.account === account && (!kind || mark.kind === kind))
    .map(({ reference, startedAt, payeeMark }) => ({ reference, startedAt, payeeMark, ...details[reference] }));
};

/**
 * If the result of a purchase isn't known, this returns its old reference. Another attempt then counts as the same
 * payment. Otherwise, it returns a new reference.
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
 * Forgets a payment whose result is known. Usually, `payOnce` does this. A feature calls it only if it learns the
 * result in another way.
 */
export const forgetPayment = (reference: string) => {
  const { marks, details } = without(reference);
  save(marks, details);
};

/**
 * Forgets a paid payment after a second, because the owner has read the result by then. If the app closes earlier, it
 * shows the result at its next start, so that the owner doesn't pay again.
 */
export const forgetOnceRead = (reference: string) => void setTimeout(() => forgetPayment(reference), readingTime);
