import { useOwnerReturn } from '@/core/screenFocus';
import { getSession } from '@/core/session';
import { type Loaded, useLoad } from '@/services/requests/useLoad';
import { tellNotSent } from './payOnce';
import { unsettledPayments } from './unsettledPayments';

declare const asked: unique symbol;

/** Says that all parts of a sum were asked for where it was agreed to. Nothing can be paid without. */
export interface Terms {
  readonly [asked]: true;
}

const terms = {} as Terms;

/** For a sum that its owner has just typed, and to which nothing is added. */
export const typedSum = terms;

/** For a press on "pay". If it ends at the login, the owner reads after it that nothing was sent. */
export const askTerms = async (load: () => Promise<unknown>): Promise<Terms> => {
  try {
    await load();
    return terms;
  } catch (failure) {
    // A payment that is tried again may have been made the first time.
    if (getSession().isTokenExpired && !unsettledPayments().length) tellNotSent();
    throw failure;
  }
};

/** How far a page is with what it asks for. `PayButton` waits for it. */
export interface AskedTerms {
  /** Missing while it is asked for, and after a failure: what shows may be from before. */
  terms?: Terms;
  isAsking: boolean;
  reload: () => Promise<unknown>;
}

/**
 * `useLoad` for what a purchase goes by: fees, prices, limits, ways to pay. They change while the app stays open, so they
 * are read anew whenever the owner comes back, as from a payment that was refused for them.
 */
export const useTerms = <Data>(load: () => Promise<Data>, key?: string | false): Loaded<Data> & AskedTerms => {
  const loaded = useLoad(load, key);
  const { status, isReloading, hasFailed, reload } = loaded;
  useOwnerReturn(reload);
  const isAsking = status === 'loading' || isReloading;
  return { ...loaded, isAsking, terms: isAsking || hasFailed ? undefined : terms };
};

/** Several of them as one. Without any, the sum is as it was typed. */
export const joinTerms = (parts: readonly AskedTerms[]): AskedTerms => ({
  terms: parts.every((part) => part.terms) ? terms : undefined,
  isAsking: parts.some(({ isAsking }) => isAsking),
  reload: () => Promise.all(parts.filter((part) => !part.terms).map(({ reload }) => reload())),
});
