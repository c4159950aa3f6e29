import { memo, type Ref, useEffect, useMemo } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useSelector } from 'react-redux';
import { suggestionHeight } from '@/catalog/components/suggestion/SuggestionPlace';
import { suggestionProductBlockSlice } from '@/catalog/state/suggestionProductBlockSlice';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { listCouponParams, VoucherSource } from '@/contract/promotions';
import type { StoreProfile } from '@/contract/records/profile';
import { useStoredRecord } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { NUM_COLUMNS_DIRECT_CATEGORIES } from '@/goods/rules/categories/builtInCategories';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { footerTexts as texts } from '@/home/footerTexts';
import { getFooterSections } from '@/home/rules/footerSections';
import { HomeBanner } from '@/marketing/components/banners/HomeBanner';
import { bannersSlice } from '@/marketing/state/bannersSlice';
import type { SnapCarouselHandle } from '@/ui/lists/SnapCarousel';
import { Containers } from '@/ui/styles/containers';
import { TextSize } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { loadedWhenNear } from '@/ui/viewport/loadedWhenNear';
import { useWasThereLastStart } from './useWasThereLastStart';

interface FooterProps {
  bannerRef?: Ref<SnapCarouselHandle>;
  /** The view that contains the vouchers and the news. */
  footerInnerContainerRef?: Ref<View>;
  onFooterContainerLayout?: (event: LayoutChangeEvent) => void;
  setHasVouchers?: (hasVouchers: boolean) => void;
  onScrolledToEnd?: () => void;
}

const SuggestionBlock = loadedWhenNear(
  async () => (await import('@/catalog/components/suggestion/SuggestionBlock')).SuggestionBlock,
  suggestionHeight,
);
// These two sections are empty for some stores. So they take up almost no space before they load.
const PayAtSuppliers = loadedWhenNear(
  async () => (await import('@/wallet/components/sections/PayAtSuppliers')).PayAtSuppliers,
  1,
);
const OutstandingBills = loadedWhenNear(
  async () => (await import('@/credit/components/OutstandingBills')).OutstandingBills,
  1,
);
const RecentTransactions = loadedWhenNear(
  async () => (await import('@/home/components/transactions/RecentTransactions')).RecentTransactions,
);
const Categories = loadedWhenNear(async () => (await import('@/catalog/components/categories/Categories')).Categories);
const SukiServicesList = loadedWhenNear(
  async () => (await import('@/home/components/storeTools/SukiServicesList')).SukiServicesList,
);
const Vouchers = loadedWhenNear(async () => (await import('@/vouchers/components/Vouchers')).Vouchers);
const WhatsNewSection = loadedWhenNear(
  async () => (await import('@/home/components/whatsNew/WhatsNewSection')).WhatsNewSection,
);
const GenericCustomList = loadedWhenNear(
  async () => (await import('@/home/components/products/GenericCustomList')).GenericCustomList,
);
const DripQuestions = loadedWhenNear(
  async () => (await import('@/messages/components/questions/DripQuestions')).DripQuestions,
);

const screenName = screenNames.MerchantSelection;
const isNewHome = envConfig.IS_NEW_HOME_SCREEN;
const coupons = {
  flow: [listCouponParams.eserv, listCouponParams.ordering],
  categories: [envConfig.DB_TELCO],
};

/**
 * True if the phone has stored vouchers. The button that scrolls down to the vouchers needs this before their section
 * has loaded.
 */
const hasStoredVouchers = (state: object) =>
  [vouchersSlice.selectors.skuAndTocVouchers, vouchersSlice.selectors.crpVouchers].some((list) => list(state).length);

/** The lower half of the home screen. */
export const Footer = memo(
  ({ bannerRef, footerInnerContainerRef, onFooterContainerLayout, setHasVouchers, onScrolledToEnd }: FooterProps) => {
    const styles = useStyles();
    const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
    const allBanners = useSelector(bannersSlice.selectors.banners);
    const banners = useMemo(
      () => allBanners.filter(({ location_names }) => location_names === screenName),
      [allBanners],
    );
    const { store_type } = useStoredRecord<StoreProfile>(storageKeys.STORE_PROFILE);
    const shown = getFooterSections(flags, store_type);
    const hasSuggestion = useSelector(suggestionProductBlockSlice.selectors.productBlock).type !== undefined;
    const hadSuggestion = useWasThereLastStart(storageKeys.HAS_SUGGESTION);
    const isSuggestionDue = useSelector(suggestionProductBlockSlice.selectors.loading) && hadSuggestion;
    const hasVouchers = useSelector(hasStoredVouchers) && shown.vouchers;
    useEffect(() => {
      if (hasVouchers) setHasVouchers?.(true);
    }, [hasVouchers, setHasVouchers]);
    return (
      <View>
        {shown.suggestions && (hasSuggestion || isSuggestionDue) && <SuggestionBlock />}
        {shown.payAtSuppliers && (
          <PayAtSuppliers
            title={texts.USE_LEDRA_TO_PAY_SUPPLIERS}
            imageSize={28}
            showTag
            containerStyle={styles.suppliers}
            customTextContainerStyle={styles.suppliersWords}
            customTextStyle={styles.suppliersTitle}
            screenName={screenName}
          />
        )}
        {shown.banners && (
          <HomeBanner screenName={screenName} banners={banners} isNewHomeScreen={isNewHome} bannerRef={bannerRef} />
        )}
        {shown.bills && <OutstandingBills testID="home-outstanding-bills" screenName={screenName} />}
        {shown.transactions && <RecentTransactions testID="home-recent-transactions" screenName={screenName} />}
        {shown.categories && (
          <Categories limit={NUM_COLUMNS_DIRECT_CATEGORIES} showViewMore itemsPerRow={4} showVouchers={false} />
        )}
        {shown.tools && <SukiServicesList screenName={screenName} />}
        <View ref={footerInnerContainerRef} onLayout={onFooterContainerLayout} collapsable={false}>
          {shown.vouchers && (
            <Vouchers
              screenName={screenName}
              source={VoucherSource.MERCHANT_SELECTION}
              containerStyles={styles.vouchers}
              showEvent
              isBonveraVoucher
              rowsRequired={2}
              hasListCouponsParams={coupons}
              setHasVouchers={setHasVouchers}
            />
          )}
          {shown.news && <WhatsNewSection screenName={screenName} />}
        </View>
        {shown.lists && <GenericCustomList />}
        {shown.questions && <DripQuestions />}
        {!isNewHome && onScrolledToEnd && <InViewport onEnter={onScrolledToEnd} style={styles.end} />}
      </View>
    );
  },
);

const useStyles = createStyles((theme) => ({
  suppliers: Containers.rowBetweenCenter,
  suppliersWords: { flex: 1 },
  suppliersTitle: { ...TextSize.row },
  vouchers: { paddingVertical: 12, backgroundColor: theme.surface },
  end: { height: 100 },
}));
