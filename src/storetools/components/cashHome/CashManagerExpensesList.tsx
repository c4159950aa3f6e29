import type { ReactElement, ReactNode } from 'react';
import { Text } from 'react-native';
import { screenNames } from '@/contract/names/screenNames';
import { toShortDate } from '@/core/values/dates';
import { cashManagerTestIds as ids } from '@/storetools/cashManagerTestIds';
import { cashManagerTexts as texts } from '@/storetools/cashManagerTexts';
import type { ExpenseRow } from '@/storetools/rules/cashManager/expenseRows';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { DayHeading } from '@/ui/lists/DayHeading';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { RowsLoader } from '@/ui/loaders/RowsLoader';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { CashManagerExpenseListItem } from './CashManagerExpenseListItem';
import { CashManagerExpensesTab } from './CashManagerExpensesTab';
import { openNewExpense } from './openNewExpense';
import { useExpenses } from './useExpenses';

const prefix = ids.CASH_MANAGER_HOME_PREFIX;
const { MY_EXPENSE_TXT, DATE_TXT } = ids.CASH_MANAGER_HOME_SCREEN;

const renderRow = ({ item }: { item: ExpenseRow }) =>
  'title' in item ? (
    <DayHeading day={toShortDate(item.title)} testID={prefix + DATE_TXT} />
  ) : (
    <CashManagerExpenseListItem expenseitem={item} />
  );

const keyOf = ({ id }: ExpenseRow) => id;

const CashManagerEmpty = ({ screenName }: { screenName: string }) => (
  <ZTEmptyList
    title={texts.NO_EXPENSES}
    message={texts.NO_EXPENSES_INFO}
    displayButton
    buttonLabel={texts.ADD_EXPENSE}
    onButtonPress={() => openNewExpense(screenName)}
  />
);

interface CashManagerExpensesListProps {
  /** Shown above the list, and scrolls with it. */
  header: ReactElement;
  /** Shown below the list, and doesn't scroll with it. Hidden if the list is empty. */
  children: ReactNode;
}

/** The store's expenses, spent or planned, sorted by day. */
export const CashManagerExpensesList = ({ header, children }: CashManagerExpensesListProps) => {
  const styles = useStyles();
  const { rows, ...expenses } = useExpenses();
  const isEmpty = !rows.length && expenses.status === 'loaded' && !expenses.loadMore;
  return (
    <>
      <LoadedList
        style={styles.list}
        contentContainerStyle={styles.content}
        loaded={expenses}
        data={rows}
        keyExtractor={keyOf}
        renderItem={renderRow}
        onEndReachedThreshold={0.5}
        ListHeaderComponent={
          <>
            {header}
            <Text style={styles.title} accessibilityRole="header" {...getID(prefix + MY_EXPENSE_TXT)}>
              {texts.MY_EXPENSES}
            </Text>
            <CashManagerExpensesTab />
          </>
        }
        empty={<CashManagerEmpty screenName={screenNames.CashManager.CashManagerHome} />}
        failedText={texts.EXPENSES_NOT_LOADED}
        isSmall
        skeleton={<RowsLoader count={6} height={40} gap={12} />}
      />
      {!isEmpty && <ScreenFoot>{children}</ScreenFoot>}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  list: { flex: 1 },
  content: { paddingBottom: 16 },
  title: {
    ...Typography.boldText,
    ...TextSize.lead,
    marginTop: 16,
    marginBottom: 8,
    marginHorizontal: 14,
    color: theme.textHigh,
  },
}));
