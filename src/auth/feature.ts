import type { Feature } from '@/core/feature';
import { RemindMPINSetupBottomSheet } from './components/mpin/RemindMPINSetupBottomSheet';
import { SecurityQuestionsDue } from './components/SecurityQuestionsDue';
import { TransactionVerification } from './components/verification/TransactionVerification';
import { firebaseAuthSignIn } from './requests/firebaseAuth';
import { useGetLumoAuthMe } from './requests/useGetLumoAuthMe';
import { mpinStack, publicStack, signedInRoutes } from './routes';

export const auth: Feature = {
  screens: {
    GetStartedScreen: () => import('./screens/GetStartedScreen'),
    SignIn: () => import('./screens/SignIn'),
    LoginMethod: () => import('./screens/LoginMethod'),
    VerifyOtp: () => import('./screens/VerifyOtp'),
    SelfSignupGetStarted: () => import('./screens/SelfSignupGetStarted'),
    RegisterScreen: () => import('./screens/RegisterScreen'),
    InformationalFlow: () => import('./screens/InformationalFlow'),
    InformationalThanks: () => import('./screens/InformationalThanks'),
    OtherStoreFormatQuestions: () => import('./screens/OtherStoreFormatQuestions'),
    SelfSignupMethodsScreen: () => import('./screens/SelfSignupMethodsScreen'),
    SelfSignUpVerifyOTP: () => import('./screens/SelfSignUpVerifyOTP'),
    UnServiceableWaitlist: () => import('./screens/UnServiceableWaitlist'),
    DeliveryAddress: () => import('./screens/DeliveryAddress'),
    StoreAddress2: () => import('./screens/StoreAddress2'),
    StoreFormatDisplay: () => import('./screens/StoreFormatDisplay'),
    ChangeNumber: () => import('./screens/ChangeNumber'),
    ChangeNumberNew: () => import('./screens/ChangeNumberNew'),
    ChangeNumberVerifyOtp: () => import('./screens/ChangeNumberVerifyOtp'),
    ChangeNumberSuccess: () => import('./screens/ChangeNumberSuccess'),
    SecurityQuestions: () => import('./screens/SecurityQuestions'),
    SecurityQuestionsVerification: () => import('./screens/SecurityQuestionsVerification'),
    LoginBlocked: () => import('./screens/LoginBlocked'),
    DeviceHasExistingAccount: () => import('./screens/DeviceHasExistingAccount'),
    AgentQRCodeScanner: () => import('./screens/AgentQRCodeScanner'),
    MaxDeviceLimitError: () => import('./screens/MaxDeviceLimitError'),
    PrivateVerifyOTP: () => import('./screens/PrivateVerifyOTP'),
    MPinHandler: () => import('./screens/MPinHandler'),
    VerificationScreen: () => import('./screens/VerificationScreen'),
    NominationScreen: () => import('./screens/NominationScreen'),
    PinConfirmation: () => import('./screens/PinConfirmation'),
    PrivateVerifyOTPForMPIN: () => import('./screens/PrivateVerifyOTPForMPIN'),
    ForgotPassword: () => import('./screens/ForgotPassword'),
    ChangePassword: () => import('./screens/ChangePassword'),
    FileTicket: () => import('./screens/FileTicket'),
    PasswordResetFailed: () => import('./screens/PasswordResetFailed'),
    ChangeMpinForgotPassword: () => import('./screens/ChangeMpinForgotPassword'),
    DeviceBlocked: () => import('./screens/DeviceBlocked'),
    TryAgain: () => import('./screens/TryAgain'),
    MyAccountCreatePassword: () => import('./screens/MyAccountCreatePassword'),
  },
  nextScreens: {
    GetStartedScreen: ['SignIn', 'SelfSignupGetStarted'],
    SignIn: ['LoginMethod'],
    LoginMethod: ['VerifyOtp'],
    SelfSignupGetStarted: ['RegisterScreen'],
    RegisterScreen: ['StoreFormatDisplay'],
  },
  stacks: { PublicStack: { routes: publicStack }, MPINStack: { routes: mpinStack } },
  routes: signedInRoutes,
  frame: [RemindMPINSetupBottomSheet, SecurityQuestionsDue],
  slots: { TransactionVerification },
  useStartUp: () => {
    const { getLumoAuthMe } = useGetLumoAuthMe();
    return { getLumoAuthMe, firebaseAuthSignIn };
  },
};
