import { type ComponentType, useEffect, useState } from 'react';
import { afterPaint, fetchSeen, fetchUnseen } from '@/platform/device/idle';
import { Boundary } from './Boundary';

/** False while the component is drawn for the first time. */
export const useIsPainted = () => {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => afterPaint(() => setPainted(true)), []);
  return isPainted;
};

const pause = 5000;

/**
 * A part whose code is fetched once the owner sees the screen around it. Nobody waits for it, a failed download is
 * tried again, and a fault leaves out this part alone. One that draws nothing makes way for those that do.
 */
export const fetchedAfterPaint = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  isUnseen = false,
) => {
  let Fetched: ComponentType<Props> | undefined;
  /** One for all cards of a list that hold the part. */
  let fetching: Promise<ComponentType<Props>> | undefined;

  return (props: Props) => {
    const [Part, setPart] = useState(() => Fetched);
    useEffect(() => {
      if (Part) return;
      let isGone = false;
      let timer: ReturnType<typeof setTimeout>;
      const fetchPart = () => {
        fetching ??= (isUnseen ? fetchUnseen : fetchSeen)(load);
        fetching.then(
          (loaded) => {
            Fetched = loaded;
            setPart(() => loaded);
          },
          () => {
            fetching = undefined;
            if (!isGone) timer = setTimeout(fetchPart, pause);
          },
        );
      };
      afterPaint(fetchPart);
      return () => {
        isGone = true;
        clearTimeout(timer);
      };
    }, [Part]);
    if (!Part) return null;
    return (
      <Boundary>
        <Part {...props} />
      </Boundary>
    );
  };
};
