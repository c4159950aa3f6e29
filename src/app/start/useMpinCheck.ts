import { useEffect, useState } from 'react';
import { useGetMpinStatus } from '@/auth/mpin/requests/useGetMpinStatus';
import type { MpinStatus } from '@/auth/mpin/rules/mpinSummary';
import { MPIN_SETUP_STATUS } from '@/contract/mpin';
import { storageKeys } from '@/contract/storageKeys';
import { compareDates } from '@/core/dates';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations, useAuthContext } from '@/core/session';

const { IS_DEVICE_BLOCKED, MPIN_STATUS, MPIN_TIMESTAMP } = storageKeys;

type Decision = 'open' | 'required' | 'passed';

const needsVerification = ({ status }: MpinStatus) => status === MPIN_SETUP_STATUS.DEVICE_VERIFICATION_PENDING;

/** Whether the owner has to prove with the MPIN that this device is theirs; open until that is known. */
export const useMpinCheck = (): Decision => {
  const { isSignout } = useAuthContext();
  const [decision, setDecision] = useState<Decision>('open');

  const decide = (isRequired: boolean) => {
    setDecision(isRequired ? 'required' : 'passed');
    if (!isRequired) sessionOperations.setMPINVerified(true);
  };

  const { callGetMpinStatus } = useGetMpinStatus({
    onAppOpen: true,
    onCompleted: (status) => {
      keyValueStore.multiSet([
        [MPIN_STATUS, JSON.stringify(status)],
        [MPIN_TIMESTAMP, status.nextCallTime],
      ]);
      decide(needsVerification(status));
    },
    // A device that awaits its check must not get in by starting without a connection.
    onError: () => decide(needsVerification(keyValueStore.getJSONObject<MpinStatus>(MPIN_STATUS))),
  });

  useEffect(() => {
    // Whoever signs in next may be asked again.
    if (isSignout) return setDecision('open');
    const stored = keyValueStore.getJSONObject<MpinStatus>(MPIN_STATUS);
    if (keyValueStore.getJSONObject(IS_DEVICE_BLOCKED).blocked === true) decide(true);
    else if (!stored.status || compareDates(new Date(), String(keyValueStore.get(MPIN_TIMESTAMP)))) callGetMpinStatus();
    else decide(needsVerification(stored));
  }, [isSignout]);

  return decision;
};
