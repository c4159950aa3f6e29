import { useCallback, useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { ProductListContext } from '@/catalog/components/card/productList';
import { ProductSkeleton } from '@/catalog/components/lists/ProductSkeleton';
import { useProductCatalogEffect } from '@/catalog/components/loading/useProductCatalogEffect';
import type { WantedList } from '@/catalog/requests/lists/loadList';
import type { ShelfListEntry } from '@/catalog/rules/shelf/shelfEntries';
import { texts } from '@/catalog/shelfTexts';
import type { MerchantRecord } from '@/contract/records/merchant';
import { ZTEmptyList } from '@/ui/components/ZTEmptyList';
import { LoadedList } from '@/ui/lists/LoadedList';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';
import { MerchantCardHeader } from './MerchantCardHeader';
import { ShelfRow } from './ShelfRow';

interface ProductsShelfProps {
  list: WantedList;
  merchant?: MerchantRecord;
  /** The name of what is open. */
  category: string;
  customListName?: string;
  screenName: string;
}

const keyOf = ({ id }: ShelfListEntry) => id;

/** The products of the open category or list. */
export const ProductsShelf = ({ list, merchant, category, customListName = '', screenName }: ProductsShelfProps) => {
  const styles = useStyles();
  const { width: windowWidth } = useWindowDimensions();
  const width = Math.min(windowWidth, 480) * 0.76;
  const products = useProductCatalogEffect(list);
  const details = useMemo(() => ({ customListName }), [customListName]);
  const renderItem = useCallback(
    ({ item, index }: { item: ShelfListEntry; index: number }) => (
      <ShelfRow entry={item} index={index} category={category} screenName={screenName} width={width} />
    ),
    [category, screenName, width],
  );
  return (
    <ProductListContext.Provider value={details}>
      <ViewportTracker style={styles.column}>
        <LoadedList
          loaded={products}
          data={products.items}
          renderItem={renderItem}
          keyExtractor={keyOf}
          contentContainerStyle={styles.content}
          ListHeaderComponent={merchant && <MerchantCardHeader merchant={merchant} />}
          skeleton={
            <View style={styles.skeleton}>
              <ProductSkeleton footer={false} />
            </View>
          }
          failedText={texts.PRODUCTS_NOT_LOADED}
          empty={<ZTEmptyList message={texts.NOTHING_HERE} />}
        />
      </ViewportTracker>
    </ProductListContext.Provider>
  );
};

const useStyles = createStyles((theme) => ({
  column: { flex: 1, backgroundColor: theme.backgroundColor },
  content: { paddingHorizontal: 8, paddingBottom: 24 },
  skeleton: { overflow: 'hidden' },
}));
