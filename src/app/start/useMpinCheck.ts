import { useLayoutEffect, useRef } from 'react';
import { useGetMpinStatus } from '@/auth/mpin/requests/useGetMpinStatus';
import type { MpinStatus } from '@/auth/mpin/rules/mpinSummary';
import { MPIN_SETUP_STATUS } from '@/contract/mpin';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getSession, sessionOperations } from '@/core/session';
import type { MpinCheck } from '@/core/session/gate';
import { compareDates } from '@/core/values/dates';
import { useRetryWithConnection } from '@/services/requests/useRetryWithConnection';
import { patience } from './patience';

const { IS_DEVICE_BLOCKED, MPIN_HELD, MPIN_STATUS, MPIN_TIMESTAMP } = storageKeys;
const { DEVICE_VERIFICATION_PENDING, RESET_REQUEST_PENDING } = MPIN_SETUP_STATUS;

const stored = () => keyValueStore.getJSONObject<MpinStatus>(MPIN_STATUS);
const isDue = () => compareDates(new Date(), String(keyValueStore.get(MPIN_TIMESTAMP)));

const keep = (answer: MpinStatus) => {
  // A held owner who asks to be called has proved nothing by it.
  if (answer.status !== RESET_REQUEST_PENDING) {
    keyValueStore.set(MPIN_HELD, answer.status === DEVICE_VERIFICATION_PENDING);
  }
  keyValueStore.multiSet([
    [MPIN_STATUS, JSON.stringify(answer)],
    [MPIN_TIMESTAMP, answer.nextCallTime],
  ]);
};

/** Finds out whether the owner has to prove with the MPIN that this device is theirs. */
export const useMpinCheck = () => {
  const { signIns, mpin } = getSession();
  const said = useRef({ signIns, mpin });

  /** What comes after the owner has proved the MPIN, or left, is no news. */
  const say = (next: MpinCheck) => {
    const now = getSession();
    if (now.signIns !== said.current.signIns || now.mpin !== said.current.mpin) return;
    said.current.mpin = next;
    sessionOperations.learn({ mpin: next });
  };
  const sayBy = ({ status }: MpinStatus) => {
    const isHeld = status === RESET_REQUEST_PENDING && keyValueStore.getBoolean(MPIN_HELD);
    say(isHeld || status === DEVICE_VERIFICATION_PENDING ? 'held' : 'proved');
  };
  /** A device that awaits its check must not get in because nobody answers. */
  const goOnWithout = (otherwise: MpinCheck) => {
    if (getSession().mpin !== 'asking') return;
    if (stored().status) sayBy(stored());
    else say(otherwise);
  };

  const { callGetMpinStatus } = useGetMpinStatus({
    onAppOpen: true,
    onCompleted: (answer) => {
      if (!answer.status) return goOnWithout('unknown');
      keep(answer);
      sayBy(answer);
    },
    onError: () => goOnWithout('unknown'),
  });
  const askAgain = () => {
    say('asking');
    callGetMpinStatus();
  };
  useRetryWithConnection(() => {
    if (getSession().mpin === 'unknown') askAgain();
  });

  useLayoutEffect(() => {
    if (keyValueStore.getJSONObject(IS_DEVICE_BLOCKED).blocked === true) return say('held');
    if (stored().status && !isDue()) return sayBy(stored());
    callGetMpinStatus();
    const timer = setTimeout(() => goOnWithout('asking'), patience.withoutAnswer);
    return () => clearTimeout(timer);
  }, []);

  return { askAgain };
};
