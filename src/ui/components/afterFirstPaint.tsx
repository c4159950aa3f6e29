import { type ComponentType, useEffect, useState } from 'react';
import { afterPaint, fetchForOpenScreen, fetchInBackground } from '@/platform/device/idle';
import { Boundary } from './Boundary';

/** False while the component is drawn for the first time. */
export const useIsPainted = () => {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => afterPaint(() => setPainted(true)), []);
  return isPainted;
};

const pause = 5000;

/**
 * Makes a component whose code loads after the screen around it is visible. If the download fails, the app tries again.
 * Set `isUnseen` for a component that draws nothing. Visible components then load first.
 */
export const fetchedAfterPaint = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  isUnseen = false,
) => {
  let Fetched: ComponentType<Props> | undefined;
  /** The download of the component. If many cards of a list show the component, they share this download. */
  let fetching: Promise<ComponentType<Props>> | undefined;

  return (props: Props) => {
    const [Part, setPart] = useState(() => Fetched);
    useEffect(() => {
      if (Part) return;
      let isGone = false;
      let timer: ReturnType<typeof setTimeout>;
      const fetchPart = () => {
        fetching ??= (isUnseen ? fetchInBackground : fetchForOpenScreen)(load);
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
