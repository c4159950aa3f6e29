import { ttiComponentNames } from '@/analytics/timingNames';
import { RequestReceived } from '@/auth/mpin/components/RequestReceived';
import { useGetAuthorizationFlow } from '@/auth/requests/useGetAuthorizationFlow';
import { CHANGE_PASSWORD_SCREEN_DATA } from '@/auth/rules/mpinScreenTexts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { closeApp } from '@/platform/device/backButton';

/** Tells the owner that the call centre is resetting the MPIN. */
const ChangePassword = ({ route }: ScreenProps<'ChangePassword'>) => (
  <RequestReceived
    screenName={screenNames.ChangePasswordScreen}
    componentName={ttiComponentNames.MPIN_FLOW.CHANGE_PASSWORD}
    startTime={route.params.startTime}
    heading={CHANGE_PASSWORD_SCREEN_DATA.HEADING}
    message={CHANGE_PASSWORD_SCREEN_DATA.MESSAGE}
    buttonName={ButtonNames.HOTLINE_NATANGGAP_ANG_REQUEST}
    eventParameters={useGetAuthorizationFlow().flowEventParameter}
    onPressBack={closeApp}
  />
);

export default ChangePassword;
