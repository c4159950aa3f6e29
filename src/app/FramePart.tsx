import { type ComponentType, useEffect, useState } from 'react';
import { afterPaint } from '@/platform/idle';

const pause = 5000;

/** A part of the signed-in frame. Nobody waits for it, and a failed download is tried again. */
export const FramePart = ({ load }: { load: () => Promise<ComponentType> }) => {
  const [Part, setPart] = useState<ComponentType>();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const fetchPart = () =>
      load().then(
        (loaded) => setPart(() => loaded),
        () => {
          timer = setTimeout(fetchPart, pause);
        },
      );
    afterPaint(fetchPart);
    return () => clearTimeout(timer);
  }, [load]);
  return Part ? <Part /> : null;
};
