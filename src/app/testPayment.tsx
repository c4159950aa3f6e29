import type { Feature } from '@/core/feature';
import { navigate } from '@/core/navigation';
import type { NoParams } from '@/core/routes';
import { envConfig } from '@/core/settings/envConfig';
import { ZTButton } from '@/ui/buttons/ZTButton';

declare module '@/core/routes' {
  interface SignedInRoutes {
    TestPayment: 'TestPayment';
  }
  interface Screens {
    TestPayment: NoParams;
  }
}

const Opener = () => <ZTButton label="Test payment" onPress={() => navigate('TestPayment')} />;

/** Lets developers try out the rules that all payments share. The setting `TEST_PAYMENT` shows its button. */
export const testPayment: Feature = {
  screens: { TestPayment: () => import('./screens/TestPayment') },
  routes: { TestPayment: 'TestPayment' },
  frame: envConfig.TEST_PAYMENT ? [async () => Opener] : [],
};
