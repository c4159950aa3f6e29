import type { ReactElement } from 'react';
import { Text } from 'react-native';
import type { CreditTransactionRecord } from '@/contract/records/credit';
import type { Numeric } from '@/contract/records/values';
import { billTransactionsRequest } from '@/credit/bills/requests/billTransactions';
import { billTexts } from '@/credit/billTexts';
import { BillTransaction } from '@/credit/components/bills/BillTransaction';
import { toChoices } from '@/credit/reports/rules/issueReports';
import { reportTexts as texts } from '@/credit/reportTexts';
import { useLoadedRest } from '@/services/requests/useLoaded';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export interface ChoiceProps {
  creditInfoId?: Numeric;
  creditTransactionIds?: string;
  /** The bill's transactions, if the app already has them. */
  billBreakdownList?: readonly CreditTransactionRecord[];
  chosen: readonly number[];
  onTransactionsSelected: (id: number, isChosen: boolean) => void;
  header: ReactElement;
  testID: string;
}

/** Lets the owner choose which transactions on a bill have a mistake. */
export const TransactionChoice = ({
  creditInfoId,
  creditTransactionIds,
  billBreakdownList = [],
  chosen,
  onTransactionsSelected,
  header,
  testID,
}: ChoiceProps) => {
  const styles = useStyles();
  const isKnown = billBreakdownList.length > 0;
  const bill = { id: creditInfoId, credit_transaction_ids: creditTransactionIds };
  const loaded = useLoadedRest<readonly CreditTransactionRecord[]>(!isKnown && billTransactionsRequest(bill));
  const transactions = isKnown ? billBreakdownList : loaded.data;
  return (
    <>
      <LoadedList
        loaded={loaded}
        data={transactions && toChoices(transactions)}
        extraData={chosen}
        keyExtractor={({ id }) => String(id)}
        style={styles.list}
        ListHeaderComponent={header}
        renderItem={({ item }) => (
          <BillTransaction
            showCheckBox
            transaction={item}
            isSelected={chosen.includes(item.id)}
            onSelected={onTransactionsSelected}
            testID={`${testID}-transaction`}
          />
        )}
        empty={<ZTEmptyList message={texts.NO_TRANSACTIONS} />}
        failedText={billTexts.FAILED_TO_FETCH_TRANSACTIONS}
      />
      <Text style={styles.count}>{`${chosen.length} ${texts.TRANSACTIONS_HAVE_BEEN_SELECTED}`}</Text>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  list: { paddingHorizontal: 14 },
  count: { ...Typography.semiBoldText, ...TextSize.row, padding: 14, color: theme.textMid },
}));
