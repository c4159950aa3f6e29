import type { Link } from '@/core/links';
import { parseAddress } from '@/core/values/addresses';

/**
 * Paths of older links. `parseURL` turns a path with "-" into the key of its command: "services-telco" becomes
 * "services_telco".
 */
export const deeplinkPaths = {
  SERVICES_BILL_PAYMENTS: 'services-bill-payments',
  SERVICES_TELCO: 'services-telco',
  SERVICES_DIGITAL_PROVIDER: 'services-digital-provider',
  SERVICES_WALLET: 'services-wallet',
  VERIFY_ACCOUNT: 'verify_account',
} as const;

export const deeplinkParams = {
  ID: 'id',
  CATEGORY: 'category',
  QUERY: 'query',
  MERCHANT_ID: 'merchant_id',
  SOURCE: 'source',
  SUBCATEGORY_ID: 'subcat_id',
} as const satisfies Record<string, keyof Link>;

const writtenWithHyphens: readonly string[] = Object.values(deeplinkPaths);

/** The command and the parameters in a link from outside, or nothing if the text is no URL. */
export const parseURL = (text: string): (Link & { path: string }) | undefined => {
  const url = parseAddress(text);
  if (!url) return undefined;
  const path = url.pathname.replace(/^\//, '');
  const parameters = Object.values(deeplinkParams).map((name) => [name, url.searchParams.get(name) ?? undefined]);
  return {
    path: writtenWithHyphens.includes(path) ? path.replaceAll('-', '_') : path,
    ...Object.fromEntries(parameters),
  };
};
