import type { StoreFormat } from '@/contract/records/storeFormat';
import type { NoParams, StartTime } from '@/core/routes';
import type { StoreForm } from '@/core/values/storeRegistration';

/**
 * The owner's answers about a new store. Each screen of the sign-up passes them to the next one, and the server stores
 * them as a survey.
 */
export interface SignUpRecord extends StoreForm {
  // Only the app uses the next two fields. The server doesn't store them.
  full_name?: string;
  store_category_id?: string;
  /** The id of the delivery area that contains the store. */
  cluster_id?: string;
}

type AddressPart = 'home_details' | 'street' | 'subdivision' | 'landmark' | 'locality' | 'city' | 'province';

export const publicStack = {
  GetStartedScreen: 'GetStartedScreen',
  SignIn: 'SignIn',
  LoginMethod: 'LoginMethod',
  VerifyOtp: 'VerifyOtp',
  LoginBlocked: 'LoginBlocked',
  DeviceHasExistingAccount: 'DeviceHasExistingAccount',
  MaxDeviceLimitError: 'MaxDeviceLimitError',
  AgentQRCodeScanner: 'AgentQRCodeScanner',
  MPINStack: 'MPINStack',
  ChangeNumberScreen: 'ChangeNumber',
  SecurityQuestionsVerification: 'SecurityQuestionsVerification',
  ChangeNumberNewScreen: 'ChangeNumberNew',
  ChangeNumberVerifyOtp: 'ChangeNumberVerifyOtp',
  ChangeNumberSuccess: 'ChangeNumberSuccess',
  ContactUs: 'ContactUs',
  SelfSignUp: 'RegisterScreen',
  SelfSignupGetStarted: 'SelfSignupGetStarted',
  StoreFormatDisplay: 'StoreFormatDisplay',
  OtherStoreFormatQuestions: 'OtherStoreFormatQuestions',
  InformationalFlow: 'InformationalFlow',
  BlankSelfSignUp: 'InformationalThanks',
  LocationConfirmation: 'LocationConfirmation',
  DeliveryAddress: 'DeliveryAddress',
  EditMapPin: 'EditMapPin',
  SetUpStoreProfileScreen: 'SetUpStoreProfileScreen',
  SelfSignupMethodsScreen: 'SelfSignupMethodsScreen',
  UnServiceableWaitlist: 'UnServiceableWaitlist',
  OpenCamera: 'OpenCamera',
  CaptureImage: 'CaptureImage',
  OpenHyperLinkInApp: 'OpenHyperLinkInApp',
  TermsConditions: 'TermsConditions',
  TermsConditionDataPrivacyScreen: 'TermsConditionDataPrivacyScreen',
  SelfSignUpVerifyOTP: 'SelfSignUpVerifyOTP',
  StoreAddress2: 'StoreAddress2',
  PrivateVerifyOTPForMPIN: 'PrivateVerifyOTPForMPIN',
} as const;

export const mpinStack = {
  MPinHandler: 'MPinHandler',
  VerificationScreen: 'VerificationScreen',
  NominationScreen: 'NominationScreen',
  PinConfirmation: 'PinConfirmation',
  ForgotPassword: 'ForgotPassword',
  PasswordResetFailed: 'PasswordResetFailed',
  ChangeMpinForgotPassword: 'ChangeMpinForgotPassword',
  ChangePassword: 'ChangePassword',
  DeviceBlocked: 'DeviceBlocked',
  TryAgain: 'TryAgain',
  PrivateVerifyOTPForMPIN: 'PrivateVerifyOTPForMPIN',
  FileTicket: 'FileTicket',
} as const;

export const signedInRoutes = {
  MPINStack: 'MPINStack',
  PrivateVerifyOTP: 'PrivateVerifyOTP',
  SecurityQuestions: 'SecurityQuestions',
  MyAccountCreatePassword: 'MyAccountCreatePassword',
} as const;
type AuthRoutes = typeof signedInRoutes;

