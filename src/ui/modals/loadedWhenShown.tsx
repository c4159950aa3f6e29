import { type ComponentType, useEffect, useState } from 'react';
import { fetchUrgent } from '@/platform/device/idle';
import { DumbNoNetworkModal } from './DumbNoNetworkModal';

/**
 * A dialog whose code loads when it is first shown. `flag` names the property that shows and hides the dialog. Without
 * `flag`, the dialog shows until the caller removes it.
 */
export const loadedWhenShown = <P extends object>(load: () => Promise<ComponentType<P>>, flag?: keyof P) => {
  let Loaded: ComponentType<P> | undefined;

  return (props: P) => {
    const [, redraw] = useState<ComponentType<P>>();
    const [hasFailed, setFailed] = useState(false);
    const isShown = flag === undefined || Boolean(props[flag]);
    const isWanted = isShown && !hasFailed;
    useEffect(() => {
      if (Loaded || !isWanted) return;
      fetchUrgent(load).then(
        (arrived) => {
          Loaded = arrived;
          redraw(() => arrived);
        },
        () => setFailed(true),
      );
    }, [isWanted]);

    if (Loaded) return <Loaded {...props} />;
    return hasFailed ? <DumbNoNetworkModal visible={isShown} onCloseModal={() => setFailed(false)} /> : null;
  };
};
