import { useEffect, useRef } from 'react';
import { useInitiateKYC } from '@/account/requests/useInitiateKYC';
import { isOwnLink, redirect } from '@/core/links';
import { envConfig } from '@/core/settings/envConfig';
import { whenIdle } from '@/platform/device/idle';
import { getLaunchLink, onLink } from '@/platform/links/links';
import { handleURL } from './handleURL';
import { noteLink } from './noteLink';
import { openNamedScreen } from './openNamedScreen';
import { readInstallReferrer } from './readInstallReferrer';
import { whenFrameReady } from './whenFrameReady';

/** Follows the links that the system hands to the app: the one that has started it, and those opened since. */
export const useDeeplinkHandler = () => {
  const { onInitiateKYC } = useInitiateKYC();
  const lastLink = useRef('');

  useEffect(() => {
    const follow = (url: string | null) => {
      if (!url) return;
      noteLink(url);
      if (isOwnLink(url)) return redirect({ redirect_to: url });
      if (url === lastLink.current) return;
      lastLink.current = url;
      whenFrameReady(() => handleURL({ url, initaiteKYC: onInitiateKYC }));
    };
    if (!envConfig.production) openNamedScreen();
    getLaunchLink().then(follow, () => {});
    whenIdle(readInstallReferrer);
    return onLink(follow);
  }, []);
};
