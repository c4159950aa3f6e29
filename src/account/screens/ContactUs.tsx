import { useRef } from 'react';
import { Text, View } from 'react-native';
import { contactTexts as texts } from '@/account/contactTexts';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { HotlineButton } from '@/auth/components/HotlineButton';
import { MessageScreen } from '@/auth/components/MessageScreen';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { hotlineNumber } from '@/core/hotline';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.ContactUs;

const lines = [
  [iconNames.PHONE, hotlineNumber],
  [iconNames.CALENDAR, texts.MONDAY_TO_SATURDAY],
  [iconNames.CLOCK, texts.EIGHT_AM_TO_SEVEN_PM],
] as const;

/** Shows the hotline's number and hours, with a button to call it. */
const ContactUs = ({ route }: ScreenProps<'ContactUs'>) => {
  const { reason, ttiTimeStart = getCurrentTime() } = route.params;
  const styles = useStyles();
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.CONTACT_US.SCREEN,
    screenName,
    startTime: ttiTimeStart,
  });
  return (
    <MessageScreen
      screenName={screenName}
      image={illustrationNames.INTERACT_AGENTS}
      heading={texts.CONTACT_US}
      getDescription={() => reason || texts.WE_WILL_HELP}
      footer={<HotlineButton screenName={screenName} buttonName={ButtonNames.INVOKE_DIALER} />}
    >
      <View style={styles.lines}>
        {lines.map(([icon, text]) => (
          <View key={icon} style={styles.line}>
            <FAIcon icon={icon} size={20} color={styles.icon.color} />
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
      </View>
    </MessageScreen>
  );
};

export default ContactUs;

const useStyles = createStyles((theme) => ({
  lines: { gap: 12, alignSelf: 'center', paddingTop: 24, paddingHorizontal: 24 },
  line: { ...Containers.rowStartCenter, gap: 12 },
  icon: { color: theme.textPrimary },
  text: { ...Typography.semiBoldText, ...TextSize.lead, flexShrink: 1, color: theme.textHigh },
}));
