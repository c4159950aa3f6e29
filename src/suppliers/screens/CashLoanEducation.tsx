import { ttiComponentNames } from '@/analytics/timingNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { CashLoanInstructions } from '@/scanner/rules/scanToPayConstants';
import { scanToPayTestIds } from '@/scanner/testIds';
import { EducationFrame } from '@/suppliers/components/EducationFrame';
import { Steps } from '@/suppliers/components/Steps';
import { useShownTiming } from '@/suppliers/components/useShownTiming';
import { supplierTexts as texts } from '@/suppliers/texts';

const screenName = 'CashLoanEducation';
const testIds = scanToPayTestIds.CASH_LOAN;

/** Explains how a cash loan pays a supplier that doesn't take QR codes. */
const CashLoanEducation = ({ route: { params }, navigation }: ScreenProps<'CashLoanEducation'>) => {
  useShownTiming(screenName, {
    startTime: params.ttiTimeStart,
    startTimeToInteractionKey: storageKeys.TTI_START_CASH_LOAN_EDUCATION,
    componentName: ttiComponentNames.BILLER_CATEGORIES.cashLoanEducation,
  });
  return (
    <EducationFrame
      screenName={screenName}
      title={texts.CASH_LOAN_EDUCATION_TITLE}
      description={texts.CASH_LOAN_EDUCATION_DESCRIPTION}
      testIds={testIds}
      onClose={() => navigate('Products', { screen: 'ProductHome' })}
      onContinue={() => {
        navigation.goBack();
        params.onContinue?.();
      }}
    >
      <Steps isWarning steps={CashLoanInstructions} testID={testIds.INSTRUCTION} />
    </EducationFrame>
  );
};

export default CashLoanEducation;
