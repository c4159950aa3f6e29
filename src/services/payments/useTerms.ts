import { useOwnerReturn } from '@/core/screenFocus';
import { getSession } from '@/core/session';
import { type Loaded, useLoad } from '@/services/requests/useLoad';
import { tellNotSent } from './payOnce';
import { unsettledPayments } from './unsettledPayments';

declare const asked: unique symbol;

/**
 * Proves that the page had loaded all parts of the sum when the owner agreed to it. Nothing can be paid without this
 * proof.
 */
export interface Terms {
  readonly [asked]: true;
}

const terms = {} as Terms;

/** The terms of a sum that the owner has just typed, if no fee is added to it. */
export const typedSum = terms;

/**
 * Loads the terms after a press on "pay". If the sign-in has ended, the owner has to sign in again, and then reads that
 * nothing was sent.
 */
export const askTerms = async (load: () => Promise<unknown>): Promise<Terms> => {
  try {
    await load();
    return terms;
  } catch (failure) {
    // If there is an unsettled payment, it may be an earlier try that was sent. So don't say that nothing was sent.
    if (getSession().isTokenExpired && !unsettledPayments().length) tellNotSent();
    throw failure;
  }
};

/** Tells whether a page has loaded everything that its sum depends on. `PayButton` waits for it. */
export interface AskedTerms {
  /** Missing while the page loads and after a failure, because the shown data may be old. */
  terms?: Terms;
  isAsking: boolean;
  reload: () => Promise<unknown>;
}

/**
 * `useLoad` for everything that a purchase depends on: fees, prices, limits and ways to pay. They can change while the
 * app is open. So they load again whenever the owner comes back to the screen, for example after a payment was refused
 * because of them.
 */
export const useTerms = <Data>(load: () => Promise<Data>, key?: string | false): Loaded<Data> & AskedTerms => {
  const loaded = useLoad(load, key);
  const { status, isReloading, hasFailed, reload } = loaded;
  useOwnerReturn(reload);
  const isAsking = status === 'loading' || isReloading;
  return { ...loaded, isAsking, terms: isAsking || hasFailed ? undefined : terms };
};

/** Joins several terms into one. An empty list is for a sum that the owner has typed. */
export const joinTerms = (parts: readonly AskedTerms[]): AskedTerms => ({
  terms: parts.every((part) => part.terms) ? terms : undefined,
  isAsking: parts.some(({ isAsking }) => isAsking),
  reload: () => Promise.all(parts.filter((part) => !part.terms).map(({ reload }) => reload())),
});
