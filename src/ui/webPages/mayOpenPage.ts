import { appStrings } from '@/core/appStrings';
import { openInApp, openLink } from '@/platform/links/openLink';
import { Toast } from '@/ui/overlays/Toast';
import { getAppLink } from './appLink';

/** If a link belongs to another app, this opens it there. Returns true if the page itself may follow the link. */
export const mayOpenPage = (link: string) => {
  const app = getAppLink(link);
  if (!app) return true;
  const opening = app.storePage ? openInApp(app.address, app.storePage) : openLink(app.address);
  opening.then((isOpen) => isOpen || Toast({ message: appStrings.NO_SUPPORTED_APPS_FOUND }));
  return false;
};
