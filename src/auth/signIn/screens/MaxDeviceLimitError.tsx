import { Text } from 'react-native';
import { HotlineButton } from '@/auth/components/HotlineButton';
import { MessageScreen } from '@/auth/components/MessageScreen';
import { Strong } from '@/auth/components/Strong';
import { signInTexts as texts } from '@/auth/signInTexts';
import { closeApp } from '@/platform/device/backButton';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

const screenName = 'MaxDeviceLimitScreen';

/** Tells the owner that the account is already on too many phones. */
const MaxDeviceLimitError = () => {
  useBackHandler({ onPressBack: closeApp });
  return (
    <MessageScreen
      screenName={screenName}
      showHeader={false}
      image={illustrationNames.SECURITY}
      heading={texts.MAX_MOBILE_DEVICE_REACHED}
      getDescription={() => (
        <Text>
          {`${texts.CALL_HOTLINE} `}
          <Strong>{texts.HOTLINE_NUMBER}</Strong>
          {` ${texts.PARA_MATULUNGAN_NG_CUSTOMER_REP}`}
        </Text>
      )}
      footer={<HotlineButton screenName={screenName} />}
    />
  );
};

export default MaxDeviceLimitError;
