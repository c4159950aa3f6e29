import { useMemo } from 'react';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { useOwnerReturn } from '@/core/screenFocus';
import { lineTexts } from '@/credit/lineTexts';
import { BillsList } from '@/credit/loanCenter/components/BillsList';
import { CreditBill } from '@/credit/loanCenter/components/CreditBill';
import { splitBills } from '@/credit/loanCenter/rules/myBills';
import { texts } from '@/credit/loanCenter/texts';
import { useGetOutStandingBills } from '@/credit/requests/outstandingBills';
import {
  getNotOverdueColors,
  getOverdueColors,
  getTotalAmountDue,
  isWithOverdue,
  PAYMENT_STATE,
} from '@/credit/rules/paymentStates';
import { texts as creditTexts } from '@/credit/texts';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const screenName = screenNames.BrivoCreditBillsMonitoring;

/** All bills of store credit that aren't paid yet. */
const MyBills = ({ route: { params } }: ScreenProps<'MyBills'>) => {
  const theme = useTheme();
  const { status = '' } = params;
  const { billsSortedByDate, isListEmpty, loaded } = useGetOutStandingBills();
  // Load the bills again, because the owner may have paid one on another screen.
  useOwnerReturn(loaded.reload);
  const { due, upcoming, hasOverdue } = useMemo(() => splitBills(billsSortedByDate, theme), [billsSortedByDate, theme]);
  // `status` may be old: the overdue bill may have been paid since the screen opened.
  const isOverdue = isWithOverdue(status, hasOverdue) && getTotalAmountDue(due, status) > 0;
  return (
    <SimpleTemplate
      headerTitle={texts.MY_BILLS}
      screenName={screenName}
      showCartButton={false}
      customLeftHeader
      backgroundColor={theme.background}
      customStyles={{ buttonColor: theme.primaryBase, backgroundColor: theme.surface }}
    >
      <LoadedView loaded={loaded} failedText={creditTexts.FAILED_TO_FETCH_BILLS} style={styles.state}>
        {() => (
          <BillsList
            screenName={screenName}
            dueBills={due}
            upcomingBills={upcoming}
            isListEmpty={isListEmpty}
            renderHeader={() =>
              due.length > 0 && (
                <CreditBill
                  screenName={screenName}
                  status={isOverdue ? status : PAYMENT_STATE.DUE_IN_NEXT_7_DAYS}
                  headerLabel={isOverdue ? texts.OUTSTANDING_BALANCE : lineTexts.DUE_IN_THE_NEXT_7_DAYS}
                  linearGradientColors={isOverdue ? getOverdueColors(theme) : getNotOverdueColors(theme)}
                  containerStyle={styles.summary}
                  hideButton
                  hideIcon
                  hideSubLabel
                  disabled
                />
              )
            }
          />
        )}
      </LoadedView>
    </SimpleTemplate>
  );
};

export default MyBills;

const styles = {
  state: { padding: 14 },
  // Leaves room at the bottom of the summary, because the first bill covers its lower edge.
  summary: { paddingTop: 20, paddingBottom: 40, paddingHorizontal: 14 },
};
