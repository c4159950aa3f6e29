import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { InsuranceRegistrationButtonContainer } from '@/eservices/insurance/components/InsuranceRegistrationButtonContainer';
import { RegistrationFields } from '@/eservices/insurance/components/RegistrationFields';
import { useRegistration } from '@/eservices/insurance/components/useRegistration';
import { insurancePatchRequest } from '@/eservices/insurance/requests/registration';
import { InsuranceReviewDetails as fields } from '@/eservices/insurance/rules/insuranceConstants';
import { canBeSaved } from '@/eservices/insurance/rules/registrationAnswers';
import { insuranceTexts as texts } from '@/eservices/insurance/texts';
import type { InsuranceDetails } from '@/eservices/state/insuranceContext';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const current_screen_name = screenNames.ReviewInsuranceDetails;

const sections = [
  {
    title: texts.PERSONAL_DETAILS,
    text: texts.SIGURADUHING_TUGMA_SA_VALID_ID,
    fields: fields.personal,
  },
  {
    title: texts.BENEFICIARY,
    text: texts.ANG_BENEFICIARY_ANG_MAKAKATANGGAP_NG_BENEFITS,
    fields: fields.beneficiary,
  },
];

/** Shows all details of a registration, so that the owner can correct them. */
const InsuranceReviewDetails = ({ route, navigation }: ScreenProps<'InsuranceReviewDetails'>) => {
  const styles = useStyles();
  const [values, setValues] = useState<InsuranceDetails>(route.params);
  const { register, popUp } = useRegistration(insurancePatchRequest);
  const report = (button: string) => click_button({ parameters: { 'Button Name': button, current_screen_name } });
  return (
    <SimpleTemplate
      headerTitle={texts.REVIEW_MY_INSURANCE_DETAILS}
      showCartButton={false}
      screenName={current_screen_name}
      testID="insurance-review"
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text style={styles.text}>{texts.WELCOME_BACK_TOVRANI_SIGURADUHING_TAMA_ANG_DETALYE}</Text>
        {sections.map((section) => (
          <View key={section.title}>
            <View style={styles.heading}>
              <Text style={styles.title} accessibilityRole="header">
                {section.title}
              </Text>
              <Text style={styles.text}>{section.text}</Text>
            </View>
            <RegistrationFields
              fields={section.fields}
              values={values}
              onChange={(change) => setValues((before) => ({ ...before, ...change }))}
            />
          </View>
        ))}
      </ScrollView>
      <InsuranceRegistrationButtonContainer
        label={appStrings.SAVE}
        isEnabled={canBeSaved(values)}
        onPress={() => {
          report('Save insurance details');
          register(values);
        }}
        onCancel={() => {
          report('Cancel insurance details');
          navigation.goBack();
        }}
      />
      {popUp}
    </SimpleTemplate>
  );
};

export default InsuranceReviewDetails;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { padding: 14 },
  heading: { paddingTop: 20, paddingBottom: 12 },
  title: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
}));
