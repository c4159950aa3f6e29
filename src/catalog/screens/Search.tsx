import { useRef, useState } from 'react';
import { View } from 'react-native';
import { click_button, view_popup } from '@/analytics/events/popups';
import { SearchInLine } from '@/catalog/components/search/SearchInLine';
import { type SearchOption, SearchOptionsBottomSheet } from '@/catalog/components/search/SearchOptionsBottomSheet';
import { SearchResults } from '@/catalog/components/search/SearchResults';
import { SearchSuggestionList } from '@/catalog/components/search/SearchSuggestionList';
import { SearchTab } from '@/catalog/components/search/SearchTab';
import { useSearch } from '@/catalog/components/search/useSearch';
import { ALL_SHOPS_TEXT, allSuppliersOption, SEARCH_TABS, SEARCH_TYPES } from '@/catalog/rules/search/searchConstants';
import { texts } from '@/catalog/searchTexts';
import { catalogTestIds } from '@/catalog/testIds';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { useShared } from '@/core/state/sharedContext';
import { useGoBack } from '@/core/useGoBack';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { useBackPress } from '@/ui/hooks/useBackHandler';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ProductTemplate } from '@/ui/templates/ProductTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.SearchBrandCategoryActivity;

const ProductSearch = ({ params }: { params: ScreenProps<'Search'>['route']['params'] }) => {
  const styles = useStyles();
  const goBack = useGoBack();
  const sheet = useRef<BottomSheet>(null);
  const search = useSearch(params);
  const { text, isSuggesting, searched, merchantId, tab, results, onSearch } = search;
  const known = useShared(DataContext, ({ merchants }) => merchants);
  const found = getMerchant(merchantId, known);
  const merchant = merchantId ? { ...found, id: merchantId, name: found?.name || texts.THIS_SUPPLIER } : undefined;
  const searchType = merchant ? SEARCH_TYPES.CONTEXTUAL : SEARCH_TYPES.UNIVERSAL;

  const withHits = results.merchants.map((hits): SearchOption => ({ ...getMerchant(hits.id, known), ...hits }));
  const isListed = !merchant || withHits.some(({ id }) => id === merchant.id);
  const all = { ...allSuppliersOption, name: ALL_SHOPS_TEXT };

  // The first press on "back" closes the suggestions and shows the earlier results, if there are any.
  const backToResults = () => {
    if (!isSuggesting || !searched) return false;
    search.showResults();
    return true;
  };
  useBackPress(backToResults);

  const onPressSuppliersDropButton = () => {
    showBottomSheetByRef(sheet);
    const button_name = merchant?.name ? `Search in ${merchant.name}` : ButtonNames.ALL_SUPPLIERS;
    click_button({ parameters: { button_name, current_screen_name: screenName } });
    view_popup({
      parameters: { popup_name: popUpNames.ContextualSearchBottomSheet, current_screen_name: screenName },
    });
  };
  return (
    <ProductTemplate
      screenName={screenName}
      showSearchInput
      searchText={text}
      searchPlaceholder={merchant ? undefined : ALL_SHOPS_TEXT}
      onSearchTextChange={search.type}
      onSearchFocus={search.suggest}
      onPressSearch={onSearch}
      onPressBack={() => void (backToResults() || goBack())}
      testID={catalogTestIds.SEARCH_SCREEN.SEARCH_PRODUCTS}
    >
      {isSuggesting && !merchant ? null : (
        <SearchInLine shop={merchant?.name || ALL_SHOPS_TEXT} onPress={onPressSuppliersDropButton} />
      )}
      {isSuggesting ? <SearchSuggestionList onSearch={onSearch} searchText={text} searchType={searchType} /> : null}
      {searched && !isSuggesting ? (
        <>
          <View style={styles.tabs} accessibilityRole="tablist">
            {SEARCH_TABS.map((tabItem) => (
              <SearchTab key={tabItem.id} tabItem={tabItem} selectedTab={tab} onPress={search.onPressTabItem} />
            ))}
          </View>
          <SearchResults
            key={`${searched} ${merchantId} ${tab}`}
            results={results}
            label={searched}
            merchant={merchant}
            searchType={searchType}
            selectedTab={tab}
            onSearchAllShops={() => search.onSelectMerchantOption(all)}
          />
        </>
      ) : null}
      <SearchOptionsBottomSheet
        ref={sheet}
        merchants={[all, ...(isListed ? [] : [merchant]), ...withHits]}
        selectedMerchantId={merchantId}
        onSelectMerchant={search.onSelectMerchantOption}
        onCloseBottomSheet={() => closeBottomSheetByRef(sheet)}
      />
    </ProductTemplate>
  );
};

/** Searches for products in all shops, or in the shop of one supplier. Each time it is opened, a new search starts. */
const Search = ({ route: { params } }: ScreenProps<'Search'>) => {
  const [visit, setVisit] = useState({ params, count: 0 });
  if (visit.params !== params) setVisit({ params, count: visit.count + 1 });
  return <ProductSearch key={visit.count} params={params} />;
};

export default Search;

const useStyles = createStyles((theme) => ({
  tabs: { flexDirection: 'row', paddingTop: 6, paddingHorizontal: 5, backgroundColor: theme.backgroundColor },
}));
