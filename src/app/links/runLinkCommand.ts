import type { LinkCommandKey } from '@/contract/linkCommands';
import type { Link } from '@/core/links';
import { recordError } from '@/platform/crashReports';
import { noNetworkToast } from '@/ui/components/Toast';

/** Runs a link's command. All of them load with the first link; one that fails ends where it is. */
export const runLinkCommand = (key: LinkCommandKey, link: Link) => {
  import('./deepLinkCommands')
    .then(
      ({ deepLinkCommands }) => deepLinkCommands[key](link),
      () => noNetworkToast(),
    )
    .catch(recordError);
};
