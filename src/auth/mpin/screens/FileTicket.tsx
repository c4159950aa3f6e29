import { ttiComponentNames } from '@/analytics/timingNames';
import { RequestReceived } from '@/auth/mpin/components/RequestReceived';
import { FORGOT_PASSWORD_SCREEN_DATA } from '@/auth/rules/mpinScreenTexts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';

/** Tells the owner that the call centre will call about the MPIN. */
const FileTicket = ({ route }: ScreenProps<'FileTicket'>) => (
  <RequestReceived
    screenName={screenNames.FileTicketScreen}
    componentName={ttiComponentNames.MPIN_FLOW.CHANGE_PASSWORD}
    startTime={route.params.startTime}
    heading={FORGOT_PASSWORD_SCREEN_DATA.HEADING}
    message={FORGOT_PASSWORD_SCREEN_DATA.MESSAGE_FILETICKET}
    buttonName={ButtonNames.HOTLINE_NATANGGAP_ANG_REQUEST}
  />
);

export default FileTicket;
