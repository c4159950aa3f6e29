import type { LinkCommandKey } from '@/contract/names/linkCommands';
import type { Link } from '@/core/links';
import { followLink, markPlace } from '@/core/navigation';
import { recordError } from '@/platform/vendors/crashReports';
import { noNetworkToast, tellOfWait } from '@/ui/overlays/Toast';

/** In milliseconds. */
const pause = 5000;

/** All commands load with the first link. It can be asked for as soon as there is one, before anything can open. */
export const fetchLinkCommands = () => import('./deepLinkCommands');

let latest: Link | undefined;

/**
 * Runs a link's command, as soon as its code can be had; of several that wait, the last one's. Whoever has gone elsewhere
 * meanwhile isn't led away, and one that fails ends where it is.
 */
export const runLinkCommand = (key: LinkCommandKey, link: Link) => {
  const goOn = followLink(markPlace);
  latest = link;
  const run = async (isToldOf = false): Promise<unknown> => {
    const commands = await tellOfWait(fetchLinkCommands()).catch(() => undefined);
    if (commands) return goOn(() => link === latest && commands.deepLinkCommands[key](link));
    if (!isToldOf) noNetworkToast();
    await new Promise((end) => setTimeout(end, pause));
    return goOn(() => link === latest && run(true));
  };
  run().catch(recordError);
};
