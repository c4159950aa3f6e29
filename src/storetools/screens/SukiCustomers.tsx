import { useCallback, useMemo } from 'react';
import { View } from 'react-native';
import { CustomerSource } from '@/contract/customers';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { SukiRecord } from '@/contract/records/customer';
import { Zoda } from '@/core/appTexts/customerBook';
import type { ScreenProps } from '@/core/feature';
import { HeaderItem } from '@/storetools/components/customers/HeaderItem';
import { openContacts } from '@/storetools/components/customers/openContacts';
import { SukiCustomer } from '@/storetools/components/customers/SukiCustomer';
import { SukiFrame } from '@/storetools/components/customers/SukiFrame';
import { SukiListEmptyView } from '@/storetools/components/customers/SukiListEmptyView';
import { SukiListHeader } from '@/storetools/components/customers/SukiListHeader';
import { SukiToast } from '@/storetools/components/customers/SukiToast';
import { useCustomers } from '@/storetools/components/customers/useCustomers';
import { useOpeningTime } from '@/storetools/components/useOpeningTime';
import { customerTestIds } from '@/storetools/customerTestIds';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadedList } from '@/ui/lists/LoadedList';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.SukiCustomersActivity;
const ids = customerTestIds.SUKI_BOOK_SCREEN_TEST_ID;

/** The store's regular customers with their numbers. */
const SukiCustomers = ({ route: { params }, navigation }: ScreenProps<'SukiCustomers'>) => {
  const styles = useStyles();
  const { sukis, ...customers } = useCustomers();
  useOpeningTime({
    screenName,
    startKey: 'TTI_START_SUKI_BOOK',
    fromScreen: params.fromScreen,
  });
  const numbers = useMemo(() => sukis.map(({ phone_number }) => phone_number), [sukis]);
  const renderItem = useCallback(
    ({ item }: { item: SukiRecord }) => (
      <SukiCustomer
        contact={item}
        sukiPhoneNumbers={numbers}
        testIdPrefix={ids.SUKI_BOOK_PREFIX}
        screenName={screenName}
      />
    ),
    [numbers],
  );
  return (
    <SukiFrame
      title={texts.SUKI_BOOK}
      screenName={screenName}
      headerItem={
        <HeaderItem
          title={texts.SUKI_UTANG}
          onPress={() => navigation.navigate('SukiCredit', { fromScreen: screenName })}
          testId={ids.SUKI_UTANG_BTN}
        />
      }
    >
      <LoadedList
        loaded={customers}
        data={sukis}
        keyExtractor={({ id }) => id}
        renderItem={renderItem}
        contentContainerStyle={styles.list}
        ListHeaderComponent={<SukiListHeader showHeader={sukis.length > 0} headerTitle={texts.MY_SUKI_CUSTOMERS} />}
        empty={<SukiListEmptyView text={Zoda.sukiCustomers.emptyView} />}
        failedText={texts.BOOK_NOT_LOADED}
      />
      <View style={styles.floating}>
        <LargeButton
          label={texts.ADD_SUKI}
          onPress={() => openContacts(CustomerSource.SUKI, screenName)}
          iconComponent={<FAIcon icon={iconNames.USER_PLUS} size={20} color={styles.icon.color} />}
          buttonStyles={styles.round}
          buttonTestID={ids.ADD_SUKI_FLOATING_BTN}
        />
      </View>
      <View style={styles.aboveButton}>
        <SukiToast flag="showSukiAddedToast" title={texts.NEW_SUKI_ADDED} message={texts.NA_RECORD_NA_ANG_IYONG_SUKI} />
      </View>
    </SukiFrame>
  );
};

export default SukiCustomers;

const useStyles = createStyles((theme) => ({
  /** Leaves space for the button, so that it doesn't cover the last row. */
  list: { paddingBottom: 84 },
  floating: { position: 'absolute', right: 14, bottom: 16 },
  aboveButton: { position: 'absolute', left: 0, right: 0, bottom: 68 },
  round: { borderRadius: 26 },
  icon: { color: theme.colorBGTextHigh },
}));
