import { attempt_authentication } from '@/analytics/events/signIn';
import { getAuthorizationChannel } from '@/auth/rules/otpHelpers';
import { screenNames } from '@/contract/names/screenNames';

interface Attempts {
  /** One of `appSecurityUseCases`. */
  useCase: string;
  deliveryChannel?: string;
  /** The number of failed checks, counted by the screen. */
  failedAttempts: { readonly current: number };
}

/** Returns a function that reports each check of a one-time code. Status 0 means that it failed, 1 that it passed. */
export const codeAttempts =
  ({ useCase, deliveryChannel, failedAttempts }: Attempts) =>
  (status = 0) =>
    attempt_authentication({
      parameters: {
        authMethod: getAuthorizationChannel(deliveryChannel),
        useCase,
        status,
        failedAttemptCount: failedAttempts.current,
        current_screen_name: screenNames.OTPVerificationActivity,
      },
    });
