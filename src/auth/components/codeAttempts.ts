import { attempt_authentication } from '@/analytics/events/signIn';
import { getAuthorizationChannel } from '@/auth/rules/otpHelpers';
import { screenNames } from '@/contract/names/screenNames';

interface Attempts {
  /** One of `appSecurityUseCases`. */
  useCase: string;
  deliveryChannel?: string;
  /** The screen's own count. */
  failedAttempts: { readonly current: number };
}

/** Gives what reports each check of a one-time code: status 0 when it failed, 1 when it passed. */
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
