import type { ResponseUrls } from '@/contract/records/topUp';

/** The purpose of a payment page: to top up in one of three ways, to pay a Ledra bill, or to link a bank account. */
export type PageKind = 'gcash' | 'linkedBank' | 'oneTime' | 'ledraBill' | 'link';

/**
 * The meaning of a URL that a payment page opens. For `app`, the e-wallet's app opens. After `paid`, the page stays
 * open. After `error`, it closes a few seconds later. After the others, it closes at once.
 */
type PageStep = 'app' | 'processing' | 'failure' | 'success' | 'paid' | 'error';

type Ends = Pick<ResponseUrls, 'success_redirect_url' | 'failure_redirect_url'>;

/**
 * True if `address` contains the URL `end`. The first seven characters of `end` are ignored, because one URL may begin
 * with "http" and the other with "https". If the service has sent no `end`, no address contains it.
 */
export const leadsTo = (address: string, end = '') => end !== '' && address.includes(end.slice(7));

/** Returns the meaning of a URL that the page opens. Most URLs have no meaning for the app. */
export const pageStep = (kind: PageKind, address: string, ends: Ends): PageStep | undefined => {
  if (address.startsWith('gcash://')) return 'app';
  if (kind === 'oneTime' && !/[?&]exitUrl=[^&#]/.test(address)) return 'processing';
  if (leadsTo(address, ends.failure_redirect_url)) return 'failure';
  if (leadsTo(address, ends.success_redirect_url)) return 'success';
  if (kind === 'link') return undefined;
  if (address.includes('/success')) return 'paid';
  return address.includes('#/error') ? 'error' : undefined;
};
