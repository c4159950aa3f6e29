import { DeadEnd } from '@/auth/components/DeadEnd';
import { signInTexts as texts } from '@/auth/signInTexts';
import { exitApp } from '@/platform/backButton';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = 'MaxDeviceLimitScreen';

/** The account is on as many phones as it may be. */
const MaxDeviceLimitError = () => {
  useBackHandler({ onPressBack: exitApp });
  return (
    <SimpleTemplate screenName={screenName} showHeader={false}>
      <DeadEnd
        illustration={illustrationNames.SECURITY}
        title={texts.MAX_MOBILE_DEVICE_REACHED}
        text={[`${texts.CALL_HOTLINE} `, [texts.HOTLINE_NUMBER], ` ${texts.PARA_MATULUNGAN_NG_CUSTOMER_REP}`]}
        screenName={screenName}
      />
    </SimpleTemplate>
  );
};

export default MaxDeviceLimitError;
