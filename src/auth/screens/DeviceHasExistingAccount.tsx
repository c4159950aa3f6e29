import { DeadEnd } from '@/auth/components/DeadEnd';
import { signInTexts as texts } from '@/auth/signInTexts';
import { screenNames } from '@/contract/screenNames';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = screenNames.DeviceHasExistingAccount;

/** This phone belongs to another account. */
const DeviceHasExistingAccount = () => (
  <SimpleTemplate screenName={screenName} showCartButton={false} iconText="">
    <DeadEnd
      illustration={illustrationNames.FAILED}
      title={texts.DEVICE_ALREADY_LINKED}
      text={[texts.CALL_THE_HOTLINE_TO_UNLINK]}
      screenName={screenName}
    />
  </SimpleTemplate>
);

export default DeviceHasExistingAccount;
