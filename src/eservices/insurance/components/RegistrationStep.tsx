import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime, useViewComponentTTI } from '@/analytics/timing';
import { useDraft } from '@/core/drafts';
import { navigate } from '@/core/navigation';
import { registrationSteps } from '@/eservices/insurance/rules/insuranceConstants';
import { isAnswered } from '@/eservices/insurance/rules/registrationAnswers';
import { insuranceTexts as texts } from '@/eservices/insurance/texts';
import { InsuranceContext, type InsuranceDetails, updateInsuranceContext } from '@/eservices/state/insuranceContext';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { useBackPress } from '@/ui/hooks/useBackHandler';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { InsuranceRegistrationButtonContainer } from './InsuranceRegistrationButtonContainer';
import { RegistrationFields } from './RegistrationFields';
import { StepMarks } from './StepMarks';
import { useInsuranceBackButtonHook } from './useInsuranceBackButtonHook';

/** One step of the registration form. Its answers are stored when the owner continues. */
export const RegistrationStep = ({ statusCount }: { statusCount: 0 | 1 | 2 | 3 }) => {
  const step = registrationSteps[statusCount];
  const { fields, screenName } = step;
  const isFirst = statusCount === 0;
  // The first step doesn't need the stored answers, because its screen stays open below the later steps.
  const [values, setValues] = useDraft<InsuranceDetails>(`insurance, step ${statusCount}`, () =>
    isFirst ? {} : InsuranceContext.get(),
  );
  const { handleOnPress } = useInsuranceBackButtonHook();
  useBackPress(() => {
    if (statusCount < 2) return false;
    handleOnPress();
    return true;
  });
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: step.startKey,
    shouldRemoveTTIKey: isFirst,
    componentName: step.componentName,
    screenName,
  });

  const handleContinue = () => {
    click_button({ parameters: { 'Button Name': step.buttonName, current_screen_name: screenName } });
    updateInsuranceContext(Object.fromEntries(fields.map(({ key }) => [key, values[key] ?? ''])));
    setTTIStartTime({ key: step.nextStartKey });
    navigate(step.next);
  };
  return (
    <SimpleTemplate
      headerTitle={texts.INSURANCE_REGISTRATION}
      onPressBack={isFirst ? undefined : handleOnPress}
      showCartButton={false}
      screenName={screenName}
      testID="insurance"
    >
      <StepMarks statusCount={statusCount} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <ZTPublicScreenHeader title={step.title} subtitle={step.subtitle} customContainer={styles.title} />
        <RegistrationFields
          fields={fields}
          values={values}
          onChange={(change) => setValues((before) => ({ ...before, ...change }))}
          autoFocus={statusCount % 2 === 1}
        />
      </ScrollView>
      <InsuranceRegistrationButtonContainer isEnabled={isAnswered(fields, values)} onPress={handleContinue} />
    </SimpleTemplate>
  );
};

const styles = { page: { flex: 1 }, content: { padding: 14 }, title: { marginBottom: 20 } };
