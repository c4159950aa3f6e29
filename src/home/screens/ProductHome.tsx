import { useCallback, useEffect, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, RefreshControl, ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { callTTIEvent } from '@/analytics/timing';
import { useScreenFocusLogger } from '@/analytics/useScreenFocusLogger';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import type { ScreenProps } from '@/core/feature';
import { useStoredRecord } from '@/core/keyValueStore';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { useAreDealsLoading } from '@/goods/state/useAreDealsLoading';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { Header } from '@/home/components/header/Header';
import { HomeTop } from '@/home/components/header/HomeTop';
import { OffersForYou } from '@/home/components/header/OffersForYou';
import { useGreetingMotion } from '@/home/components/header/useGreetingMotion';
import { useOffersForYou } from '@/home/components/header/useOffersForYou';
import { canOrderStock } from '@/home/rules/homeSections';
import { recordError } from '@/platform/vendors/crashReports';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { fetchedAfterPaint } from '@/ui/components/afterFirstPaint';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { scaledWithText } from '@/ui/styles/dimensions';
import { ScreenFrame } from '@/ui/templates/ScreenFrame';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';

const LowerHome = fetchedAfterPaint(async () => {
  const [{ LowerHome }] = await Promise.all([
    import('@/home/components/LowerHome'),
    // The services are above the lower half. Wait for them too, because they would push the lower half down if they
    // came later.
    import('@/home/components/shortcuts/Services').catch(() => {}),
  ]);
  return LowerHome;
});
const TOCCNudgeWrapper = fetchedAfterPaint(
  async () => (await import('@/vouchers/components/checkoutVoucher/TOCCNudgeWrapper')).TOCCNudgeWrapper,
);

/** The reward for an early checkout. It stays in its place while the home screen scrolls. */
const Offer = () => {
  const hasOffer = useSelector(vouchersSlice.selectors.activeTOCCheckoutVoucher) !== null;
  return (
    <ReservedRoom name="offer on the home" isLate={useAreDealsLoading()}>
      {hasOffer && (
        <View style={{ minHeight: scaledWithText(74) }}>
          <TOCCNudgeWrapper screenName={screenNames.MerchantSelection} />
        </View>
      )}
    </ReservedRoom>
  );
};

/** Loads the home screen again when the owner pulls it down. */
const useRefresh = () => {
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await import('@/home/requests/refreshHome').then(({ refreshHome }) => refreshHome()).catch(recordError);
    setRefreshing(false);
  };
  return { isRefreshing, refresh };
};

/** The home screen, which an owner sees first each morning. */
const ProductHome = ({ route }: ScreenProps<'ProductHome'>) => {
  const styles = useStyles();
  const { isRefreshing, refresh } = useRefresh();
  const { opacity, height, onScroll: moveGreeting } = useGreetingMotion();
  const offers = useOffersForYou();
  const { offset } = offers;
  const onScroll = useCallback(
    (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = event.nativeEvent.contentOffset.y;
      moveGreeting(event);
    },
    [offset, moveGreeting],
  );
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const { FMCG } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const { store_type } = useStoredRecord<StoreProfile>(storageKeys.STORE_PROFILE);
  const canOrder = canOrderStock(FMCG, store_type);
  useScreenFocusLogger({ screenName: screenNames.MerchantSelection });
  const { ttiTimeStart } = route.params;
  useEffect(() => {
    if (ttiTimeStart) callTTIEvent({ startTime: ttiTimeStart, current_screen_name: screenNames.MerchantSelection });
  }, [ttiTimeStart]);
  return (
    <ScreenFrame style={styles.screen}>
      <HomeTop canOrder={canOrder} opacity={opacity} height={height} />
      {canOrder && <Offer />}
      <ViewportTracker>
        <ScrollView
          ref={offers.list}
          onScroll={onScroll}
          showsVerticalScrollIndicator={false}
          style={styles.list}
          refreshControl={
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={refresh}
              colors={[styles.refresh.color]}
              tintColor={styles.refresh.color}
            />
          }
        >
          <Header isOrderingFlowEnabled={isFeatureEnabled(flags, featureFlagKeys.VUDARUR_ORDERING_FLOW)} />
          <LowerHome canOrder={canOrder} offers={offers} />
        </ScrollView>
      </ViewportTracker>
      {offers.isOffered && <OffersForYou onPress={offers.onOffersForYouPress} />}
    </ScreenFrame>
  );
};

export default ProductHome;

const useStyles = createStyles((theme) => ({
  screen: { backgroundColor: theme.surface },
  list: { flex: 1, backgroundColor: theme.backgroundColor },
  refresh: { color: theme.primaryBase },
}));
