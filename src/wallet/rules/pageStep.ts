import type { ResponseUrls } from '@/contract/records/topUp';

/** What happens on the page: a top-up by one of three ways, the payment of a Ledra bill, or the link to a bank account. */
export type PageKind = 'gcash' | 'linkedBank' | 'oneTime' | 'ledraBill' | 'link';

/** Where it leads: to the e-wallet's app, to the end of what happens there, or past the page's own mark of a payment. */
type PageStep = 'app' | 'processing' | 'failure' | 'success' | 'paid' | 'error';

type Ends = Pick<ResponseUrls, 'success_redirect_url' | 'failure_redirect_url'>;

/** The service and the page may differ in how they begin an address. */
export const leadsTo = (address: string, end = '') => address.includes(end.slice(7));

/** What an address means to which the page has led. Nothing, while its owner isn't done there. */
export const pageStep = (kind: PageKind, address: string, ends: Ends): PageStep | undefined => {
  if (address.startsWith('gcash://')) return 'app';
  if (kind === 'oneTime' && !/[?&]exitUrl=[^&#]/.test(address)) return 'processing';
  if (leadsTo(address, ends.failure_redirect_url)) return 'failure';
  if (leadsTo(address, ends.success_redirect_url)) return 'success';
  if (kind === 'link') return undefined;
  if (address.includes('/success')) return 'paid';
  return address.includes('#/error') ? 'error' : undefined;
};
