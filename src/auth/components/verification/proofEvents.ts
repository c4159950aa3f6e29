import { attempt_authentication } from '@/analytics/events/signIn';
import { screenHistory } from '@/analytics/screenHistory';
import { getAppSecurityUseCaseValue } from '@/auth/rules/mpinFlowHelpers';
import { read } from '@/core/store';
import { transactionSlice } from '@/services/state/transactionSlice';

/** What events say that the owner proves now: a password to be set, or the payment that waits. */
export const currentUseCase = (source?: string) =>
  getAppSecurityUseCaseValue({ source, transactionType: read(transactionSlice.selectors.transactionType) });

export const currentScreen = () => ({ current_screen_name: screenHistory().currentScreen });

interface Attempt {
  authMethod: string;
  source?: string;
  hasPassed: boolean;
  failedAttemptCount: number;
}

export const reportAttempt = ({ source, hasPassed, ...attempt }: Attempt) =>
  attempt_authentication({
    parameters: {
      ...attempt,
      useCase: currentUseCase(source),
      status: hasPassed ? 1 : 0,
      ...currentScreen(),
    },
  });
