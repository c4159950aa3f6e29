import type { LinkCommandKey } from '@/contract/names/linkCommands';
import type { Link } from '@/core/links';
import { followLink } from '@/core/navigation';
import { recordError } from '@/platform/vendors/crashReports';
import { noNetworkToast } from '@/ui/overlays/Toast';

/** Runs a link's command. All of them load with the first link; one that fails ends where it is. */
export const runLinkCommand = (key: LinkCommandKey, link: Link) => {
  import('./deepLinkCommands')
    .then(
      ({ deepLinkCommands }) => followLink(() => deepLinkCommands[key](link)),
      () => noNetworkToast(),
    )
    .catch(recordError);
};
