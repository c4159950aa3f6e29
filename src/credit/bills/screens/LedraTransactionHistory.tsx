import { Text, View } from 'react-native';
import { getCurrentTime } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { isQRMerchants } from '@/core/eServices/serviceTests';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { toBoolean } from '@/core/values/typeTests';
import { DayHeader } from '@/credit/bills/components/DayHeader';
import { loadTransactions } from '@/credit/bills/requests/billTransactions';
import { billTexts as texts } from '@/credit/billTexts';
import { BillTransaction } from '@/credit/components/bills/BillTransaction';
import { processTransactions } from '@/credit/rules/bills';
import { ledraScreenTestIds } from '@/credit/testIds';
import { usePages } from '@/services/requests/usePages';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const ids = ledraScreenTestIds.LEDRA_TRANSACTION_HISTORY;

/** All store-credit transactions, page by page. */
const LedraTransactionHistory = ({ route: { params }, navigation }: ScreenProps<'LedraTransactionHistory'>) => {
  const styles = useStyles();
  const transactions = usePages(loadTransactions);

  const onPressBack = () => {
    if (!isQRMerchants(params.eService)) return navigation.goBack();
    // Go back to the tabs first, because that closes this screen. Otherwise the back button of the next screen would
    // open it again.
    navigate('App');
    navigate('BillersStack', { screen: 'PaySuppliersHome', params: { ttiTimeStart: getCurrentTime() } });
  };
  useBackHandler({ onPressBack });
  return (
    <SimpleTemplate
      headerTitle={texts.TRANSACTIONS}
      screenName={screenNames.LedraTransactionHistory}
      showCartButton={false}
      onPressBack={onPressBack}
      testID={ids.TRANSACTION_HISTORY}
    >
      <LoadedList
        loaded={transactions}
        data={processTransactions(transactions.items)}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.list}
        renderItem={({ item }) =>
          'day' in item ? (
            <DayHeader date={item.date} />
          ) : (
            <View>
              {!toBoolean(item.is_confirmed) && <Text style={styles.pill}>{appStrings.PROCESSING}</Text>}
              <BillTransaction transaction={item} testID={ids.TRANSACTION_CONTENT} />
            </View>
          )
        }
        empty={<ZTEmptyList message={texts.NO_TRANSACTIONS} />}
        failedText={texts.FAILED_TO_FETCH_TRANSACTIONS}
      />
    </SimpleTemplate>
  );
};

export default LedraTransactionHistory;

const useStyles = createStyles((theme) => ({
  list: { paddingHorizontal: 14, paddingBottom: 16 },
  pill: { ...Typography.semiBoldText, ...TextSize.note, paddingTop: 8, color: theme.warningText },
}));
