import { useEffect, useState } from 'react';
import { resetToApp } from '@/core/navigation';
import { gateNow } from '@/core/session';
import { fetchUrgent } from '@/platform/device/idle';
import { useRetryWithConnection } from '@/services/requests/useRetryWithConnection';
import { Boundary } from '@/ui/components/Boundary';
import { SecondTapGuard } from '@/ui/overlays/SecondTapGuard';
import { ScreenLoadFailed } from '@/ui/screens/ScreenLoadFailed';
import { reopenIfOutdated } from './pageUpdate';
import type { FeatureScreenProps, LoadScreen } from './plans';
import { ScreenWaiting } from './ScreenWaiting';
import { loadedScreen, loadScreen } from './screenCode';

/**
 * Shown if a screen's code couldn't be downloaded. As soon as the connection is back, the download starts again by
 * itself.
 */
const DownloadFailed = ({ onTryAgain, onBack }: { onTryAgain: () => void; onBack?: () => void }) => {
  useRetryWithConnection(onTryAgain);
  return <ScreenLoadFailed onTryAgain={onTryAgain} onBack={onBack} />;
};

/**
 * A screen whose code is fetched when it is first opened. If the download fails or the screen crashes, the owner can
 * try again.
 */
export const LazyScreen = ({ load, ...props }: FeatureScreenProps & { load: LoadScreen }) => {
  const [Screen, setScreen] = useState(() => loadedScreen(load));
  const [hasFailed, setFailed] = useState(false);
  const { route, navigation } = props;

  useEffect(() => {
    if (Screen || hasFailed) return;
    fetchUrgent(() => loadScreen(load)).then(
      (fetched) => setScreen(() => fetched),
      async () => (navigation.isFocused() && (await reopenIfOutdated())) || setFailed(true),
    );
  }, [load, Screen, hasFailed]);

  const wayBack = () => {
    if (navigation.canGoBack()) return navigation.goBack;
    // At a gate, such as the MPIN check, there is no screen behind the first one, so there is no way back.
    return gateNow() === 'open' ? resetToApp : undefined;
  };

  if (Screen) {
    return (
      <>
        <Boundary
          subject={route}
          instead={(tryAgain) => <ScreenLoadFailed isFault onTryAgain={tryAgain} onBack={wayBack()} />}
        >
          <Screen {...props} />
        </Boundary>
        <SecondTapGuard />
      </>
    );
  }
  return hasFailed ? <DownloadFailed onTryAgain={() => setFailed(false)} onBack={wayBack()} /> : <ScreenWaiting />;
};
