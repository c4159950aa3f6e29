import { useCallback } from 'react';
import { setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { CustomerSource } from '@/contract/customers';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { useLoad } from '@/services/requests/useLoad';
import { SearchedCustomers } from '@/storetools/components/customers/SearchedCustomers';
import { SukiCustomer } from '@/storetools/components/customers/SukiCustomer';
import { SukiFrame } from '@/storetools/components/customers/SukiFrame';
import { SukiListEmptyView } from '@/storetools/components/customers/SukiListEmptyView';
import { SukiListHeader } from '@/storetools/components/customers/SukiListHeader';
import { useOpeningTime } from '@/storetools/components/useOpeningTime';
import { customerTestIds } from '@/storetools/customerTestIds';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { getFormattedContacts } from '@/storetools/requests/customers/phoneContacts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.AllContactsActivity;
const ids = customerTestIds.SELECT_CUSTOMER_SCREEN_TEST_ID;
const prefix = ids.SELECT_CUSTOMER_PREFIX;

type Contact = Awaited<ReturnType<typeof getFormattedContacts>>[number];

/** The phone's contacts. The owner chooses a new customer here, or adds somebody who isn't a contact. */
const AllCustomers = ({ route: { params }, navigation }: ScreenProps<'AllCustomers'>) => {
  const styles = useStyles();
  const { source = CustomerSource.SUKI, sukiPhoneNumbers } = params;
  const isCreditFlow = source === CustomerSource.CREDIT;
  const contacts = useLoad(getFormattedContacts);
  useOpeningTime({
    screenName,
    startKey: 'TTI_START_ALL_CONTACTS_SCREEN',
    componentName: ttiComponentNames.ALL_CONTACTS_ACTIVITY.loadContactsFromPhone,
    fromScreen: isCreditFlow ? screenNames.SukiListaActivity : screenNames.SukiCustomersActivity,
  });
  const renderItem = useCallback(
    ({ item }: { item: Contact }) => (
      <SukiCustomer
        contact={item}
        source={CustomerSource.ALL}
        sukiPhoneNumbers={sukiPhoneNumbers}
        isCreditFlow={isCreditFlow}
        screenName={screenName}
        testIdPrefix={prefix}
      />
    ),
    [sukiPhoneNumbers, isCreditFlow],
  );
  const createCustomer = () => {
    setTTIStartTime({ key: storageKeys.TTI_START_ADD_CONTACT_ACTIVITY });
    navigation.navigate('AddSukiCustomer', { contact: {}, source });
  };
  return (
    <SukiFrame title={texts.SELECT_CUSTOMER} screenName={screenName} testID={prefix}>
      <SearchedCustomers
        people={contacts.data ?? []}
        loaded={contacts}
        failedText={texts.CONTACTS_NOT_READ}
        keyExtractor={(_, index) => String(index)}
        renderItem={renderItem}
        ListHeaderComponent={<SukiListHeader showHeader headerTitle={texts.MY_PHONE_CONTACTS} />}
        empty={<SukiListEmptyView text={texts.NO_CONTACTS} />}
        placeholder={texts.SEARCH_CONTACTS}
        searchID={prefix + ids.SEARCH_BAR}
        screenName={screenName}
      >
        <LargeButton
          isPlain
          label={texts.CREATE_NEW_CUSTOMER}
          onPress={createCustomer}
          iconComponent={<FAIcon icon={iconNames.USER_PLUS} size={20} color={styles.icon.color} />}
          buttonStyles={styles.outlined}
          buttonTestID={prefix + ids.CREATE_NEW_CUSTOMER_BTN}
        />
      </SearchedCustomers>
    </SukiFrame>
  );
};

export default AllCustomers;

const useStyles = createStyles((theme) => ({
  outlined: { borderWidth: 1, borderColor: theme.primaryBase },
  icon: { color: theme.primaryBase },
}));
