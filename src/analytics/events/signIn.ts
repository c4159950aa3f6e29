import { screenHistory } from '@/analytics/screenHistory';
import { send, sender, triggerHook } from './sender';

export const useStartLogin = triggerHook(
  'runEventStartLogin',
  ({
    is_existing_zentaro_member = '',
    current_screen_name = '',
  }: {
    is_existing_zentaro_member?: string;
    current_screen_name?: string;
  } = {}) => send('START_LOGIN', { is_existing_zentaro_member, current_screen_name }),
);
export const finish_login = sender('FINISH_LOGIN');
export const finish_signin = sender('FINISH_SIGNIN');
export const login_methods_event = sender('LOGIN_METHODS');

export const start_sign_up = sender('START_SIGN_UP', 'FB_SUBSCRIBE');
/** @public */
export const continue_sign_up = sender('CONTINUE_SIGN_UP');
export const processing_sign_up = sender('PROCESSING_SIGN_UP');
export const fill_up_signup_step = sender('FILL_UP_SIGNUP_STEP');
export const fill_up_question_1 = sender('FILL_UP_QUESTION_1');
export const fill_up_store_category = sender('FILL_UP_STORE_CATEGORY');
export const complete_signup_step = sender('COMPLETE_SIGNUP_STEP');
/** @public */
export const complete_signup_info = sender('COMPLETE_SIGNUP_INFO');
export const upload_photo = sender('UPLOAD_PHOTO');
export const useFinishSignup = triggerHook(
  'runEventFinishSignUp',
  ({ otherEventParams }: { otherEventParams?: object } = {}) =>
    send(
      'FINISH_SIGNUP',
      { current_screen_name: screenHistory().currentScreen, ...otherEventParams },
      'FB_SUBMIT_APPLICATION',
    ),
);

export const success_otp = sender('SUCCESS_OTP');
export const incorrect_otp = sender('INCORRECT_OTP');

/** `setup_mpin` and `confirm_mpin` take the parameters directly. Most other senders take them as `{ parameters }`. */
export const setup_mpin = (parameters: object = {}) => send('SETUP_MPIN', parameters);
export const confirm_mpin = (parameters: object = {}) => send('CONFIRM_MPIN', parameters);
export const enter_mpin = sender('ENTER_MPIN');
export const answer_security_questions = sender('ANSWER_SECURITY_QUESTIONS');

export const view_authentication_method = sender('VIEW_AUTHENTICATION_METHOD');

interface Authentication {
  authMethod?: string;
  useCase?: string;
  current_screen_name?: string;
}

export const selectAuthenticationMethod = ({
  parameters: {
    authMethod = '',
    useCase = '',
    authenticationMethodsAvailable = '',
    authenticationMethodsNotAvailable = '',
    current_screen_name = '',
  } = {},
}: {
  parameters?: Authentication & {
    authenticationMethodsAvailable?: unknown;
    authenticationMethodsNotAvailable?: unknown;
  };
} = {}) =>
  send('SELECT_AUTHENTICATION_METHOD', {
    authentication_method: authMethod,
    use_case: useCase,
    'authentication methods available': authenticationMethodsAvailable,
    'authentication methods not available': authenticationMethodsNotAvailable,
    current_screen_name,
  });

export const attempt_authentication = ({
  parameters: { authMethod = '', useCase = '', status = '', failedAttemptCount = 0, current_screen_name } = {},
}: {
  parameters?: Authentication & { status?: number | string; failedAttemptCount?: number };
} = {}) =>
  send('ATTEMPT_AUTHENTICATION', {
    authentication_method: authMethod,
    use_case: useCase,
    status,
    failed_attempt_count: failedAttemptCount,
    current_screen_name,
  });

export const accept_terms_and_conditions = sender('ACCEPT_TERMS_AND_CONDITIONS');
export const decline_terms_and_conditions = sender('DECLINE_TERMS_AND_CONDITIONS');
export const accept_data_privacy = sender('ACCEPT_DATA_PRIVACY');
export const decline_data_privacy = sender('DECLINE_DATA_PRIVACY');

export const select_requirement = sender('SELECT_REQUIREMENT');
export const view_requirement = sender('VIEW_REQUIREMENT');
export const submit_requirement = sender('SUBMIT_REQUIREMENT');

/** @public */
export const click_needhelp_button = sender('CLICK_NEED_HELP_BUTTON');
