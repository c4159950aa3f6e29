import { Text } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import type { ImageTextProps } from '@/auth/components/ImageText';
import { MessageScreen } from '@/auth/components/MessageScreen';
import { mpinTexts } from '@/auth/mpinTexts';
import { screenNames } from '@/contract/names/screenNames';
import { hotlineNumber } from '@/core/hotline';
import { invokeDialer } from '@/core/invokeDialer';
import type { StartTime } from '@/core/routes';
import { envConfig } from '@/core/settings/envConfig';
import { TextLink } from '@/ui/buttons/pressables';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useReportOpenTime } from './useReportOpenTime';

interface RequestReceivedProps extends Pick<ImageTextProps, 'renderImgComponent'> {
  screenName: string;
  /** The name under which the app reports how long this screen took to open. */
  componentName: string;
  startTime?: StartTime;
  heading: string;
  message: string;
  /** The name under which events report a press on the helpline's number. */
  buttonName: string;
  eventParameters?: object;
  onPressBack?: () => void;
}

/** Tells an owner who has asked for a new MPIN to wait for the call. */
export const RequestReceived = ({
  screenName,
  componentName,
  startTime,
  message,
  buttonName,
  eventParameters,
  ...frame
}: RequestReceivedProps) => {
  const styles = useStyles();
  useReportOpenTime({ componentName, screenName, startTime });
  const callHelpline = () => {
    click_button({ parameters: { ...eventParameters, 'Button Name': buttonName, current_screen_name: screenName } });
    invokeDialer(envConfig.HELPLINE_NUMBER);
  };
  return (
    <MessageScreen
      {...frame}
      screenName={screenName}
      metaDataParam={{ current_screen_category: screenNames.MPIN.CurrentScreenCategory }}
      otherViewScreenParams={eventParameters}
      image={illustrationNames.PAPER_DOCUMENTS}
      getDescription={() => message}
      footer={
        <Text style={styles.footer}>
          {mpinTexts.PARA_SA_KARAGDAGANG_TANONG}
          <TextLink style={styles.number} onPress={callHelpline} accessibilityRole="link">
            {hotlineNumber}
          </TextLink>
          .
        </Text>
      }
    />
  );
};

const useStyles = createStyles((theme) => ({
  footer: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  number: { ...Typography.boldText, fontSize: 13, color: theme.textPrimary },
}));
