import { storageKeys } from '@/contract/names/storageKeys';
import { generateOrderId } from '@/core/generateOrderId';
import { keyValueStore } from '@/core/keyValueStore';
import { parseJSONArrayString } from '@/core/values/json';
import type { Purchase } from './paymentKind';

/** What the phone remembers of a payment even after a sign-out. */
interface Mark {
  account: string;
  kind: string;
  reference: string;
  /** In milliseconds. */
  startedAt: number;
  /** A short code made from the payee. */
  payeeMark?: string;
  /** A short code made from the goods of an order. */
  goodsMark?: string;
  /** True if the owner has agreed to make this payment beside an equal one. */
  isAgreed?: boolean;
  /** References of earlier payments. The owner wanted this one in place of them. */
  replaces?: readonly string[];
  /** The time when the app learned that the payment was made. */
  paidAt?: number;
  /** The service's own id of the payment, if the payment is looked up by it. */
  serviceId?: string;
  /** True if the owner has verified the payment. */
  isProved?: boolean;
  /** True if the service has answered the last attempt with an error. It would refuse this reference again. */
  isUsedUp?: boolean;
  /**
   * True if this error also shows that no earlier attempt is on its way. So unless the service already has the payment,
   * it will never be made.
   */
  isRefused?: boolean;
  /** True if the owner has paid once more, before anybody could tell how this payment ends. */
  isOvertaken?: boolean;
  /** The time from which on nothing is left to tell about this payment. */
  toldAt?: number;
}

/** A payment that the phone remembers until the owner has read its result. If it was made, ten minutes longer. */
export interface UnsettledPayment<Details = unknown> extends Omit<Mark, 'account' | 'kind'> {
  /** If the owner has signed out since the payment, `payee`, `amount` and `details` are missing. */
  payee?: string;
  amount?: number;
  details?: Details;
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

export const goodsMarkOf = ({ goods }: Pick<Purchase<unknown>, 'goods'>) => goods && markOf(goods);

/** True if an earlier payment went to this payee. Also true if the phone has forgotten who was paid. */
export const isPaidTo = (
  { payee: known, payeeMark }: UnsettledPayment,
  { payee, formerPayees = [] }: Pick<Purchase<unknown>, 'payee' | 'formerPayees'>,
) =>
  [payee, ...formerPayees].some((name) =>
    known === undefined ? payeeMark === undefined || payeeMark === markOf(name) : known === name,
  );

const { FMCG_ACCOUNT_ID, UNSETTLED_PAYMENTS, UNSETTLED_PAYMENT_DETAILS, USER_NAME } = storageKeys;

export const payingAccount = () => String(keyValueStore.get(FMCG_ACCOUNT_ID) || keyValueStore.get(USER_NAME));

/** In milliseconds. For this time after `toldAt`, the app asks the owner before it makes an equal payment. */
const memory = 10 * 60_000;

/**
 * Reads the marks of all payments that the phone remembers. The marks stay on the phone after a sign-out, because
 * without them, an owner who signs in again could pay twice.
 */
const readMarks = () =>
  parseJSONArrayString<Mark>(keyValueStore.get(UNSETTLED_PAYMENTS)).filter(
    ({ toldAt }) => !toldAt || Math.abs(Date.now() - toldAt) < memory,
  );
/** Reads the payees, amounts and details. They are about the owner's business, so a sign-out removes them. */
const readDetails = () => keyValueStore.getJSONObject<Record<string, { amount?: number }>>(UNSETTLED_PAYMENT_DETAILS);

/** References of the earlier payments that this one replaces. */
export const replacedBy = (reference: string) =>
  readMarks().find((mark) => mark.reference === reference)?.replaces ?? [];

/** Saves the marks, and removes the details of all other payments. */
const save = (marks: readonly Mark[], changed: object = {}) => {
  const details = { ...readDetails(), ...changed };
  const kept = marks.flatMap(({ reference }) => (details[reference] ? [[reference, details[reference]]] : []));
  keyValueStore.multiSet([
    [UNSETTLED_PAYMENTS, JSON.stringify(marks)],
    [UNSETTLED_PAYMENT_DETAILS, JSON.stringify(Object.fromEntries(kept))],
  ]);
};

/**
 * All payments of the signed-in account that the phone remembers, the oldest first. This includes payments whose result
 * the owner has read. Without `kind`, it returns all kinds.
 */
export const knownPayments = <Details>(kind?: string): UnsettledPayment<Details>[] => {
  const account = payingAccount();
  const details = readDetails();
  return readMarks()
    .filter((mark) => mark.account === account && (!kind || mark.kind === kind))
    .map(({ account: _, kind: __, ...mark }) => ({ ...mark, ...details[mark.reference] }));
};

/**
 * The payments whose result the owner hasn't read yet. A payment that was replaced counts again only if the newer one
 * was never made.
 */
export const unsettledPayments = <Details>(kind?: string) => {
  const known = knownPayments<Details>(kind);
  const replaced = known.flatMap(({ replaces = [] }) => replaces);
  return known.filter(({ reference, toldAt }) => !toldAt && !replaced.includes(reference));
};

/**
 * If the result of a purchase isn't known, this returns its old reference. Another attempt then counts as the same
 * payment. Otherwise, it returns a new reference.
 */
export const referenceFor = ({ reference }: { reference?: string }) =>
  unsettledPayments().some((payment) => payment.reference === reference) ? reference : generateOrderId();

/** Stores a payment. Returns false if the phone had no room for it. */
export const keepPayment = (kind: string, payment: UnsettledPayment, replaces = replacedBy(payment.reference)) => {
  const { payee, amount, details, ...sent } = { ...payment, paidAt: undefined, toldAt: undefined };
  const { reference } = sent;
  const isOther = (one: string) => one !== reference;
  // A payment that is tried again is no longer replaced by a later one.
  const others = readMarks().flatMap((mark) =>
    isOther(mark.reference) ? [{ ...mark, replaces: mark.replaces?.filter(isOther) }] : [],
  );
  const own = { account: payingAccount(), kind, payeeMark: payeeMarkOf(payment), replaces: replaces.filter(isOther) };
  save([...others, { ...sent, ...own }], { [reference]: { payee, amount, details } });
  return readMarks().some((mark) => mark.reference === reference) && reference in readDetails();
};

const change = (reference: string, changed: (mark: Mark) => Partial<Mark>) =>
  readMarks().map((mark) => (mark.reference === reference ? { ...mark, ...changed(mark) } : mark));

/** Call it as soon as the app knows whether a payment was made. */
export const markPaid = (reference: string, isPaid: boolean) =>
  save(change(reference, () => ({ paidAt: isPaid ? Date.now() : undefined })));

export const markOvertaken = (reference: string) => save(change(reference, () => ({ isOvertaken: true })));

/**
 * Call it if the service has made an earlier order in place of the one that was sent. The phone then forgets the amount,
 * because it belongs to the order that was sent.
 */
export const correctGoods = (reference: string, goods: string) =>
  save(
    change(reference, () => ({ goodsMark: goodsMarkOf({ goods }) })),
    { [reference]: { ...readDetails()[reference], amount: undefined } },
  );

/**
 * Call it when nothing is left to tell about a payment. If it was made, the phone remembers it for ten minutes more, but
 * not for whom. If the owner still has to read the result, call `noteResult` instead.
 */
export const forgetPayment = (reference: string) => {
  const told = change(reference, ({ toldAt = Date.now() }) => ({ toldAt }));
  save(
    told.filter((mark) => mark.paidAt || mark.reference !== reference),
    { [reference]: { amount: readDetails()[reference]?.amount } },
  );
};
