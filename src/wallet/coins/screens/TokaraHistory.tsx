import { useEffect, useMemo, useRef, useState } from 'react';
import { Text } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { isNuro } from '@/core/settings/editions';
import { getWallets } from '@/profile/requests/userData';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { DayHeading } from '@/ui/lists/DayHeading';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { CoinEntry } from '@/wallet/coins/components/CoinEntry';
import { TokaraHistoryBottomSheet } from '@/wallet/coins/components/TokaraHistoryBottomSheet';
import { type CoinRow, endsBefore, filterCoins, groupByDay, isDay } from '@/wallet/coins/rules/coinHistory';
import { NuroTransactionFilters, TokaraTransactionFilters } from '@/wallet/coins/rules/tokaraHistoryConstants';
import { coinTexts as texts } from '@/wallet/coinTexts';
import { openCoinReport } from '@/wallet/components/openCoinReport';
import { perPage, useGetTKTransactionHistory } from '@/wallet/requests/useGetTKTransactionHistory';
import type { CoinFilter } from '@/wallet/routes';
import { walletTestIds } from '@/wallet/testIds';

const ids = walletTestIds.TOKARA_HISTORY;
/** If only a few entries match the filter, the app loads more entries by itself, but at most this many. */
const searched = 10 * perPage;

/** The coin history by day. The owner can filter it by date or by service. */
const TokaraHistory = ({ route: { params }, navigation }: ScreenProps<'TokaraHistory'>) => {
  const theme = useTheme();
  const styles = useStyles();
  const sheet = useRef<BottomSheet>(null);
  const filters = isNuro() ? NuroTransactionFilters : TokaraTransactionFilters;
  const history = useGetTKTransactionHistory(`${params?.previousScreenName} ${params?.ttiTimeStart}`);
  const { items, status } = history;
  // The list may show new entries, which change the balance. So load the balance again, too.
  useEffect(() => void getWallets(), []);
  const [{ filter, from }, choose] = useState<{ filter: CoinFilter; from: number }>({
    filter: params?.transactionFilter ?? filters.at(-1)!,
    from: 0,
  });
  const found = useMemo(() => filterCoins(items, filter), [items, filter]);
  const rows = useMemo(() => groupByDay(found), [found]);

  const isSearching = found.length < perPage && items.length < from + searched;
  const mayGoOn = (found.length > 0 || isSearching) && !endsBefore(filter, items.at(-1));
  const loadMore = mayGoOn ? history.loadMore : undefined;
  useEffect(() => {
    if (isSearching && status === 'loaded') loadMore?.();
  }, [isSearching, status, items, filter]);

  const leave = () => {
    if (navigation.getState().index > 0) navigation.popToTop();
    else navigation.goBack();
  };
  const select = (chosen: CoinFilter) => {
    choose({ filter: chosen, from: items.length });
    closeBottomSheetByRef(sheet);
  };
  const renderItem = ({ item, index }: { item: CoinRow; index: number }) =>
    isDay(item) ? (
      <DayHeading day={item.date} testID={ids.DATE + index} />
    ) : (
      <CoinEntry
        entry={item}
        onPress={isNuro() ? undefined : () => openCoinReport(item, screenNames.TokaraHistory)}
        testID={ids.TRANSACTION + index}
      />
    );
  return (
    <SimpleTemplate
      headerTitle={isNuro() ? texts.NURO_POINTS : texts.TOKARA_TRANSACTIONS}
      screenName={screenNames.TokaraHistory}
      showCartButton={false}
      onPressBack={leave}
    >
      {isNuro() ? null : (
        <TouchableOpacity accessibilityRole="button" style={styles.filter} onPress={() => showBottomSheetByRef(sheet)}>
          <Text style={styles.chosen}>{filter.label}</Text>
          <FAIcon icon={iconNames.CHEVRON_DOWN} size={14} color={theme.primaryBase} />
        </TouchableOpacity>
      )}
      <LoadedList
        loaded={{ ...history, loadMore }}
        data={rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderItem}
        empty={
          <ZTEmptyList
            title={texts.NO_RESULTS_FOUND}
            message={items.length ? texts.NONE_OF_THESE : texts.TOKARA_TRANSACTION_HISTORY_EMPTY_MESSAGE}
          />
        }
        failedText={appStrings.TRANSACTIONS_NOT_LOADED}
      />
      <TokaraHistoryBottomSheet ref={sheet} items={filters} selectedItem={filter} onPressItem={select} />
    </SimpleTemplate>
  );
};

export default TokaraHistory;

const useStyles = createStyles((theme) => ({
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    marginHorizontal: 14,
    marginVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderPrimary,
  },
  chosen: { ...Typography.titleText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
}));
