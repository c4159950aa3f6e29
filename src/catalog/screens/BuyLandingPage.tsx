import { useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { CategoryListView } from '@/catalog/components/categories/CategoryListView';
import { HeroMission } from '@/catalog/components/HeroMission';
import { EarliestDeliveryDate } from '@/catalog/components/landing/EarliestDeliveryDate';
import { MerchantsList } from '@/catalog/components/landing/MerchantsList';
import { WalletsCard } from '@/catalog/components/landing/WalletsCard';
import { useFilteredHomeMerchants } from '@/catalog/components/merchants/useFilteredHomeMerchants';
import { RecommendedSection } from '@/catalog/components/recommended/RecommendedSection';
import { WhatsNewSection as whatsNew } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { VoucherSource } from '@/contract/promotions';
import { useShared } from '@/core/state/sharedContext';
import { CATEGORIES_LIST_SOURCES } from '@/goods/rules/categories/builtInCategories';
import { getUsualMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { DataContext, useMerchantsStatus } from '@/goods/state/dataContext';
import { fetchedAfterPaint, useIsPainted } from '@/ui/components/afterFirstPaint';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { ProductTemplate } from '@/ui/templates/ProductTemplate';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { loadedWhenNear } from '@/ui/viewport/loadedWhenNear';
import { Vouchers } from '@/vouchers/components/Vouchers';

const LandingBanners = fetchedAfterPaint(
  async () => (await import('@/catalog/components/landing/LandingBanners')).LandingBanners,
);
const WhatsNewSection = loadedWhenNear(
  async () => (await import('@/home/components/whatsNew/WhatsNewSection')).WhatsNewSection,
);
const screenName = screenNames.BuyLandingPage;

/** The part above the categories. It takes as long to draw as the rest of the screen, so it is drawn a little later. */
const Top = ({ isWhole }: { isWhole: boolean }) => {
  const styles = useStyles();
  const merchants = useShared(DataContext, (context) => context.merchants);
  const status = useMerchantsStatus();
  const active = useSelector(activeMerchantSlice.selectors.merchant);
  const merchant = active.id ? active : getUsualMerchant(merchants);
  const { finalMerchants } = useFilteredHomeMerchants({ merchantsData: merchants });
  const isDoneTTI = useRef(false);
  useViewComponentTTI({
    predicate: merchants.length > 0,
    isDoneTTI,
    screenName,
    componentName: ttiComponentNames.MERCHANT_SELECTION.merchants,
    startTimeToInteractionKey: storageKeys.TTI_START_MERCHANTS_LIST_BUY_LANDING,
    shouldRemoveTTIKey: true,
  });
  return (
    <View style={styles.top}>
      {isWhole && (
        <>
          <ReservedRoom name="buy-landing-supplier" isLate={status === 'loading'}>
            {merchant && (
              <>
                <HeroMission merchant={merchant} screenName={screenName} />
                <WalletsCard merchant={merchant} showAddOrders screenName={screenName} />
                <EarliestDeliveryDate merchant={merchant} />
              </>
            )}
          </ReservedRoom>
          <Vouchers source={VoucherSource.BUY_LANDING_PAGE} screenName={screenName} />
          <RecommendedSection screenName={screenName} merchant={merchant} />
          {/* If the suppliers can't load, the categories below say so and offer to try again. */}
          {(status === 'loading' || merchants.length > 0) && (
            <MerchantsList
              merchants={merchants.length ? finalMerchants : merchants}
              selectedMerchantId={active.id}
              screenName={screenName}
            />
          )}
        </>
      )}
    </View>
  );
};

/** The part below the categories. */
const End = () => (
  <View>
    <LandingBanners screenName={screenName} />
    <WhatsNewSection screenName={screenName} location={whatsNew.location.buyLandingPage} />
  </View>
);

/** The first screen of an order. It shows the next goal of the cart, the suppliers and the categories. */
const BuyLandingPage = () => {
  const active = useSelector(activeMerchantSlice.selectors.merchant);
  const isPainted = useIsPainted();
  const usual = useShared(DataContext, ({ merchants }) => getUsualMerchant(merchants)?.id);
  return (
    <ProductTemplate screenName={screenName} searchText={uiTexts.SEARCH_ALL_PRODUCTS} hideBackButton>
      <CategoryListView
        merchantId={active.id || usual}
        source={CATEGORIES_LIST_SOURCES.BUY_FLOW}
        screenName={screenName}
        header={<Top isWhole={isPainted} />}
        isHeaderAlone={!isPainted}
        footer={End}
      />
    </ProductTemplate>
  );
};

export default BuyLandingPage;

const useStyles = createStyles(() => ({ top: { gap: 8 } }));
