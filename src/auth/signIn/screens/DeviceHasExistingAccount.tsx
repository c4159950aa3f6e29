import { HotlineButton } from '@/auth/components/HotlineButton';
import { MessageScreen } from '@/auth/components/MessageScreen';
import { signInTexts as texts } from '@/auth/signInTexts';
import { screenNames } from '@/contract/names/screenNames';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

const screenName = screenNames.DeviceHasExistingAccount;

/** Tells the owner that this phone belongs to another account. */
const DeviceHasExistingAccount = () => (
  <MessageScreen
    screenName={screenName}
    image={illustrationNames.FAILED}
    heading={texts.DEVICE_ALREADY_LINKED}
    getDescription={() => texts.CALL_THE_HOTLINE_TO_UNLINK}
    footer={<HotlineButton screenName={screenName} />}
  />
);

export default DeviceHasExistingAccount;
