import { useEffect, useRef, useState } from 'react';
import { useGetMpinStatus } from '@/auth/mpin/requests/useGetMpinStatus';
import type { MpinStatus } from '@/auth/mpin/rules/mpinSummary';
import { MPIN_SETUP_STATUS } from '@/contract/mpin';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { endedSessions, sessionOperations } from '@/core/session';
import { compareDates } from '@/core/values/dates';
import { patience } from './patience';

const { IS_DEVICE_BLOCKED, MPIN_STATUS, MPIN_TIMESTAMP } = storageKeys;

/** Open until an answer has come; unknown when none came and none is stored. */
type Decision = 'open' | 'unknown' | 'required' | 'passed';

const stored = () => keyValueStore.getJSONObject<MpinStatus>(MPIN_STATUS);
const isDue = () => compareDates(new Date(), String(keyValueStore.get(MPIN_TIMESTAMP)));

/** Whether the owner has to prove with the MPIN that this device is theirs. */
export const useMpinCheck = () => {
  const [decision, setDecision] = useState<Decision>('open');
  const latest = useRef<Decision>('open');
  const [session] = useState(endedSessions);

  const change = (next: Decision) => {
    latest.current = next;
    setDecision(next);
  };
  const decide = (isRequired: boolean) => {
    if (session !== endedSessions()) return;
    // An answer that comes late shuts out again whom the stored one has let in.
    if (!isRequired || latest.current === 'passed') sessionOperations.setMPINVerified(!isRequired);
    change(isRequired ? 'required' : 'passed');
  };
  const decideBy = ({ status }: MpinStatus) => decide(status === MPIN_SETUP_STATUS.DEVICE_VERIFICATION_PENDING);
  /** A device that awaits its check must not get in because nobody answers. */
  const goOnWithout = (otherwise: Decision) => {
    if (latest.current !== 'open') return;
    if (stored().status) decideBy(stored());
    else change(otherwise);
  };

  const { callGetMpinStatus } = useGetMpinStatus({
    onAppOpen: true,
    onCompleted: (answer) => {
      if (!answer.status) return goOnWithout('unknown');
      keyValueStore.multiSet([
        [MPIN_STATUS, JSON.stringify(answer)],
        [MPIN_TIMESTAMP, answer.nextCallTime],
      ]);
      decideBy(answer);
    },
    onError: () => goOnWithout('unknown'),
  });
  const askAgain = () => {
    change('open');
    callGetMpinStatus();
  };

  useEffect(() => {
    if (keyValueStore.getJSONObject(IS_DEVICE_BLOCKED).blocked === true) return decide(true);
    if (stored().status && !isDue()) return decideBy(stored());
    callGetMpinStatus();
    const timer = setTimeout(() => goOnWithout('open'), patience.withoutAnswer);
    return () => clearTimeout(timer);
  }, []);

  return { decision, askAgain };
};
