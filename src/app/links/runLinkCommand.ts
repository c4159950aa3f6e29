import type { LinkCommandKey } from '@/contract/names/linkCommands';
import type { Link } from '@/core/links';
import { followLink, markPlace } from '@/core/navigation';
import { recordError } from '@/platform/vendors/crashReports';
import { noNetworkToast, showLoadingIfSlow } from '@/ui/overlays/Toast';

/** If the code of the commands couldn't be loaded, the app tries again after this pause, in milliseconds. */
const pause = 5000;

/** Loads the code of all commands. Call it as soon as there is a link, even if nothing can open yet. */
export const fetchLinkCommands = () => import('./deepLinkCommands');

let latest: Link | undefined;

/**
 * Runs a link's command as soon as its code is loaded. If several links wait, only the last one runs. If the owner has
 * opened another screen in the meantime, the link does nothing.
 */
export const runLinkCommand = (key: LinkCommandKey, link: Link) => {
  const goOn = followLink(markPlace);
  latest = link;
  const run = async (isToldOf = false): Promise<unknown> => {
    const commands = await showLoadingIfSlow(fetchLinkCommands()).catch(() => undefined);
    if (commands) return goOn(() => link === latest && commands.deepLinkCommands[key](link));
    if (!isToldOf) noNetworkToast();
    await new Promise((end) => setTimeout(end, pause));
    return goOn(() => link === latest && run(true));
  };
  run().catch(recordError);
};
