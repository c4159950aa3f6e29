import { useState } from 'react';
import { usePending } from '@/core/usePending';
import type { InsuranceDetails } from '@/eservices/state/insuranceContext';
import { recordFault, refusalOf } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { InsuranceRegistrationModal, type RegistrationOutcome } from './InsuranceRegistrationModal';

interface Sending {
  details: InsuranceDetails;
  outcome?: RegistrationOutcome;
  /** The reason why the service refused the registration. */
  reason?: string;
}

/** Sends a registration. The screen has to draw `popUp`, which shows how the registration ended. */
export const useRegistration = (
  send: (details: InsuranceDetails) => Promise<unknown>,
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
      // If the sign-in has ended, close the pop-up, because the app asks the owner to sign in again.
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
