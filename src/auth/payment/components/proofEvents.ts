import { view_popup } from '@/analytics/events/popups';
import {
  attempt_authentication,
  selectAuthenticationMethod,
  view_authentication_method,
} from '@/analytics/events/signIn';
import { screenHistory } from '@/analytics/screenHistory';
import type { LoginMethods } from '@/auth/rules/loginMethods';
import { getAppSecurityUseCaseValue } from '@/auth/rules/mpinFlowHelpers';
import {
  availableAuthenticationMethods,
  getAuthMethodsCommaSeparated,
  unAvailableAuthenticationMethods,
} from '@/auth/rules/verificationOptionList';
import { BottomSheets } from '@/contract/names/analyticsNames';
import { read } from '@/core/state/store';
import { transactionSlice } from '@/services/state/transactionSlice';

/** Why the owner has to verify their identity, as events report it: to set a password, or to make a payment. */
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

/** The current screen for the events that use the key `current_screenName` instead of `current_screen_name`. */
const currentScreenName = () => ({ current_screenName: screenHistory().currentScreen });

export const reportMethods = (methods: LoginMethods, source?: string) => {
  view_popup({ parameters: { popup_name: BottomSheets.VerificationOptions, ...currentScreenName() } });
  view_authentication_method({
    parameters: {
      authentication_method: getAuthMethodsCommaSeparated(methods).join(','),
      use_case: currentUseCase(source),
      ...currentScreenName(),
    },
  });
};

interface Choice {
  authMethod: string;
  methods: LoginMethods;
  source?: string;
}

const reportChoice = ({ authMethod, methods, source }: Choice) =>
  selectAuthenticationMethod({
    parameters: {
      authMethod,
      useCase: currentUseCase(source),
      authenticationMethodsAvailable: availableAuthenticationMethods(methods),
      authenticationMethodsNotAvailable: unAvailableAuthenticationMethods(methods),
      ...currentScreen(),
    },
  });

export const reportCodeChosen = (choice: Choice) => {
  view_popup({ parameters: { popup_name: BottomSheets.VerifyOtp, ...currentScreen() } });
  reportChoice(choice);
};

export const reportMpinChosen = (choice: Choice) => {
  view_popup({ parameters: { popup_name: BottomSheets.VerifyMpin, ...currentScreenName() } });
  reportChoice(choice);
};
