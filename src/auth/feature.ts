import type { Feature } from '@/core/feature';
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
    LoginBlocked: () => import('./screens/LoginBlocked'),
    DeviceHasExistingAccount: () => import('./screens/DeviceHasExistingAccount'),
    AgentQRCodeScanner: () => import('./screens/AgentQRCodeScanner'),
    MaxDeviceLimitError: () => import('./screens/MaxDeviceLimitError'),
  },
  stacks: { PublicStack: { routes: publicStack }, MPINStack: { routes: mpinStack } },
  routes: signedInRoutes,
  useStartUp: () => {
    const { getLumoAuthMe } = useGetLumoAuthMe();
    return { getLumoAuthMe, firebaseAuthSignIn };
  },
};
