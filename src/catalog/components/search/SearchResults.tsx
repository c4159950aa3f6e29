import { type ComponentProps, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { HeroMission } from '@/catalog/components/HeroMission';
import { EmptySearch } from '@/catalog/components/lists/EmptySearch';
import { ProductsList } from '@/catalog/components/lists/ProductsList';
import { arrangeSearchProducts } from '@/catalog/rules/search/arrangeSearchProducts';
import { texts } from '@/catalog/searchTexts';
import { texts as supplierTexts } from '@/catalog/supplierTexts';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import { usePricedProducts } from '@/goods/state/products/usePricedProducts';
import { useAreDealsLoading } from '@/goods/state/useAreDealsLoading';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { cardEdge } from '@/ui/styles/cardEdge';
import { createStyles } from '@/ui/theme/createStyles';

interface SearchResultsProps {
  results: ComponentProps<typeof ProductsList>['loaded'] & { items: readonly ProductRecord[] };
  /** The text that the owner has searched for. */
  label: string;
  /** The supplier, if only one shop was searched. */
  merchant?: Pick<MerchantRecord, 'id' | 'name'>;
  searchType: string;
  selectedTab: string;
  onSearchAllShops: () => void;
}

const screenName = screenNames.SearchBrandCategoryActivity;

/** The results of a search, in the order of the open tab. */
export const SearchResults = ({
  results,
  label,
  merchant,
  searchType,
  selectedTab,
  onSearchAllShops,
}: SearchResultsProps) => {
  const styles = useStyles();
  const products = usePricedProducts(results.items);
  const rows = useMemo(
    () => arrangeSearchProducts({ products, tab: selectedTab, selectedMerchantId: merchant?.id }),
    [products, selectedTab, merchant?.id],
  );
  const [wasEarly] = useState(useAreDealsLoading());
  const isDoneTTI = useRef(false);
  useViewComponentTTI({
    predicate: rows.length > 0,
    isDoneTTI,
    screenName,
    componentName: ttiComponentNames.SEARCH_BRAND_ACTIVITY.searchResults,
    startTimeToInteractionKey: storageKeys.TTI_START_SEARCH_RESULTS,
  });
  return (
    <ProductsList
      products={rows}
      loaded={results}
      searchQuery={label}
      searchType={searchType}
      selectedTab={selectedTab}
      merchantId={merchant?.id}
      screenName={screenName}
      customHeader={
        rows.length ? (
          <HeroMission
            merchant={merchant}
            screenName={screenName}
            containerStyles={styles.mission}
            keepsPlace={wasEarly}
          />
        ) : (
          <View />
        )
      }
      empty={
        merchant ? (
          <ZTEmptyList
            message={texts.notSoldBy(merchant.name ?? '', label)}
            displayButton
            buttonLabel={supplierTexts.SEARCH_IN_ALL_SHOPS}
            onButtonPress={onSearchAllShops}
          />
        ) : (
          <EmptySearch description1={texts.nothingFound(label)} description2={texts.TRY_OTHER_WORDS} />
        )
      }
    />
  );
};

const useStyles = createStyles((theme) => ({
  mission: {
    ...cardEdge(theme),
    overflow: 'hidden',
    marginTop: 8,
    marginHorizontal: 14,
    // The rows in this box already have a line at the bottom.
    borderBottomWidth: 0,
  },
}));
