import { getCurrentTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import type { Feature } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { gateNow } from '@/core/session';
import { TransactionVerification } from './payment/components/TransactionVerification';
import { firebaseAuthSignIn, firebaseAuthSignOut } from './requests/firebaseAuth';
import { mpinStack, publicStack, signedInRoutes } from './routes';
import { useGetLumoAuthMe } from './signIn/requests/useGetLumoAuthMe';

const isSignInOver = () => gateNow() === 'expired';
const knownNumber = () => ({
  mobile: String(keyValueStore.get(storageKeys.CONTACT_NO)).slice(-10),
  startTime: getCurrentTime(),
});

export const auth: Feature = {
  screens: {
    GetStartedScreen: () => import('./signIn/screens/GetStartedScreen'),
    SignIn: () => import('./signIn/screens/SignIn'),
    LoginMethod: () => import('./signIn/screens/LoginMethod'),
    VerifyOtp: () => import('./signIn/screens/VerifyOtp'),
    SelfSignupGetStarted: () => import('./signUp/screens/SelfSignupGetStarted'),
    RegisterScreen: () => import('./signUp/screens/RegisterScreen'),
    InformationalFlow: () => import('./signUp/screens/InformationalFlow'),
    InformationalThanks: () => import('./signUp/screens/InformationalThanks'),
    OtherStoreFormatQuestions: () => import('./signUp/screens/OtherStoreFormatQuestions'),
    SetUpStoreProfileScreen: () => import('./signUp/screens/SetUpStoreProfileScreen'),
    SelfSignupMethodsScreen: () => import('./signUp/screens/SelfSignupMethodsScreen'),
    SelfSignUpVerifyOTP: () => import('./signUp/screens/SelfSignUpVerifyOTP'),
    UnServiceableWaitlist: () => import('./signUp/screens/UnServiceableWaitlist'),
    DeliveryAddress: () => import('./signUp/screens/DeliveryAddress'),
    StoreAddress2: () => import('./signUp/screens/StoreAddress2'),
    StoreFormatDisplay: () => import('./signUp/screens/StoreFormatDisplay'),
    ChangeNumber: () => import('./changeNumber/screens/ChangeNumber'),
    ChangeNumberNew: () => import('./changeNumber/screens/ChangeNumberNew'),
    ChangeNumberVerifyOtp: () => import('./changeNumber/screens/ChangeNumberVerifyOtp'),
    ChangeNumberSuccess: () => import('./changeNumber/screens/ChangeNumberSuccess'),
    SecurityQuestions: () => import('./signIn/screens/SecurityQuestions'),
    SecurityQuestionsVerification: () => import('./changeNumber/screens/SecurityQuestionsVerification'),
    LoginBlocked: () => import('./signIn/screens/LoginBlocked'),
    DeviceHasExistingAccount: () => import('./signIn/screens/DeviceHasExistingAccount'),
    AgentQRCodeScanner: () => import('./signIn/screens/AgentQRCodeScanner'),
    MaxDeviceLimitError: () => import('./signIn/screens/MaxDeviceLimitError'),
    PrivateVerifyOTP: () => import('./signIn/screens/PrivateVerifyOTP'),
    MPinHandler: () => import('./mpin/screens/MPinHandler'),
    VerificationScreen: () => import('./mpin/screens/VerificationScreen'),
    NominationScreen: () => import('./mpin/screens/NominationScreen'),
    PinConfirmation: () => import('./mpin/screens/PinConfirmation'),
    PrivateVerifyOTPForMPIN: () => import('./mpin/screens/PrivateVerifyOTPForMPIN'),
    ForgotPassword: () => import('./mpin/screens/ForgotPassword'),
    ChangePassword: () => import('./mpin/screens/ChangePassword'),
    FileTicket: () => import('./mpin/screens/FileTicket'),
    PasswordResetFailed: () => import('./mpin/screens/PasswordResetFailed'),
    ChangeMpinForgotPassword: () => import('./mpin/screens/ChangeMpinForgotPassword'),
    DeviceBlocked: () => import('./mpin/screens/DeviceBlocked'),
    TryAgain: () => import('./mpin/screens/TryAgain'),
    MyAccountCreatePassword: () => import('./mpin/screens/MyAccountCreatePassword'),
  },
  nextScreens: {
    GetStartedScreen: ['SignIn', 'SelfSignupGetStarted'],
    SignIn: ['LoginMethod'],
    LoginMethod: ['VerifyOtp'],
    SelfSignupGetStarted: ['RegisterScreen'],
    RegisterScreen: ['StoreFormatDisplay'],
  },
  stacks: {
    PublicStack: {
      routes: publicStack,
      // If the sign-in has expired, the owner only has to verify the number that the phone has stored.
      firstRoute: () => (isSignInOver() ? 'LoginMethod' : 'GetStartedScreen'),
      handDown: (route) => (route === 'LoginMethod' && isSignInOver() ? knownNumber() : undefined),
    },
    MPINStack: { routes: mpinStack },
  },
  routes: signedInRoutes,
  frame: [
    () => import('./mpin/components/RemindMPINSetupBottomSheet').then((sheet) => sheet.RemindMPINSetupBottomSheet),
  ],
  slots: { TransactionVerification },
  useStartUp: () => {
    const { getLumoAuthMe } = useGetLumoAuthMe();
    return { getLumoAuthMe, firebaseAuthSignIn };
  },
  // Also sign out of the outside sign-in service, because another owner may use this phone next.
  onSignOut: firebaseAuthSignOut,
};
