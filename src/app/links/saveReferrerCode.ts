import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { parseAddress } from '@/core/values/addresses';
import { Toast } from '@/ui/overlays/Toast';

/** What the service behind a short link tells of it. */
interface LinkParameters {
  '+clicked_branch_link'?: unknown;
  $desktop_url?: string;
}

/** Keeps the code of whoever has invited the owner: it goes with the sign-up. */
export const saveReferrerCode = (parameters: LinkParameters = {}, address = '') => {
  const isClicked = String(parameters['+clicked_branch_link']) === 'true';
  const code = parseAddress((isClicked && parameters.$desktop_url) || address)?.searchParams.get('referrer');
  if (!code) return;
  keyValueStore.set(storageKeys.REFERRER_CODE, code);
  Toast({ message: 'Referrer Code Saved', kind: 'good' });
};
