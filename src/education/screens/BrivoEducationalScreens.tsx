import { useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { dispatch } from '@/core/state/store';
import { EducationScreenHeader } from '@/education/components/EducationScreenHeader';
import { IntentButton } from '@/education/components/IntentButton';
import { resetEducationalFlags } from '@/education/components/resetEducationalFlags';
import { useLeaveByBack } from '@/education/components/useLeaveByBack';
import { useUpdateBrivoIntent } from '@/education/requests/useUpdateBrivoIntent';
import { intentOptions } from '@/education/rules/intentOptions';
import { greetOwner } from '@/education/rules/onboardingContent';
import { setBrivoIntent } from '@/education/state/brivoIntentSlice';
import { authScreenTestIds } from '@/education/testIds';
import { texts } from '@/education/texts';
import { exitApp } from '@/platform/device/backButton';
import { IconDisc } from '@/ui/components/IconDisc';
import { ZTText } from '@/ui/components/ZTText';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.WelcomeOnboarding;
type Option = (typeof intentOptions)[number];

/** Greets a new owner and asks what they want to do first. The app then opens the screen for that. */
const BrivoEducationalScreens = ({ route }: ScreenProps<'BrivoEducationalScreens'>) => {
  const styles = useStyles();
  const { updateBrivoIntent } = useUpdateBrivoIntent();
  useLeaveByBack(screenName, exitApp);
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.EDUCATIONAL_ACTIVITY.SCREEN1,
    screenName,
    startTime: route.params.startTTI ?? getCurrentTime(),
  });

  const choose = ({ event, value }: Option) => {
    click_button({ parameters: { 'Button Name': event, current_screen_name: screenName } });
    updateBrivoIntent({ brivoIntent: value });
    resetEducationalFlags();
    dispatch(setBrivoIntent({ brivoIntent: value }));
  };

  return (
    <SimpleTemplate screenName={screenName} showHeader={false} backgroundColor={styles.card.backgroundColor}>
      <ScrollView style={styles.ground} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.top}>
          <EducationScreenHeader headerTitle={greetOwner()} testID={authScreenTestIds.EDUCATION_1_SCREEN.HEADER} />
          <ZTIcons icon={illustrationNames.MANAGING_STORE} />
        </View>
        <View style={styles.card}>
          <ZTText style={styles.title} accessibilityRole="header">
            {texts.WHAT_DO_YOU_WANT_TO_DO}
          </ZTText>
          {intentOptions.map((option) => (
            <IntentButton
              key={option.key}
              icon={<IconDisc icon={option.icon} size={48} />}
              onPress={() => choose(option)}
              testID={`intent-${option.key}`}
            >
              <Text style={styles.optionTitle}>{option.title}</Text>
              <Text style={styles.optionNote}>{option.sub}</Text>
            </IntentButton>
          ))}
          <ZTText style={styles.note}>{texts.YOU_STILL_HAVE_EVERYTHING_LATER}</ZTText>
        </View>
      </ScrollView>
    </SimpleTemplate>
  );
};

export default BrivoEducationalScreens;

const useStyles = createStyles((theme) => ({
  ground: { backgroundColor: theme.highlight },
  content: { flexGrow: 1 },
  top: { alignItems: 'center', gap: 12, paddingVertical: 20 },
  card: {
    flexGrow: 1,
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: theme.surface,
  },
  title: { ...Typography.boldText, ...TextSize.header, textAlign: 'center', color: theme.textHigh },
  optionTitle: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  optionNote: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  note: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
}));
