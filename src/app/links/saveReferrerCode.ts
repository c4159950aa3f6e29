import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { parseAddress } from '@/core/values/addresses';
import { Toast } from '@/ui/overlays/Toast';

/** The data that the short-link service sends when the owner opens a short link. */
interface LinkParameters {
  '+clicked_branch_link'?: unknown;
  $desktop_url?: string;
}

/** Stores the code of the person who has invited the owner. The sign-up sends it. */
export const saveReferrerCode = (parameters: LinkParameters = {}, address = '') => {
  const isClicked = String(parameters['+clicked_branch_link']) === 'true';
  const code = parseAddress((isClicked && parameters.$desktop_url) || address)?.searchParams.get('referrer');
  if (!code) return;
  keyValueStore.set(storageKeys.REFERRER_CODE, code);
  Toast({ message: 'Referrer Code Saved', kind: 'good' });
};
