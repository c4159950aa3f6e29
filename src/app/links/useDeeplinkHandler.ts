import { useEffect, useRef } from 'react';
import { isLinkCommand } from '@/contract/names/linkCommands';
import { isOwnLink, redirect } from '@/core/links';
import { envConfig } from '@/core/settings/envConfig';
import { whenIdle } from '@/platform/device/idle';
import { getLaunchLink, onLink } from '@/platform/links/links';
import { useInitiateKYC } from '@/profile/requests/useInitiateKYC';
import { noteLink } from './noteLink';
import { openNamedScreen } from './openNamedScreen';
import { deeplinkPaths, parseURL } from './parseURL';
import { readInstallReferrer } from './readInstallReferrer';
import { fetchLinkCommands, runLinkCommand } from './runLinkCommand';
import { whenFrameReady } from './whenFrameReady';

interface OutsideLink {
  url: string;
  /** Starts the check of the owner's identity. */
  initaiteKYC?: () => void;
}

/** In milliseconds. If the same link comes again within this time, it was a double tap, so ignore it. */
const doubleTap = 1000;

/** Runs the command of a link from outside. If the link has no known command, the home opens. */
export const handleURL = ({ url, initaiteKYC = () => {} }: OutsideLink) => {
  const parsed = parseURL(url);
  if (!parsed) return;
  const { path, ...link } = parsed;
  if (path === deeplinkPaths.VERIFY_ACCOUNT) initaiteKYC();
  else runLinkCommand(isLinkCommand(path) ? path : 'home', link);
};

/** Follows the links that the system gives to the app: the link that started the app, and later links. */
export const useDeeplinkHandler = () => {
  const { onInitiateKYC } = useInitiateKYC();
  const last = useRef({ url: '', at: 0 });

  useEffect(() => {
    const follow = (url: string | null) => {
      if (!url) return;
      noteLink(url);
      if (isOwnLink(url)) return redirect({ redirect_to: url });
      const isRepeated = url === last.current.url && Date.now() - last.current.at < doubleTap;
      last.current = { url, at: Date.now() };
      if (isRepeated) return;
      fetchLinkCommands().catch(() => {});
      whenFrameReady(() => handleURL({ url, initaiteKYC: onInitiateKYC }));
    };
    if (!envConfig.production) openNamedScreen();
    getLaunchLink().then(follow, () => {});
    whenIdle(readInstallReferrer);
    return onLink(follow);
  }, []);
};
