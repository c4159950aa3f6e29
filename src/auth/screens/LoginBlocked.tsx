import { DeadEnd } from '@/auth/components/DeadEnd';
import { describeBlock } from '@/auth/rules/loginBlock';
import { signInTexts as texts } from '@/auth/signInTexts';
import { ButtonNames } from '@/contract/buttonNames';
import { screenNames } from '@/contract/screenNames';
import type { ScreenProps } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { exitApp } from '@/platform/backButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = screenNames.LoginBlocked;

/** Too many wrong codes have closed the login for some hours. */
const LoginBlocked = ({ route }: ScreenProps<'LoginBlocked'>) => {
  const { hours, until } = describeBlock(route.params);
  return (
    <SimpleTemplate screenName={screenName} showCartButton={false} iconText="" onPressBack={exitApp}>
      <DeadEnd
        illustration={illustrationNames.SECURITY}
        title={texts.BINLOCK_KA_MUNA_NAMIN}
        text={[
          `${texts.HINDI_KA_MUNA_MAKAKAPAG_LOGIN} `,
          [`${hours} ${texts.HOURS}`],
          ` ${texts.BECAUSE_OF_WRONG_OTP}\n\n`,
          ...(until ? [`${texts.CAN_TRY_AGAIN_IN} `, [until] as const, texts.O_TUMAWAG_SA] : [texts.TUMAWAG_SA]),
          ` ${envConfig.app} ${texts.HOTLINE_PARA_MAGPA_UNBLOCK}`,
        ]}
        screenName={screenName}
        buttonName={ButtonNames.LOGIN_BLOCKED_CALL_CC}
      />
    </SimpleTemplate>
  );
};

export default LoginBlocked;
