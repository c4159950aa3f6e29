import { useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { callTTIEvent, setTTIStartTime, useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { useInsuranceBackButtonHook } from '@/eservices/insurance/components/useInsuranceBackButtonHook';
import { useRegistration } from '@/eservices/insurance/components/useRegistration';
import { insurancePostRequest } from '@/eservices/insurance/requests/registration';
import { Terms } from '@/eservices/insurance/rules/insuranceConstants';
import { insuranceTexts as texts } from '@/eservices/insurance/texts';
import { InsuranceContext } from '@/eservices/state/insuranceContext';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.InsuranceFlow.TermsActivity;
const { MY_INSURANCE } = ttiComponentNames;
const startKey = storageKeys.TTI_START_CONFIRM_INSURANCE_REGISTRATION;
/** In pixels. The text counts as read even if this much of it is still below the screen. */
const remainder = 20;

/** Returns whether the owner has read a text to its end. A text that fits on the screen counts as read. */
const useReadToEnd = () => {
  const [isRead, setRead] = useState(false);
  const sizes = useRef({ shown: 0, scrolled: 0, whole: Number.POSITIVE_INFINITY });
  const measure = (known: Partial<typeof sizes.current>) => {
    sizes.current = { ...sizes.current, ...known };
    const { shown, scrolled, whole } = sizes.current;
    setRead(shown > 0 && shown + scrolled >= whole - remainder);
  };
  return { isRead, measure };
};

/** The last step of the registration. It shows the terms and sends the answers. */
const InsuranceTerms = () => {
  const styles = useStyles();
  const { isRead, measure } = useReadToEnd();
  const { handleOnPress } = useInsuranceBackButtonHook();
  useBackHandler({ onPressBack: handleOnPress });
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_INSURANCE_REGISTRATION_TERMS,
    componentName: MY_INSURANCE.myInsuranceTerms,
    screenName,
  });
  const { register, popUp } = useRegistration(insurancePostRequest, (status) =>
    callTTIEvent({
      current_screen_name: screenName,
      componentName: MY_INSURANCE.myInsuranceConfirm,
      startTimeToInteractionKey: startKey,
      previousScreenName: screenName,
      status,
    }),
  );
  const submit = () => {
    click_button({ parameters: { 'Button Name': 'Insurance Registration submit', current_screen_name: screenName } });
    setTTIStartTime({ key: startKey });
    register(InsuranceContext.get());
  };
  return (
    <SimpleTemplate onPressBack={handleOnPress} showCartButton={false} screenName={screenName} testID="insurance">
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => measure({ shown: nativeEvent.layout.height })}
        onContentSizeChange={(_, whole) => measure({ whole })}
        onScroll={({ nativeEvent }) => measure({ scrolled: nativeEvent.contentOffset.y })}
        testID="insurance-terms"
      >
        <Text style={styles.title} accessibilityRole="header">
          {appStrings.TERMS_AND_CONDITIONS}
        </Text>
        {Terms.map(({ header, labelText }) => (
          <View key={header} style={styles.section}>
            <Text style={styles.heading} accessibilityRole="header">
              {header}
            </Text>
            {labelText.map((text) => (
              <Text key={text} style={styles.text}>
                {text}
              </Text>
            ))}
          </View>
        ))}
      </ScrollView>
      <ScreenFoot>
        <Text style={styles.note}>{texts.BY_CONTINUING}</Text>
        <LargeButton
          label={appStrings.CONTINUE}
          onPress={submit}
          isDisabled={!isRead}
          buttonTestID="insurance-submit-btn"
        />
      </ScreenFoot>
      {popUp}
    </SimpleTemplate>
  );
};

export default InsuranceTerms;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { gap: 20, padding: 14 },
  title: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  section: { gap: 10 },
  heading: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.lead, color: theme.textMid },
  note: { ...Typography.regularText, ...TextSize.row, textAlign: 'center', color: theme.textMid },
}));
