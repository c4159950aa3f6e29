import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ttiComponentNames } from '@/analytics/timingNames';
import { MessageScreen } from '@/auth/components/MessageScreen';
import { screenNames } from '@/contract/names/screenNames';
import type { Screens } from '@/core/routes';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { CallCentreOptions } from './CallCentreOptions';
import { useReportOpenTime } from './useReportOpenTime';

interface ResetHelpProps {
  params: Screens['PasswordResetFailed'];
  screenName: string;
  heading: string;
  message: string;
  /** Shown between the text and the options. */
  children?: ReactNode;
  /** The name under which events report the request for a call. */
  ticketButtonName: string;
  onPressBack?: () => void;
}

/** Offers the call centre when the app itself can't replace an MPIN. */
export const ResetHelp = ({
  params: { isLoginFlow = false, mobile, startTime },
  screenName,
  message,
  children,
  ticketButtonName,
  ...frame
}: ResetHelpProps) => {
  useReportOpenTime({ componentName: ttiComponentNames.MPIN_FLOW.FORGOT_PASSWORD, screenName, startTime });
  return (
    <MessageScreen
      {...frame}
      screenName={screenName}
      metaDataParam={{ current_screen_category: screenNames.MPIN.CurrentScreenCategory }}
      image={illustrationNames.INFO}
      getDescription={() => message}
    >
      {children}
      <View style={{ paddingHorizontal: 20, paddingTop: 20 }}>
        <CallCentreOptions
          isSignedOut={isLoginFlow}
          mobile={mobile && `0${mobile}`}
          ticketButtonName={ticketButtonName}
          screenName={screenName}
        />
      </View>
    </MessageScreen>
  );
};
