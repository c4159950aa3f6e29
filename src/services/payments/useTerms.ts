import { useOwnerReturn } from '@/core/screenFocus';
import { type Loaded, useLoad } from '@/services/requests/useLoad';

/**
 * `useLoad` for what a purchase goes by: fees, prices, limits, ways to pay. They change while the app stays open, so they
 * are read anew whenever the owner comes back, as from a payment that was refused for them.
 */
export const useTerms = <Data>(load: () => Promise<Data>, key?: string | false): Loaded<Data> => {
  const terms = useLoad(load, key);
  useOwnerReturn(terms.reload);
  return terms;
};
