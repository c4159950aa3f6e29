import { useState } from 'react';
import { usePending } from '@/core/usePending';
import type { InsuranceDetails } from '@/eservices/state/insuranceContext';
import { recordFault } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { InsuranceRegistrationModal, type RegistrationOutcome } from './InsuranceRegistrationModal';

interface Sending {
  details: InsuranceDetails;
  outcome?: RegistrationOutcome;
}

/**
 * Sends a registration, and tells how that has ended in a pop-up that its screen draws. `send` tells whether the service
 * has the registration.
 */
export const useRegistration = (
  send: (details: InsuranceDetails) => Promise<boolean>,
  onEnd?: (outcome: RegistrationOutcome) => void,
) => {
  const [sending, setSending] = useState<Sending>();
  const { waitFor } = usePending();

  const register = (details: InsuranceDetails) =>
    waitFor('registration', async () => {
      setSending({ details });
      const isHeld = await send(details).catch((error) => {
        recordFault(error);
        return error instanceof SignInLost ? undefined : false;
      });
      // The owner is on the way to sign in again.
      if (isHeld === undefined) return setSending(undefined);
      const outcome = isHeld ? 'SUCCESS' : 'FAILURE';
      setSending({ details, outcome });
      onEnd?.(outcome);
    });

  const popUp = sending && (
    <InsuranceRegistrationModal
      outcome={sending.outcome}
      onTryAgain={() => register(sending.details)}
      onClose={() => setSending(undefined)}
    />
  );
  return { register, popUp };
};
