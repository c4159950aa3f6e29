import { isLinkCommand } from '@/contract/names/linkCommands';
import { deeplinkPaths, parseURL } from './parseURL';
import { runLinkCommand } from './runLinkCommand';

interface OutsideLink {
  url: string;
  /** Starts the check of who the owner is. */
  initaiteKYC?: () => void;
}

/** Opens what a link from outside names. One that names nothing opens the home. */
export const handleURL = ({ url, initaiteKYC = () => {} }: OutsideLink) => {
  const parsed = parseURL(url);
  if (!parsed) return;
  const { path, ...link } = parsed;
  if (path === deeplinkPaths.VERIFY_ACCOUNT) initaiteKYC();
  else runLinkCommand(isLinkCommand(path) ? path : 'home', link);
};
