import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { HeroMission, useHeroContent } from '@/catalog/components/HeroMission';
import { MyTopItemsCategory } from '@/catalog/components/MyTopItemsCategory';
import { handleRedirectToURL } from '@/catalog/components/merchants/handleRedirectToURL';
import { NotifyFlash } from '@/catalog/components/notify/NotifyFlash';
import { CategoriesShelf } from '@/catalog/components/shelf/CategoriesShelf';
import { ProductsShelf } from '@/catalog/components/shelf/ProductsShelf';
import { ShelfCheckout } from '@/catalog/components/shelf/ShelfCheckout';
import { useCategoryView } from '@/catalog/components/shelf/shelfEvents';
import { useGetCategoriesShelf } from '@/catalog/components/shelf/useGetCategoriesShelf';
import { useShelfExits } from '@/catalog/components/shelf/useShelfExits';
import { useShelfSupplier } from '@/catalog/components/shelf/useShelfSupplier';
import { texts } from '@/catalog/shelfTexts';
import { catalogTestIds } from '@/catalog/testIds';
import { screenNames } from '@/contract/names/screenNames';
import type { CategoryTile } from '@/contract/records/category';
import type { ScreenProps } from '@/core/feature';
import { isEmpty } from '@/core/values/isEmpty';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { useAreDealsLoading } from '@/goods/state/useAreDealsLoading';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { ProductTemplate } from '@/ui/templates/ProductTemplate';
import { useTheme } from '@/ui/theme/themeContext';

/** A supplier's shop. Its categories are on the left, and the products of the open category are on the right. */
const ProductShelfUI = ({ route: { params }, navigation }: ScreenProps<'ProductShelfUI'>) => {
  const theme = useTheme();
  const screenName = params.screenName || screenNames.SKUActivity;
  const entry = (params.categoryDetails ?? {}) as Partial<CategoryTile>;
  const { state, outside, isSupplierToCome } = useShelfSupplier(params, navigation);
  const merchant = useSelector(activeMerchantSlice.selectors.merchant);
  const { categories, loaded } = useGetCategoriesShelf(merchant.id || params.merchantId);
  const { open, goBack, popUps } = useShelfExits({ params, entry, screenName, navigation });
  const areDealsToCome = useAreDealsLoading();
  const [wasEarly] = useState(areDealsToCome || !merchant.id);
  const isMissionShown = Boolean(useHeroContent(merchant.id)) || wasEarly;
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
          // If a link has opened the shelf, `state` is loading until the category of the link is found.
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
