import { Text, View } from 'react-native';
import { add_suki_contact, select_suki_contact, view_suki_transaction_history } from '@/analytics/events/customers';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { setTTIStartTime } from '@/analytics/timing';
import { CustomerSource } from '@/contract/customers';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { SukiCreditContact, SukiRecord } from '@/contract/records/customer';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { getFormattedPesos } from '@/core/values/money';
import { customerTestIds } from '@/storetools/customerTestIds';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { balanceOf } from '@/storetools/rules/customers/sukiCreditTotals';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconLabel } from '@/ui/components/IconLabel';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

type Contact = Pick<SukiRecord, 'first_name' | 'last_name' | 'phone_number'> & Partial<SukiCreditContact>;

interface SukiCustomerProps {
  contact: Contact;
  /** The kind of list: a value of `CustomerSource`. */
  source?: string;
  /** The numbers of people who are customers already. */
  sukiPhoneNumbers?: readonly string[];
  /** True if the owner opened the contacts from the credit book. */
  isCreditFlow?: boolean;
  /** Shows the customer's number. The credit book sets this only if two customers have the same name. */
  hasNumber?: boolean;
  testIdPrefix?: string;
  /** The name of the list in events. */
  screenName?: string;
}

const { FIRST_AND_LAST_NAME_TXT, MOBILE_NUMBER_TXT } = customerTestIds.SUKI_BOOK_SCREEN_TEST_ID;
const { CREDIT_TXT } = customerTestIds.SUKI_UTANG_SCREEN_TEST_ID;

const addContact = (contact: Contact, isCreditFlow: boolean, current_screen_name: string) => {
  add_suki_contact({ parameters: { ...contact, button_name: ButtonNames.ADD, current_screen_name } });
  setTTIStartTime({ key: storageKeys.TTI_START_ADD_CONTACT_ACTIVITY });
  navigate('AddSukiCustomer', { contact, source: isCreditFlow ? CustomerSource.CREDIT : CustomerSource.SUKI });
};

const openHistory = (contact: SukiRecord & Contact) => {
  const { id, first_name, last_name, phone_number, totalCredit = 0, totalDebit = 0 } = contact;
  const parameters = {
    id,
    first_name,
    last_name,
    phone_number,
    totalCredit,
    totalDebit,
    current_screen_name: 'SukiCustomers',
  };
  select_suki_contact({ parameters });
  view_suki_transaction_history({ parameters });
  setTTIStartTime({ key: storageKeys.TTI_START_SUKI_TRANSACTION_HISTORY });
  navigate('TransactionHistory', { contact, fromScreen: screenNames.SukiListaActivity });
};

/** A customer, or one of the phone's contacts, as a row of a list. */
export const SukiCustomer = ({
  contact,
  source = CustomerSource.SUKI,
  sukiPhoneNumbers = [],
  isCreditFlow = false,
  hasNumber = source !== CustomerSource.CREDIT,
  testIdPrefix = '',
  screenName = '',
}: SukiCustomerProps) => {
  const styles = useStyles();
  const { first_name, last_name, phone_number, totalDebit } = contact;
  const isRegistered = sukiPhoneNumbers.includes(phone_number);
  const isCredit = source === CustomerSource.CREDIT;
  const name = `${first_name} ${last_name}`;
  const owed = balanceOf(contact);

  const press = () => {
    if (isRegistered) openHistory(contact as SukiRecord);
    else addContact(contact, isCreditFlow, screenName);
  };
  const right = () => {
    if (isCredit) {
      return totalDebit === undefined ? null : (
        <Text style={[styles.amount, owed > 0 && styles.owed]} {...getID(testIdPrefix + CREDIT_TXT)}>
          {getFormattedPesos(owed)}
        </Text>
      );
    }
    if (source !== CustomerSource.ALL) return null;
    if (isRegistered) return <Text style={styles.added}>{texts.ADDED}</Text>;
    return (
      <IconLabel
        source={iconNames.PLUS}
        size={16}
        color={styles.add.color}
        label={appStrings.ADD}
        textStyle={styles.add}
      />
    );
  };
  return (
    <TouchableOpacity
      style={styles.row}
      activeOpacity={0.8}
      onPress={press}
      disabled={isRegistered && !isCredit}
      accessibilityRole="button"
      {...getID(testIdPrefix && `${testIdPrefix}-row`)}
    >
      <View style={styles.words}>
        {name.trim() ? (
          <Text
            style={styles.name}
            numberOfLines={lineLimit(2)}
            {...getFullStoryClass()}
            {...getID(testIdPrefix + FIRST_AND_LAST_NAME_TXT)}
          >
            {name}
          </Text>
        ) : null}
        {hasNumber && (
          <Text style={styles.number} {...getFullStoryClass()} {...getID(testIdPrefix + MOBILE_NUMBER_TXT)}>
            {phone_number.length > 1 ? phone_number : texts.NO_NUMBER}
          </Text>
        )}
      </View>
      {right()}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderTertiary,
  },
  words: { flex: 1 },
  name: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  number: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  amount: { ...Typography.titleText, lineHeight: 19, color: theme.textMid },
  owed: { color: theme.negative2Base },
  add: { ...Typography.semiBoldText, ...TextSize.row, color: theme.primaryBase },
  added: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textDisabled },
}));