declare module '@/core/routes' {
  interface Stacks {
    PublicStack: typeof publicStack;
    MPINStack: typeof mpinStack;
  }
  interface SignedInRoutes extends AuthRoutes {}
  interface Screens {
    GetStartedScreen: NoParams;
    SignIn: NoParams;
    LoginMethod: { mobile: string; isNewDevice?: boolean; isPasswordNew?: boolean; startTime?: StartTime };
    VerifyOtp: { mobile: string; deliveryChannel?: string };
    LoginBlocked: { login_blocked_time?: number | string; login_blocked_until?: string };
    DeviceHasExistingAccount: NoParams;
    MaxDeviceLimitError: NoParams;
    AgentQRCodeScanner: { mobileNumber: string };
    ChangeNumber: NoParams;
    SecurityQuestionsVerification: { mobile_number: string };
    ChangeNumberNew: { mobile_number: string; store_name?: string };
    ChangeNumberVerifyOtp: { mobile: string; old_mobile_number: string };
    ChangeNumberSuccess: NoParams;
    RegisterScreen: {
      ttiTimeStart?: StartTime;
      reasonsToBelive?: readonly { url: string; key?: string }[];
      mobileNumber?: string;
    };
    SelfSignupGetStarted: { ttiTimeStart?: StartTime; reasonsToBelive?: readonly { url: string; key?: string }[] };
    StoreFormatDisplay: {
      record?: SignUpRecord;
      mobileNumber?: string;
      isCompleteStoreProfile?: boolean;
      use_case?: string;
    };
    OtherStoreFormatQuestions: { record: SignUpRecord; ttiTimeStart?: StartTime };
    InformationalFlow: { item?: StoreFormat; record: SignUpRecord; ttiTimeStart?: StartTime };
    InformationalThanks: { ttiTimeStart?: StartTime };
    /** `record` is the record of a new store, or the profile that an existing store is completing. */
    DeliveryAddress: {
      mobileNumber?: string;
      record?: SignUpRecord;
      isCompleteStoreProfile?: boolean;
      [parameter: string]: unknown;
    };
    SetUpStoreProfileScreen: { record?: SignUpRecord };
    SelfSignupMethodsScreen: { mobileNumber: string; record: SignUpRecord; timeStartTTI?: StartTime };
    UnServiceableWaitlist: { mobileNumber: string; record: SignUpRecord };
    SelfSignUpVerifyOTP: {
      mobileNumber?: string;
      /** Missing if no code has been sent yet. */
      deliveryChannel?: string;
      record: SignUpRecord;
      ttiTimeStart?: StartTime;
    };
    /** The profile that the store is completing, with the names of the finished steps. */
    StoreAddress2: { dataObject?: Partial<Record<AddressPart | 'stepsCompleted', string>> };
    PrivateVerifyOTPForMPIN: { mobile: string; source: string };
    MPinHandler: { mobile?: string; isLoginFlow?: boolean };
    VerificationScreen: {
      source: string;
      mobile_number?: string;
      isNewDevice?: boolean;
      has_security_questions?: boolean;
      message?: string;
      startTime?: StartTime;
    };
    NominationScreen: { source: string; mobile?: string; startTime?: StartTime; tryAgain?: boolean };
    PinConfirmation: { mPin: string; source: string; mobile?: string; startTime?: StartTime };
    ForgotPassword: { startTime?: StartTime; message?: string; isForReset?: string };
    PasswordResetFailed: { startTime?: StartTime; isLoginFlow?: boolean; mobile?: string };
    ChangeMpinForgotPassword: { startTime?: StartTime; isLoginFlow?: boolean; mobile?: string };
    ChangePassword: { startTime?: StartTime };
    DeviceBlocked: {
      message?: string;
      startTime?: StartTime;
      blockedTime?: number | string;
      blockedUntil?: string;
      hasCallZentaroHotline?: boolean;
      /**
       * The ten-digit number that the call centre can call. By default, it is the number that signed in last. If this
       * is '', the owner can't ask for a call.
       */
      mobile?: string;
      Type?: string;
      errorMessage?: string;
    };
    TryAgain: { source: string; mobile?: string; startTime?: StartTime };
    FileTicket: { startTime?: StartTime };
    PrivateVerifyOTP: { mobile?: string };
    SecurityQuestions: { startTimeTTI?: StartTime };
    MyAccountCreatePassword: { timeSpent?: number; screenName?: string };
  }
}
