import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { HeroMission, useHeroNews } from '@/catalog/components/HeroMission';
import { MyTopItemsCategory } from '@/catalog/components/MyTopItemsCategory';
import { handleRedirectToURL } from '@/catalog/components/merchants/handleRedirectToURL';
import { NotifyFlash } from '@/catalog/components/notify/NotifyFlash';
import { CategoriesShelf } from '@/catalog/components/shelf/CategoriesShelf';
import { ProductsShelf } from '@/catalog/components/shelf/ProductsShelf';
import { ShelfCheckout } from '@/catalog/components/shelf/ShelfCheckout';
import { useCategoryView } from '@/catalog/components/shelf/shelfEvents';
import { useGetCategoriesShelf } from '@/catalog/components/shelf/useGetCategoriesShelf';
import { useShelfSupplier } from '@/catalog/components/shelf/useShelfSupplier';
import { useShelfWays } from '@/catalog/components/shelf/useShelfWays';
import { texts } from '@/catalog/shelfTexts';
import { catalogTestIds } from '@/catalog/testIds';
import { screenNames } from '@/contract/names/screenNames';
import type { CategoryTile } from '@/contract/records/category';
import type { ScreenProps } from '@/core/feature';
import { isEmpty } from '@/core/values/isEmpty';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { useAreDealsToCome } from '@/goods/state/useAreDealsToCome';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { ProductTemplate } from '@/ui/templates/ProductTemplate';
import { useTheme } from '@/ui/theme/themeContext';

/** A supplier's shop: its categories at the left, and the products of the open one. */
const ProductShelfUI = ({ route: { params }, navigation }: ScreenProps<'ProductShelfUI'>) => {
  const theme = useTheme();
  const screenName = params.screenName || screenNames.SKUActivity;
  const entry = (params.categoryDetails ?? {}) as Partial<CategoryTile>;
  const { state, outside, isSupplierToCome } = useShelfSupplier(params, navigation);
  const merchant = useSelector(activeMerchantSlice.selectors.merchant);
  const { categories, loaded } = useGetCategoriesShelf(merchant.id || params.merchantId);
  const { open, goBack, popUps } = useShelfWays({ params, entry, screenName, navigation });
  const areDealsToCome = useAreDealsToCome();
  const [wasEarly] = useState(areDealsToCome || !merchant.id);
  const isMissionShown = Boolean(useHeroNews(merchant.id)) || wasEarly;
  useCategoryView(entry, screenName);

  const products = () => {
    if (outside) {
      const name = outside.name ?? '';
      return (
        <ZTEmptyList
          message={texts.sellsOutside(name)}
          displayButton
          buttonLabel={texts.openPage(name)}
          onButtonPress={() => handleRedirectToURL(outside)}
        />
      );
    }
    if (isEmpty(entry)) return <ZTEmptyList message={texts.NO_CATEGORIES} />;
    return <ProductsShelf params={params} entry={entry} merchant={merchant} screenName={screenName} />;
  };
  return (
    <ProductTemplate
      screenName={screenName}
      searchText={merchant.name && texts.searchIn(merchant.name)}
      searchMerchantId={merchant.id}
      onPressBack={goBack}
      cartTextColor={theme.activeCartLogo}
      testID={catalogTestIds.SHELF_UI.SHELF}
    >
      {(merchant.id || isSupplierToCome) && (
        <HeroMission merchant={merchant} screenName={screenName} keepsPlace={wasEarly} />
      )}
      <View style={styles.columns}>
        <CategoriesShelf
          categories={categories}
          // Of a link it is still to be found out what it opens, and where that stands.
          isLoading={[loaded, state].some(({ status }) => status === 'loading')}
          openId={entry.id}
          onOpen={open}
          screenName={screenName}
          header={
            merchant.id && !isMissionShown ? <MyTopItemsCategory isCategoriesShelf merchantId={merchant.id} /> : null
          }
        />
        <LoadedView loaded={state} failedText={texts.SHELF_NOT_LOADED} style={styles.state}>
          {products}
        </LoadedView>
      </View>
      <NotifyFlash />
      <ShelfCheckout merchant={merchant} screenName={screenName} />
      {popUps}
    </ProductTemplate>
  );
};

export default ProductShelfUI;

const styles = {
  columns: { flex: 1, flexDirection: 'row' },
  state: { flex: 1, padding: 12 },
} as const;
