import { Text, View } from 'react-native';
import { view_suki_lista_transaction } from '@/analytics/events/customers';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { setTTIStartTime } from '@/analytics/timing';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { SukiCreditContact, SukiTransaction } from '@/contract/records/customer';
import { navigate } from '@/core/navigation';
import { dateFormats } from '@/core/values/dateFormats';
import { currentLocalDate, formatDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { customerTestIds } from '@/storetools/customerTestIds';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { amountOf, isCredit } from '@/storetools/rules/customers/ledgerEntries';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface TransactionViewProps {
  transaction: SukiTransaction;
  contact: SukiCreditContact;
  screenName: string;
}

const ids = customerTestIds.SUKI_UTANG_TRANSACTION_SCREEN_TEST_ID;
const prefix = ids.SUKI_UTANG_TRANSACTION_PREFIX;
const { MMMMDD, yyyyMmDdHhMmSs } = dateFormats;

/** An entry of the ledger, as a row in a customer's history. */
export const TransactionView = ({ transaction, contact, screenName }: TransactionViewProps) => {
  const styles = useStyles();
  const { updated_at, created_at, due_date, remarks } = transaction;
  const isOwed = isCredit(transaction);
  const tint = isOwed ? styles.owed : styles.paid;
  const press = () => {
    view_suki_lista_transaction({ parameters: { ...transaction, current_screen_name: screenName } });
    setTTIStartTime({ key: storageKeys.TTI_START_SUKI_TRANSACTION_DETAILS });
    navigate('TransactionDetails', { transaction, contact });
  };
  return (
    <TouchableOpacity
      style={styles.row}
      activeOpacity={0.8}
      onPress={press}
      accessibilityRole="button"
      {...getID(`${prefix}-row`)}
    >
      <View style={styles.words}>
        <Text style={styles.date} {...getID(prefix + ids.DATE_TXT)}>
          {currentLocalDate(updated_at || created_at, MMMMDD, yyyyMmDdHhMmSs)}
        </Text>
        {remarks ? (
          <Text style={styles.remarks} numberOfLines={lineLimit(2)} {...getFullStoryClass()}>
            {remarks}
          </Text>
        ) : null}
      </View>
      <View style={styles.figures}>
        <Text style={styles.line} {...getID(prefix + (isOwed ? ids.CREDIT_TXT : ids.PAID_TXT))}>
          <Text style={tint}>{isOwed ? texts.UMUTANG : texts.NAGBAYAD}</Text>
          {'  '}
          <Text style={[styles.amount, tint]}>{getFormattedPesos(amountOf(transaction))}</Text>
        </Text>
        {isOwed && <Text style={styles.due}>{`${texts.DUE} ${formatDate(due_date, MMMMDD)}`}</Text>}
      </View>
      <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.due.color} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderTertiary,
  },
  words: { flex: 1, alignSelf: 'flex-start' },
  date: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  remarks: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  figures: { alignItems: 'flex-end' },
  line: { ...Typography.regularText, fontSize: 13, lineHeight: 19 },
  amount: { ...Typography.titleText },
  owed: { color: theme.negative2Base },
  paid: { color: theme.positiveText },
  due: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
}));
