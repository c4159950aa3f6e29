import { useEffect, useState } from 'react';
import { useNewDay } from '@/core/screenFocus';
import { recordFault, refusalOf } from './requestFailure';
import { useCaller } from './useCaller';
import { useRetryWithConnection } from './useRetryWithConnection';

export type Loaded<Data> = ({ status: 'loading' | 'failed'; data?: undefined } | { status: 'loaded'; data: Data }) & {
  /** The service's own reason, if it has refused the request. */
  refusal?: string;
  /** The data is loading again. Until the new data comes, the old data stays. */
  isReloading: boolean;
  /** The last request has failed, so the data is old. */
  hasFailed?: boolean;
  /** Loads the data again. Resolves to true if the request worked. */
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
 * Loads a screen's data when it opens, and again when `key` changes. `key` has to name everything that the data depends
 * on. If `key` is false, nothing loads.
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
  // After a lost connection, the answer to a running request may never come. So send that request again, too.
  useRetryWithConnection(() => (hasFailed || isOut) && reload());

  const progress = { isReloading: isOut && answer !== undefined, hasFailed, reload };
  if (answer) return { status: 'loaded', data: answer.data, ...progress };
  return { status: hasFailed ? 'failed' : 'loading', refusal: hasFailed ? refusal : undefined, ...progress };
};
