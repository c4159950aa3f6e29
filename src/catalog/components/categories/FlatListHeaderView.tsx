import { memo, useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ttiComponentNames } from '@/analytics/timingNames';
import { CustomListV2 } from '@/catalog/components/customLists/CustomListV2';
import { EarliestDeliveryDate } from '@/catalog/components/landing/EarliestDeliveryDate';
import { OrderAgainCarousel } from '@/catalog/components/OrderAgainCarousel';
import { SuggestionPromoItemsBlock } from '@/catalog/components/suggestion/SuggestionPromoItemsBlock';
import { texts as supplierTexts } from '@/catalog/supplierTexts';
import { catalogTestIds } from '@/catalog/testIds';
import { texts } from '@/catalog/texts';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import { VoucherSource } from '@/contract/promotions';
import type { MerchantRecord } from '@/contract/records/merchant';
import { isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { getHeaderSections } from '@/goods/rules/categories/headerSections';
import { isZentaroFMCGById, isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { useAreDealsLoading } from '@/goods/state/useAreDealsLoading';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { HomeBanner } from '@/marketing/components/banners/HomeBanner';
import { bannersSlice } from '@/marketing/state/bannersSlice';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { Vouchers } from '@/vouchers/components/Vouchers';
import { BannerCarousel } from './BannerCarousel';

const screenName = screenNames.OrderDashBoardActivity;
const testIds = catalogTestIds.vudarurHome;

const HomeBanners = () => {
  const all = useSelector(bannersSlice.selectors.banners);
  const banners = useMemo(() => all.filter(({ location_names }) => location_names === screenName), [all]);
  return <HomeBanner screenName={screenNames.MerchantSelection} banners={banners} />;
};

/**
 * The banners and offers of a supplier, above its categories. Without a supplier, the banners and offers are from the
 * app's maker.
 */
export const FlatListHeaderView = memo(({ merchant }: { merchant?: MerchantRecord }) => {
  const styles = useStyles();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const areVouchersKnown = useSelector(vouchersSlice.selectors.isDoneFetching);
  const areDealsToCome = useAreDealsLoading();
  const [areMorningDealsShown, setIsSevenAmDealsVisible] = useState(false);
  const shown = getHeaderSections({
    hasMerchant: Boolean(merchant?.id),
    isZentaro: isZentaroFulFillment(merchant),
    isSimplifiedBrowsing: isFeatureEnabled(flags, featureFlagKeys.SIMPLIFY_BROWSING),
    isSimplifiedOrdering: isFeatureEnabled(flags, featureFlagKeys.SIMPLIFY_ORDERING),
    isNuro: isNuro(),
    areVouchersKnown,
    areMorningDealsShown,
  });
  const hasOwnPlace = merchant?.name && !isZentaroFMCGById(merchant.id);
  const merchantId = merchant?.id || envConfig.ZT_DEFAULT_MERCHANT_ID;
  return (
    <View style={styles.header}>
      {shown.homeBanners ? (
        <HomeBanners />
      ) : (
        <BannerCarousel screenName={hasOwnPlace ? `${merchant.name}_${screenName}` : screenName} />
      )}
      {merchant && shown.deliveryDate ? <EarliestDeliveryDate merchant={merchant} /> : null}
      <ReservedRoom name={`offers ${merchantId}`} mayGrow={areDealsToCome}>
        <ReservedRoom name={`flash sale ${merchantId}`} isLate={areDealsToCome}>
          {shown.flashSale ? (
            <SuggestionPromoItemsBlock screenName={screenName} setIsSevenAmDealsVisible={setIsSevenAmDealsVisible} />
          ) : null}
        </ReservedRoom>
        {shown.customLists ? <CustomListV2 key={merchantId} merchantId={merchantId} screenName={screenName} /> : null}
        <ReservedRoom name={`vouchers ${merchantId}`} isLate={areDealsToCome}>
          {shown.vouchers ? (
            <Vouchers
              screenName={screenName}
              source={VoucherSource.HOME}
              merchant={merchant}
              isBonveraVoucher
              rowsRequired={3}
              vouchersId={`${screenName}-${testIds.BONVERA_VOUCHERS}`}
              containerStyles={styles.vouchers}
            />
          ) : null}
        </ReservedRoom>
      </ReservedRoom>
      {shown.orderAgain ? (
        <OrderAgainCarousel
          title={supplierTexts.BUY_AGAIN}
          screenName={screenName}
          carouselName={ttiComponentNames.ORDER_DASHBOARD_ACTIVITY.orderAgain}
          merchantId={merchant?.id}
          showViewMore
        />
      ) : null}
      <Text style={styles.title} accessibilityRole="header" {...getID(testIds.CATEGORIES_HEADER)}>
        {texts.CATEGORIES}
      </Text>
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  header: { backgroundColor: theme.surface },
  vouchers: { paddingVertical: 12 },
  title: { ...Typography.boldText, ...TextSize.header, paddingTop: 12, paddingHorizontal: 14, color: theme.textHigh },
}));
