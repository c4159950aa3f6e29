import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getCurrentTime } from '@/analytics/timing';
import { LedraServiceTypeIds } from '@/contract/credit';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { productNames } from '@/core/productNames';
import { useOwnerReturn } from '@/core/screenFocus';
import { PoweredByBrivo } from '@/credit/components/PoweredByBrivo';
import { CreditBill } from '@/credit/loanCenter/components/CreditBill';
import { LoanCard } from '@/credit/loanCenter/components/LoanCard';
import { navigateToCreditEducation, navigateToLedraDashboard } from '@/credit/loanCenter/components/openers';
import { loanCenterLines } from '@/credit/loanCenter/rules/lines';
import { loadOutstandingBills, useGetOutStandingBills } from '@/credit/requests/outstandingBills';
import { loadCreditStanding } from '@/credit/requests/startUpCredit';
import { getStoreCreditDetails } from '@/credit/rules/creditStanding';
import {
  type CreditState,
  getCreditSectionList,
  isCreditNotActivated,
  isCreditNotEnabled,
  REVOLVING_LINES_STATE,
} from '@/credit/rules/creditStates';
import { getPaymentStatus } from '@/credit/rules/paymentStates';
import { useCreditServicesSelector } from '@/credit/state/creditServicesSlice';
import { texts as creditTexts } from '@/credit/texts';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { useLoad } from '@/services/requests/useLoad';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.BrivoLoanCenter;

/** The store's debt and all lines of store credit, including the lines that the store could still get. */
const LoanCenter = ({ route: { params } }: ScreenProps<'LoanCenter'>) => {
  const styles = useStyles();
  const { showNavBar = true } = params;
  const { creditServices } = useCreditServicesSelector();
  const { LEDRA } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const bills = useGetOutStandingBills();

  const standing = useLoad(loadCreditStanding);
  const due = useLoad(loadOutstandingBills);
  const reload = () => {
    standing.reload();
    due.reload();
  };
  useOwnerReturn(reload);

  const { is_kyc_done = 0 } = getStoreCreditDetails();
  const nextDue = bills.overdueBills[0]?.due_date ?? '';
  const paymentState = getPaymentStatus(is_kyc_done, bills.unpaid, bills.overdueAmount ?? 0, nextDue);
  const areBillsUnknown = bills.loaded.status === 'failed';
  // If the app already has credit lines, show them while it loads new ones, and also if loading fails.
  const lines = creditServices.length
    ? ({ status: 'loaded', data: undefined, reload } as const)
    : ({ ...standing, reload } as const);

  const open = ({ serviceTypeId, status }: CreditState) => {
    if (isCreditNotEnabled(status) || isCreditNotActivated(status)) return navigateToCreditEducation(status, LEDRA);
    const isActivated = status === REVOLVING_LINES_STATE.ENABLED_ACTIVATED;
    const opened = { ttiTimeStart: getCurrentTime() };
    if (isActivated && serviceTypeId === LedraServiceTypeIds.SERVICE_TYPE_CASHLOAN) {
      return navigate('BillersStack', { screen: 'PaySuppliersHome', params: opened });
    }
    navigateToLedraDashboard({ ...opened, previousScreenName: screenName });
  };
  return (
    <SimpleTemplate
      headerTitle={productNames.Ledra}
      screenName={screenName}
      showBackButton={showNavBar}
      showCartButton={false}
      testID="loan-center"
    >
      <ScrollView contentContainerStyle={styles.page}>
        <ReservedRoom name="credit bill" isLate={bills.loaded.status === 'loading'} usualHeight={100}>
          {!areBillsUnknown && <CreditBill status={paymentState} screenName={screenName} />}
        </ReservedRoom>
        {areBillsUnknown && lines.status !== 'failed' && (
          <LoadFailed isSmall text={creditTexts.FAILED_TO_FETCH_BILLS} onTryAgain={due.reload} />
        )}
        <LoadedView loaded={lines} failedText={creditTexts.FAILED_TO_FETCH_CREDIT} style={styles.lines}>
          {() =>
            getCreditSectionList(loanCenterLines(creditServices)).map(({ title, data }, index) => (
              <View key={index === 0 ? 'own' : 'others'} style={styles.lines}>
                {title !== '' && (
                  <Text style={styles.title} accessibilityRole="header">
                    {title}
                  </Text>
                )}
                {data.map((line) => (
                  <LoanCard
                    key={line.serviceTypeId}
                    serviceTypeId={line.serviceTypeId}
                    status={line.status}
                    creditInfo={line}
                    screenName={screenName}
                    onPress={() => open(line)}
                  />
                ))}
              </View>
            ))
          }
        </LoadedView>
        <PoweredByBrivo />
      </ScrollView>
    </SimpleTemplate>
  );
};

export default LoanCenter;

const useStyles = createStyles((theme) => ({
  page: { paddingBottom: 16 },
  lines: { paddingTop: 12, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.lead, marginBottom: 8, color: theme.textHigh },
}));
