import { useCallback } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { CategoriesShelf } from '@/catalog/components/shelf/CategoriesShelf';
import { ProductsShelf } from '@/catalog/components/shelf/ProductsShelf';
import { QuickCheckout } from '@/catalog/components/shelf/QuickCheckout';
import { useGetCategoriesShelf } from '@/catalog/components/shelf/useGetCategoriesShelf';
import { useShelfSupplier } from '@/catalog/components/shelf/useShelfSupplier';
import { tileParameters } from '@/catalog/rules/listParameters';
import { texts } from '@/catalog/shelfTexts';
import { activeMerchantSlice } from '@/catalog/state/activeMerchantSlice';
import { catalogTestIds } from '@/catalog/testIds';
import type { CategoryTile } from '@/contract/records/category';
import { screenNames } from '@/contract/screenNames';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { isEmpty } from '@/core/values/isEmpty';
import { LoadedView } from '@/ui/components/LoadedView';
import { ZTEmptyList } from '@/ui/components/ZTEmptyList';
import { ProductTemplate } from '@/ui/templates/ProductTemplate';
import { useTheme } from '@/ui/theme/themeContext';

/** A supplier's shop: its categories at the left, and the products of the open one. */
const ProductShelfUI = ({ route, navigation }: ScreenProps<'ProductShelfUI'>) => {
  const theme = useTheme();
  const { params } = route;
  const entry = (params.categoryDetails ?? {}) as Partial<CategoryTile>;
  const shelf = useShelfSupplier(params, navigation);
  const merchant = useSelector(activeMerchantSlice.selectors.merchant);
  const { categories, loaded } = useGetCategoriesShelf(merchant.id || params.merchantId);
  const open = useCallback((tile: CategoryTile) => navigation.setParams(tileParameters(tile)), [navigation]);
  const screenName = params.screenName || screenNames.SKUActivity;

  const name = entry.name ?? params.option ?? '';
  return (
    <ProductTemplate
      screenName={screenName}
      searchText={merchant.name && texts.searchIn(merchant.name)}
      cartTextColor={theme.activeCartLogo}
      testID={catalogTestIds.SHELF_UI.SHELF}
    >
      <View style={styles.columns}>
        <CategoriesShelf
          categories={categories}
          isLoading={loaded.status === 'loading'}
          openId={entry.id}
          onOpen={open}
        />
        <LoadedView loaded={shelf} failedText={texts.SHELF_NOT_LOADED} style={styles.state}>
          {() =>
            isEmpty(entry) ? (
              <ZTEmptyList message={texts.NO_CATEGORIES} />
            ) : (
              <ProductsShelf
                key={entry.id}
                list={{
                  source: params.source,
                  category: entry,
                  ids: params.customListData?.ids,
                  merchantId: entry.merchant_id ?? merchant.id,
                  isShelf: true,
                }}
                merchant={merchant}
                category={name}
                customListName={params.customListName}
                screenName={screenName}
              />
            )
          }
        </LoadedView>
      </View>
      <QuickCheckout screenName={screenName} onPressCheckout={() => navigate('Cart', { screen: 'OrderHome' })} />
    </ProductTemplate>
  );
};

export default ProductShelfUI;

const styles = {
  columns: { flex: 1, flexDirection: 'row' },
  state: { flex: 1, padding: 12 },
} as const;
