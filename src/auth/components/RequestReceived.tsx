import type { ReactNode } from 'react';
import { ScrollView, Text } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { mpinTexts } from '@/auth/mpinTexts';
import { screenNames } from '@/contract/screenNames';
import { invokeDialer } from '@/core/invokeDialer';
import type { StartTime } from '@/core/routes';
import { envConfig } from '@/core/settings/envConfig';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';
import { ImageText } from './ImageText';
import { useReportOpenTime } from './useReportOpenTime';

interface RequestReceivedProps {
  screenName: string;
  /** How its opening is called in reports of times. */
  componentName: string;
  startTime?: StartTime;
  illustration: ReactNode;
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
  illustration,
  heading,
  message,
  buttonName,
  eventParameters,
  onPressBack,
}: RequestReceivedProps) => {
  const styles = useStyles(build);
  useReportOpenTime({ componentName, screenName, startTime });
  const callHelpline = () => {
    click_button({ parameters: { ...eventParameters, 'Button Name': buttonName, current_screen_name: screenName } });
    invokeDialer(envConfig.HELPLINE_NUMBER);
  };
  return (
    <SimpleTemplate
      screenName={screenName}
      metaDataParam={{ current_screen_category: screenNames.MPIN.CurrentScreenCategory }}
      otherViewScreenParams={eventParameters}
      backgroundColor={styles.ground.backgroundColor}
      showCartButton={false}
      iconText=""
      onPressBack={onPressBack}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <ImageText heading={heading} getDescription={() => message} renderImgComponent={() => illustration} />
      </ScrollView>
      <Text style={styles.footer}>
        {mpinTexts.PARA_SA_KARAGDAGANG_TANONG}
        <Text style={styles.number} onPress={callHelpline} accessibilityRole="link">
          {envConfig.HELPLINE_NUMBER}
        </Text>
        .
      </Text>
    </SimpleTemplate>
  );
};

const build = (theme: Palette) =>
  ({
    ground: { backgroundColor: theme.surface },
    content: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
    footer: {
      ...Typography.regularText,
      paddingHorizontal: 24,
      paddingVertical: 20,
      fontSize: 13,
      lineHeight: 22,
      textAlign: 'center',
      color: theme.textMid,
    },
    number: { ...Typography.boldText, color: theme.textPrimary },
  }) as const;
