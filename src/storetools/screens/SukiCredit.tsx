import { useCallback, useMemo } from 'react';
import { CustomerSource } from '@/contract/customers';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { SukiCreditContact, SukiRecord } from '@/contract/records/customer';
import { Zoda } from '@/core/appTexts/customerBook';
import type { ScreenProps } from '@/core/feature';
import { OwedSummary } from '@/storetools/components/customers/OwedSummary';
import { openContacts } from '@/storetools/components/customers/openContacts';
import { SearchedCustomers } from '@/storetools/components/customers/SearchedCustomers';
import { SukiCustomer } from '@/storetools/components/customers/SukiCustomer';
import { SukiFrame } from '@/storetools/components/customers/SukiFrame';
import { SukiListEmptyView } from '@/storetools/components/customers/SukiListEmptyView';
import { SukiToast } from '@/storetools/components/customers/SukiToast';
import { useCustomers } from '@/storetools/components/customers/useCustomers';
import { useOpeningTime } from '@/storetools/components/useOpeningTime';
import { customerTestIds } from '@/storetools/customerTestIds';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { getAssortedSukiCredit } from '@/storetools/requests/customers/creditBook';
import { useLedger } from '@/storetools/requests/customers/useLedger';
import { canBeInCreditBook, customersWithSameName, totalOwed } from '@/storetools/rules/customers/sukiCreditTotals';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { useTheme } from '@/ui/theme/themeContext';

const screenName = screenNames.SukiListaActivity;
const ids = customerTestIds.SUKI_UTANG_SCREEN_TEST_ID;

/** The credit book, with the debt of each customer and of all customers together. */
const SukiCredit = ({ route: { params } }: ScreenProps<'SukiCredit'>) => {
  const theme = useTheme();
  const { sukis, ...customers } = useCustomers();
  const ledger = useLedger(
    () => getAssortedSukiCredit(sukis),
    customers.status === 'loaded' && `${sukis.length} customers`,
  );
  useOpeningTime({
    screenName,
    startKey: 'TTI_START_SUKI_LISTA_ACTIVITY',
    fromScreen: params.fromScreen,
  });

  const people = useMemo(() => {
    const known = new Map(ledger.data?.map((contact) => [contact.id, contact]));
    return sukis
      .filter(canBeInCreditBook)
      .map((suki): SukiRecord & Partial<SukiCreditContact> => ({ ...known.get(suki.id), ...suki }));
  }, [sukis, ledger.data]);
  const numbers = useMemo(() => sukis.map(({ phone_number }) => phone_number), [sukis]);
  const alike = useMemo(() => customersWithSameName(sukis), [sukis]);
  const renderItem = useCallback(
    ({ item }: { item: SukiRecord }) => (
      <SukiCustomer
        contact={item}
        source={CustomerSource.CREDIT}
        sukiPhoneNumbers={numbers}
        hasNumber={alike.has(item.id)}
        testIdPrefix={ids.SUKI_UTANG_PREFIX}
        screenName={screenName}
      />
    ),
    [numbers, alike],
  );

  return (
    <SukiFrame
      title={texts.SUKI_UTANG}
      titleID={ids.HEADER_TXT}
      screenName={screenName}
      heading={
        ledger.status === 'failed' ? (
          <LoadFailed text={texts.LEDGER_NOT_LOADED} onTryAgain={ledger.reload} isSmall />
        ) : (
          // Hide the total debt if the customers couldn't be loaded.
          customers.status !== 'failed' && (
            <OwedSummary
              label={texts.UTANG_NG_MGA_SUKI_MO}
              labelID={ids.CREDIT_TITLE_TXT}
              amount={ledger.data && totalOwed(ledger.data)}
              amountID={ids.TOTAL_CREDIT_TXT}
            />
          )
        )
      }
      foot={
        <LargeButton
          label={texts.ADD_SUKI}
          onPress={() => openContacts(CustomerSource.CREDIT, screenName)}
          iconComponent={<FAIcon icon={iconNames.USER_PLUS} size={20} color={theme.colorBGTextHigh} />}
          buttonTestID={ids.ADD_SUKI}
        />
      }
    >
      <SearchedCustomers
        people={people}
        loaded={customers}
        failedText={texts.BOOK_NOT_LOADED}
        keyExtractor={({ id }) => id}
        renderItem={renderItem}
        empty={<SukiListEmptyView text={Zoda.sukiCredit.emptyView} />}
        placeholder={texts.SEARCH_SUKI}
        searchID={ids.SEARCH_FIELD}
        screenName={screenName}
      />
      <SukiToast flag="showSukiAddedToast" title={texts.NEW_SUKI_ADDED} message={texts.NA_RECORD_NA_ANG_IYONG_SUKI} />
    </SukiFrame>
  );
};

export default SukiCredit;
