import { useState } from 'react';
import { usePending } from '@/core/usePending';
import type { InsuranceDetails } from '@/eservices/state/insuranceContext';
import { recordFault, refusalOf } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { InsuranceRegistrationModal, type RegistrationOutcome } from './InsuranceRegistrationModal';

interface Sending {
  details: InsuranceDetails;
  outcome?: RegistrationOutcome;
  /** Of the service, where it has refused. */
  reason?: string;
}

/** Sends a registration, and tells how that has ended in a pop-up that its screen draws. */
export const useRegistration = (
  send: (details: InsuranceDetails) => Promise<void>,
  onEnd?: (outcome: RegistrationOutcome) => void,
) => {
  const [sending, setSending] = useState<Sending>();
  const { waitFor } = usePending();

  const register = (details: InsuranceDetails) =>
    waitFor('registration', async () => {
      setSending({ details });
      let failure: unknown;
      await send(details).catch((error) => {
        recordFault(error);
        failure = error;
      });
      // The owner is on the way to sign in again.
      if (failure instanceof SignInLost) return setSending(undefined);
      const outcome = failure ? 'FAILURE' : 'SUCCESS';
      setSending({ details, outcome, reason: refusalOf(failure) });
      onEnd?.(outcome);
    });

  const popUp = sending && (
    <InsuranceRegistrationModal
      outcome={sending.outcome}
      reason={sending.reason}
      onTryAgain={() => register(sending.details)}
      onClose={() => setSending(undefined)}
    />
  );
  return { register, popUp };
};
