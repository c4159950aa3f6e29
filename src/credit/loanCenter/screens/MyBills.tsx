import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { screenNames } from '@/contract/screenNames';
import type { ScreenProps } from '@/core/feature';
import { BillsList } from '@/credit/loanCenter/components/BillsList';
import { CreditBill } from '@/credit/loanCenter/components/CreditBill';
import { splitBills } from '@/credit/loanCenter/rules/myBills';
import { texts } from '@/credit/loanCenter/texts';
import { getOutstandingBills } from '@/credit/requests/outstandingBills';
import { getNotOverdueColors, getOverdueColors, isWithOverdue, PAYMENT_STATE } from '@/credit/rules/paymentStates';
import { outstandingBillsSlice } from '@/credit/state/outstandingBillsSlice';
import { texts as creditTexts } from '@/credit/texts';
import { LoadFailed } from '@/ui/components/LoadFailed';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const screenName = screenNames.BrivoCreditBillsMonitoring;

/** All bills of store credit that aren't paid yet. */
const MyBills = ({ route: { params } }: ScreenProps<'MyBills'>) => {
  const styles = useStyles();
  const theme = useTheme();
  const { status = '' } = params;
  const { billsSortedByDate, isListEmpty = false, failed } = useSelector(outstandingBillsSlice.selectors.all);
  const { due, upcoming, hasOverdue } = useMemo(() => splitBills(billsSortedByDate, theme), [billsSortedByDate, theme]);
  const isOverdue = isWithOverdue(status, hasOverdue);
  return (
    <SimpleTemplate
      headerTitle={texts.MY_BILLS}
      screenName={screenName}
      showCartButton={false}
      iconText=""
      customLeftHeader
      backgroundColor={theme.background}
      customStyles={{ buttonColor: theme.primaryBase, backgroundColor: theme.surface }}
    >
      {failed && !due.length && !upcoming.length ? (
        <LoadFailed text={creditTexts.FAILED_TO_FETCH_BILLS} onTryAgain={getOutstandingBills} />
      ) : (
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
                headerLabel={isOverdue ? texts.OUTSTANDING_BALANCE : texts.DUE_IN_THE_NEXT_7_DAYS}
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
    </SimpleTemplate>
  );
};

export default MyBills;

const useStyles = createStyles(() => ({
  // The first bill lies over its lower edge.
  summary: { paddingTop: 20, paddingBottom: 40, paddingHorizontal: 14 },
}));
