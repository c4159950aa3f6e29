import { useEffect, useState } from 'react';
import { useNewDay } from '@/core/screenFocus';
import { recordFault, refusalOf } from './requestFailure';
import { useCaller } from './useCaller';
import { useRetryWithConnection } from './useRetryWithConnection';

export type Loaded<Data> = ({ status: 'loading' | 'failed'; data?: undefined } | { status: 'loaded'; data: Data }) & {
  /** Why the service has refused it, in its own words. */
  refusal?: string;
  /** The data is being loaded anew. It stays until the answer comes, and also when that fails. */
  isReloading: boolean;
  /** The last request has failed: the data is from before. */
  hasFailed?: boolean;
  /** Ends with the answer, and tells whether it went well. */
  reload: () => Promise<boolean>;
};

interface Held<Data> {
  key: string | false;
  answer?: { data: Data };
  hasFailed: boolean;
  refusal?: string;
  isOut: boolean;
}

/**
 * Loads what a screen shows: when it opens and whenever `key` changes, which names all that the data depends on. After a
 * failure it tries again with the connection, and on a new day it loads anew. Data never shows under another key; while that is false, nothing is asked.
 */
export const useLoad = <Data>(load: () => Promise<Data>, key: string | false = ''): Loaded<Data> => {
  const nothingYet: Held<Data> = { key, hasFailed: false, isOut: true };
  const [held, setHeld] = useState(nothingYet);
  const { answer, hasFailed, refusal, isOut } = held.key === key ? held : nothingYet;
  const caller = useCaller({ load, key });

  const [reload] = useState(() => {
    let runs = 0;
    return async () => {
      const { load, key } = caller.callbacks;
      const run = ++runs;
      if (key === false) return false;
      setHeld((before) =>
        before.key === key && !before.isOut ? { ...before, hasFailed: false, isOut: true } : before,
      );
      const ended: Partial<Held<Data>> = await load().then(
        (data) => ({ answer: { data }, hasFailed: false }),
        (error) => {
          recordFault(error);
          return { hasFailed: true, refusal: refusalOf(error) };
        },
      );
      if (run === runs) {
        setHeld((before) => ({ hasFailed: false, ...(before.key === key && before), ...ended, key, isOut: false }));
      }
      return !ended.hasFailed;
    };
  });

  useEffect(() => void reload(), [key]);
  useNewDay(reload);
  // The answer to a request that was out may have been lost with the connection.
  useRetryWithConnection(() => (hasFailed || isOut) && reload());

  const progress = { isReloading: isOut && answer !== undefined, hasFailed, reload };
  if (answer) return { status: 'loaded', data: answer.data, ...progress };
  return { status: hasFailed ? 'failed' : 'loading', refusal: hasFailed ? refusal : undefined, ...progress };
};
