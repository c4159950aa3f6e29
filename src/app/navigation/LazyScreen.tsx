import { useEffect, useState } from 'react';
import { SecondTapGuard } from '@/ui/overlays/SecondTapGuard';
import { ScreenLoadFailed } from '@/ui/screens/ScreenLoadFailed';
import type { FeatureScreenProps, LoadScreen } from './plans';
import { ScreenWaiting } from './ScreenWaiting';
import { loadedScreen, loadScreen } from './screenCode';

/** A screen whose code is fetched when it is first opened. A failed download can be tried again. */
export const LazyScreen = ({ load, ...props }: FeatureScreenProps & { load: LoadScreen }) => {
  const [Screen, setScreen] = useState(() => loadedScreen(load));
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    if (Screen || hasFailed) return;
    loadScreen(load).then(
      (fetched) => setScreen(() => fetched),
      () => setFailed(true),
    );
  }, [load, Screen, hasFailed]);

  if (Screen) {
    return (
      <>
        <Screen {...props} />
        <SecondTapGuard />
      </>
    );
  }
  return hasFailed ? <ScreenLoadFailed onTryAgain={() => setFailed(false)} /> : <ScreenWaiting />;
};
