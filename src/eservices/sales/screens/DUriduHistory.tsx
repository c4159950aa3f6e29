import { useRef, useState } from 'react';
import { type FlatList, View } from 'react-native';
import { search_keyword } from '@/analytics/events/browsing';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime, useViewComponentTTI } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { TransactionItem } from '@/eservices/sales/components/TransactionItem';
import { useSales } from '@/eservices/sales/requests/useSales';
import { toSaleRows } from '@/eservices/sales/rules/saleDays';
import { salesTexts as texts } from '@/eservices/sales/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { SearchInput } from '@/ui/fields/SearchInput';
import { DayHeading } from '@/ui/lists/DayHeading';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.DUriduHistory;
const startTiming = () => setTTIStartTime({ key: storageKeys.TTI_START_TXN_HISTORY_ACTIVITY });

type Rows = ReturnType<typeof toSaleRows>;

/** In pixels. After a press on the button for more sales, the list scrolls this far to show the new sales. */
const peek = 40;

/** The list of what the store has sold through the services, by day. */
const DUriduHistory = () => {
  const styles = useStyles();
  const [typed, setTyped] = useState('');
  const [search, setSearch] = useState('');
  const sales = useSales(search);
  const list = useRef<FlatList<Rows[number]>>(null);
  const offset = useRef(0);

  useViewComponentTTI({
    predicate: sales.status === 'loaded',
    isDoneTTI: useRef(false),
    screenName,
    startTimeToInteractionKey: storageKeys.TTI_START_TXN_HISTORY_ACTIVITY,
  });

  const handleSearchHandler = () => {
    const searchString = typed.trim();
    if (!searchString) return;
    startTiming();
    list.current?.scrollToOffset({ offset: 0, animated: false });
    search_keyword().runEventSearchKeyword({ searchString, otherParams: { current_screen_name: screenName } });
    setSearch(searchString);
  };
  const onSearchTextChange = (text: string) => {
    setTyped(text);
    // An empty search field brings the whole list back.
    if (!text) setSearch('');
  };
  const handleLoadMoreTransactions = () => {
    startTiming();
    const parameters = { 'Button Name': ButtonNames.LOAD_MORE_TRANSACTIONS, current_screen_name: screenName };
    click_button({ parameters });
    sales.loadMore?.();
    setTimeout(() => list.current?.scrollToOffset({ offset: offset.current + peek, animated: false }), 500);
  };

  return (
    <SimpleTemplate headerTitle={texts.SALES} screenName={screenName} showCartButton={false}>
      <View style={styles.search}>
        <SearchInput
          searchText={typed}
          onSearchTextChange={onSearchTextChange}
          onPressSearch={handleSearchHandler}
          searchPlaceholder={texts.SEARCH_TRANSACTION_MESSAGE}
          isSearchWanted={false}
          searchTestID="sales"
        />
      </View>
      <LoadedList
        ref={list}
        loaded={{ ...sales, loadMore: undefined }}
        data={toSaleRows(sales.items)}
        keyExtractor={(row) => ('heading' in row ? row.heading : String(row.id))}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
        renderItem={({ item }) =>
          'heading' in item ? (
            <DayHeading day={item.heading} style={styles.heading} />
          ) : (
            <TransactionItem transaction={item} />
          )
        }
        ListFooterComponent={
          sales.loadMore ? (
            <LargeButton
              isPlain
              label={texts.LOAD_MORE}
              onPress={handleLoadMoreTransactions}
              buttonTestID="sales-load-more"
            />
          ) : null
        }
        empty={<ZTEmptyList message={search ? texts.NOTHING_FOUND : texts.NO_SALES} />}
        failedText={texts.SALES_NOT_LOADED}
      />
    </SimpleTemplate>
  );
};

export default DUriduHistory;

const useStyles = createStyles((theme) => ({
  search: { flexDirection: 'row', paddingTop: 4, paddingBottom: 8, paddingHorizontal: 14 },
  heading: { marginBottom: 8, paddingTop: 8, paddingBottom: 8, backgroundColor: theme.backgroundColor },
}));
