import { type ComponentType, useEffect, useState } from 'react';
import type { Navigation } from '@/core/navigation';
import { ScreenLoadFailed } from '@/ui/screens/ScreenLoadFailed';
import { ScreenWaiting } from './ScreenWaiting';

export interface FeatureScreenProps {
  route: { key: string; name: string; params: object };
  navigation: Navigation;
}
export type LoadScreen = () => Promise<{ default: ComponentType<FeatureScreenProps> }>;

const loaded = new WeakMap<LoadScreen, ComponentType<FeatureScreenProps>>();

/** A screen whose code is fetched when it is first opened. A failed download can be tried again. */
export const LazyScreen = ({ load, ...props }: FeatureScreenProps & { load: LoadScreen }) => {
  const [Screen, setScreen] = useState(() => loaded.get(load));
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    if (Screen || hasFailed) return;
    load().then(
      (module) => {
        loaded.set(load, module.default);
        setScreen(() => module.default);
      },
      () => setFailed(true),
    );
  }, [load, Screen, hasFailed]);

  if (Screen) return <Screen {...props} />;
  return hasFailed ? <ScreenLoadFailed onTryAgain={() => setFailed(false)} /> : <ScreenWaiting />;
};
