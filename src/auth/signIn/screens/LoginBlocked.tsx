import { Text } from 'react-native';
import { HotlineButton } from '@/auth/components/HotlineButton';
import { MessageScreen } from '@/auth/components/MessageScreen';
import { Strong } from '@/auth/components/Strong';
import { describeBlock } from '@/auth/signIn/rules/loginBlock';
import { signInTexts as texts } from '@/auth/signInTexts';
import { texts as authTexts } from '@/auth/texts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { closeApp } from '@/platform/device/backButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

const screenName = screenNames.LoginBlocked;

/** Tells the owner that the login is blocked for some hours, because of too many wrong codes. */
const LoginBlocked = ({ route }: ScreenProps<'LoginBlocked'>) => {
  const { hours, until } = describeBlock(route.params);
  return (
    <MessageScreen
      screenName={screenName}
      onPressBack={closeApp}
      image={illustrationNames.SECURITY}
      heading={texts.BINLOCK_KA_MUNA_NAMIN}
      getDescription={() => (
        <Text>
          {`${texts.HINDI_KA_MUNA_MAKAKAPAG_LOGIN} `}
          <Strong isFigure>{authTexts.HOURS(hours)}</Strong>
          {` ${texts.BECAUSE_OF_WRONG_OTP}\n\n`}
          {until ? `${texts.CAN_TRY_AGAIN_IN} ` : texts.TUMAWAG_SA}
          {until && <Strong isFigure>{until}</Strong>}
          {until && texts.O_TUMAWAG_SA}
          {` ${envConfig.app} ${texts.HOTLINE_PARA_MAGPA_UNBLOCK}`}
        </Text>
      )}
      footer={<HotlineButton screenName={screenName} buttonName={ButtonNames.LOGIN_BLOCKED_CALL_CC} />}
    />
  );
};

export default LoginBlocked;
