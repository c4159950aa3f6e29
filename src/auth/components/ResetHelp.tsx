import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ButtonNames } from '@/contract/buttonNames';
import { screenNames } from '@/contract/screenNames';
import { invokeDialer } from '@/core/invokeDialer';
import type { Screens } from '@/core/routes';
import { envConfig } from '@/core/settings/envConfig';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';
import { ImageText } from './ImageText';
import { PasswordResetOptions } from './PasswordResetOptions';
import { useAskForCall } from './useAskForCall';
import { useReportOpenTime } from './useReportOpenTime';

interface ResetHelpProps {
  params: Screens['PasswordResetFailed'];
  screenName: string;
  heading: string;
  message: string;
  /** Between the text and the options. */
  children?: ReactNode;
  /** The name under which events report the wish for a call. */
  ticketButtonName: string;
  onPressBack?: () => void;
}

/** Offers two ways to the call centre when the app itself can't replace an MPIN. */
export const ResetHelp = ({
  params: { isLoginFlow = false, mobile, startTime },
  screenName,
  heading,
  message,
  children,
  ticketButtonName,
  onPressBack,
}: ResetHelpProps) => {
  const { surface } = useTheme();
  const { askForCall, pending } = useAskForCall();
  useReportOpenTime({ componentName: ttiComponentNames.MPIN_FLOW.FORGOT_PASSWORD, screenName, startTime });
  const press = (buttonName: string, action: () => void) => () => {
    click_button({ parameters: { 'Button Name': buttonName, current_screen_name: screenName } });
    action();
  };
  return (
    <SimpleTemplate
      screenName={screenName}
      metaDataParam={{ current_screen_category: screenNames.MPIN.CurrentScreenCategory }}
      backgroundColor={surface}
      showCartButton={false}
      iconText=""
      onPressBack={onPressBack}
    >
      <LoadingModal show={pending !== ''} message={pending} />
      <ScrollView contentContainerStyle={styles.content}>
        <ImageText
          heading={heading}
          getDescription={() => message}
          renderImgComponent={() => <ZTIcons icon={illustrationNames.INFO} />}
        />
        {children}
        <View style={styles.options}>
          <PasswordResetOptions
            onPressTicket={press(ticketButtonName, () => askForCall(isLoginFlow, mobile && `0${mobile}`))}
            onPressCall={press(ButtonNames.CALL_ZENTARO, () => invokeDialer(envConfig.HELPLINE_NUMBER))}
          />
        </View>
      </ScrollView>
    </SimpleTemplate>
  );
};

const styles = {
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
  options: { paddingHorizontal: 20, paddingTop: 20 },
} as const;
