import { useCallback, useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ttiComponentNames } from '@/analytics/timingNames';
import { HeroMission } from '@/catalog/components/HeroMission';
import { startMerchantListingPageTTIs } from '@/catalog/components/merchants/openMerchants';
import { OrderAgainCarousel } from '@/catalog/components/OrderAgainCarousel';
import { CartPerMerchantCarousel } from '@/catalog/components/suppliers/CartPerMerchantCarousel';
import { FeaturedProductsCarousel } from '@/catalog/components/suppliers/FeaturedProductsCarousel';
import { MerchantListingSkeletonLoader } from '@/catalog/components/suppliers/MerchantListingSkeletonLoader';
import { useGetFeaturedProductsList } from '@/catalog/requests/featuredLists';
import { texts } from '@/catalog/supplierTexts';
import { catalogTestIds } from '@/catalog/testIds';
import { screenNames } from '@/contract/names/screenNames';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { isCrumbo, isNuro } from '@/core/settings/editions';
import { dispatch, read } from '@/core/state/store';
import { activeMerchantSlice, updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { TextSize, Typography } from '@/ui/styles/typography';
import { ProductTemplate } from '@/ui/templates/ProductTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { loadedWhenNear } from '@/ui/viewport/loadedWhenNear';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';

// The section with more suppliers that accept store credit. The editions Crumbo and Nuro don't have this section.
const LedraAtOtherSuppliers =
  isCrumbo() || isNuro()
    ? null
    : loadedWhenNear(async () => (await import('@/suppliers/components/LedraAtOtherSuppliers')).LedraAtOtherSuppliers);

const screenName = screenNames.MerchantListingPage;
const { SCREEN_HEADER, MERCHANT_CARD } = catalogTestIds.MERCHANT_LISTING_PAGE;

/**
 * Clears the active supplier each time the owner comes to this screen. But if no supplier was active when the screen
 * first opened, this hook does nothing.
 */
const useNoActiveMerchant = () => {
  const [hadOne] = useState(() => Boolean(read(activeMerchantSlice.selectors.merchant).id));
  useScreenFocusEffect(
    useCallback(() => {
      if (hadOne) dispatch(updateActiveMerchant({ id: '' }));
    }, [hadOne]),
  );
};

const ListHeader = () => {
  const styles = useStyles();
  const isCartEmpty = useSelector(
    (state: object) => Object.keys(myCartSlice.selectors.objProductList(state)).length === 0,
  );
  return (
    <View style={styles.header}>
      <HeroMission screenName={screenName} showDelDateReservationNudge={false} />
      {isCartEmpty ? (
        <OrderAgainCarousel
          title={texts.BUY_AGAIN}
          screenName={screenName}
          carouselName={ttiComponentNames.ORDER_DASHBOARD_ACTIVITY.orderAgain}
          merchantId="all"
        />
      ) : (
        <CartPerMerchantCarousel screenName={screenName} />
      )}
      <Text style={styles.title} accessibilityRole="header" {...getID(SCREEN_HEADER)}>
        {texts.ORDER_FROM_ZT_MALL}
      </Text>
    </View>
  );
};

/** All suppliers from whom the store can order. */
const MerchantListingPage = () => {
  const styles = useStyles();
  useNoActiveMerchant();
  const { merchantsList, areListsLoading, loaded } = useGetFeaturedProductsList({ perPage: 5 });
  const hasSuppliers = merchantsList.length > 0;
  useEffect(() => {
    if (hasSuppliers) startMerchantListingPageTTIs();
  }, [hasSuppliers]);
  const firstWithProducts = merchantsList.findIndex(({ featuredList }) => featuredList.length > 0);
  return (
    <ProductTemplate screenName={screenName} hideBackButton searchText={texts.SEARCH_IN_ALL_SHOPS} testID={screenName}>
      <ViewportTracker>
        <LoadedList
          loaded={loaded}
          data={merchantsList}
          keyExtractor={({ merchant }, index) => merchant.id || String(index)}
          renderItem={({ item: { merchant, featuredList }, index }) => (
            <FeaturedProductsCarousel
              merchant={merchant}
              featuredList={featuredList}
              isWaiting={areListsLoading && merchant.enable_featured_list}
              testId={`${MERCHANT_CARD}-${index}`}
              cardIndex={index}
              shouldTriggerTTI={index === firstWithProducts}
            />
          )}
          ListHeaderComponent={ListHeader}
          ItemSeparatorComponent={() => <View style={styles.gap} />}
          ListFooterComponent={LedraAtOtherSuppliers && <LedraAtOtherSuppliers current_screen_name={screenName} />}
          onEndReachedThreshold={0.5}
          skeleton={<MerchantListingSkeletonLoader />}
          failedText={hasSuppliers ? texts.FEATURED_NOT_LOADED : texts.SUPPLIERS_NOT_LOADED}
          empty={<ZTEmptyList message={texts.NO_SUPPLIERS} />}
        />
      </ViewportTracker>
    </ProductTemplate>
  );
};

export default MerchantListingPage;

const useStyles = createStyles((theme) => ({
  header: { backgroundColor: theme.surface },
  title: { ...Typography.boldText, ...TextSize.lead, paddingTop: 12, paddingHorizontal: 14, color: theme.textHigh },
  gap: { height: 8, backgroundColor: theme.backgroundColor },
}));
