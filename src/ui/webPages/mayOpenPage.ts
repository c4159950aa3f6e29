import { appStrings } from '@/core/appStrings';
import { openInApp, openLink } from '@/platform/links/openLink';
import { Toast } from '@/ui/overlays/Toast';
import { getAppLink } from './appLink';

/** Returns true if the web page itself may open the link. Otherwise, this opens the link in another app. */
export const mayOpenPage = (link: string) => {
  const app = getAppLink(link);
  if (!app) return true;
  const opening = app.storePage ? openInApp(app.address, app.storePage) : openLink(app.address);
  opening.then((isOpen) => isOpen || Toast({ message: appStrings.NO_SUPPORTED_APPS_FOUND }));
  return false;
};
