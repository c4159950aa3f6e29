import { useOwnerReturn } from '@/core/screenFocus';
import { getSession } from '@/core/session';
import { type Loaded, useLoad } from '@/services/requests/useLoad';
import { tellNotSent } from './payOnce';
import { unsettledPayments } from './unsettledPayments';

declare const asked: unique symbol;

/** Each payment needs a value of this type. The app makes this value only after all parts of the sum have loaded. */
export interface Terms {
  readonly [asked]: true;
}

const terms = {} as Terms;

/** Use these terms if the owner has typed the sum and no fee is added, because nothing has to load then. */
export const typedSum = terms;

/**
 * Call it after a press on "pay". It loads everything that the purchase depends on, such as fees, and returns the terms
 * that the payment needs.
 */
export const askTerms = async (load: () => Promise<unknown>): Promise<Terms> => {
  try {
    await load();
    return terms;
  } catch (failure) {
    // Unsettled payments may have been sent. If there are none, tell the owner that nothing was sent.
    if (getSession().isTokenExpired && !unsettledPayments().length) tellNotSent();
    throw failure;
  }
};

/** Shows whether a page has loaded everything that its sum depends on. `PayButton` waits for it. */
export interface AskedTerms {
  /** Missing while the page loads and after a failure, because the sum may be wrong then. */
  terms?: Terms;
  isAsking: boolean;
  reload: () => Promise<unknown>;
}

/**
 * Like `useLoad`, for everything that a purchase depends on, such as fees, prices and limits. These can change while
 * the app is open, so they load again whenever the owner comes back to the screen.
 */
export const useTerms = <Data>(load: () => Promise<Data>, key?: string | false): Loaded<Data> & AskedTerms => {
  const loaded = useLoad(load, key);
  const { status, isReloading, hasFailed, reload } = loaded;
  useOwnerReturn(reload);
  const isAsking = status === 'loading' || isReloading;
  return { ...loaded, isAsking, terms: isAsking || hasFailed ? undefined : terms };
};

/** Joins the loading states of a sum's parts. Without parts, nothing has to load, so the sum counts as loaded. */
export const joinTerms = (parts: readonly AskedTerms[]): AskedTerms => ({
  terms: parts.every((part) => part.terms) ? terms : undefined,
  isAsking: parts.some(({ isAsking }) => isAsking),
  reload: () => Promise.all(parts.filter((part) => !part.terms).map(({ reload }) => reload())),
});
