import { useState } from 'react';
import { recordFault } from './requestFailure';
import { useRetryWithConnection } from './useRetryWithConnection';

type Loads<Name extends string> = Readonly<Record<Name, () => Promise<unknown>>>;

/** Steps of the start, made of what they load. A load that has failed runs again once the connection is back. */
export const useLoadsAtStart = <Name extends string>(loads: Loads<Name>) => {
  const [{ failed, steps }] = useState(() => {
    const failed = new Set<() => void>();
    const toStep = (load: () => Promise<unknown>) => {
      const step = () => {
        failed.delete(step);
        load().catch((error) => {
          recordFault(error);
          failed.add(step);
        });
      };
      return step;
    };
    const steps = Object.entries<() => Promise<unknown>>(loads).map(([name, load]) => [name, toStep(load)]);
    return { failed, steps: Object.fromEntries(steps) as Record<Name, () => void> };
  });
  useRetryWithConnection(() => {
    for (const step of [...failed]) step();
  });
  return steps;
};
