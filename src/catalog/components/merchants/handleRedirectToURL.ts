import type { MerchantRecord } from '@/contract/records/merchant';
import { canOpenLink, openLink } from '@/platform/links/openLink';
import { Toast } from '@/ui/overlays/Toast';

/** Opens the web page of a supplier that sells on this page instead of in the app. */
export const handleRedirectToURL = async ({ user_link = '', name }: Partial<MerchantRecord>) => {
  const canOpen = await canOpenLink(user_link);
  Toast({ message: `${canOpen ? 'Opening' : 'Unable to open'} ${name || 'link'}`, kind: canOpen ? 'note' : 'bad' });
  if (canOpen) openLink(user_link);
};
