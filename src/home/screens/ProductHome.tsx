import { useCallback } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { storeServiceStatusesSlice } from '@/account/state/storeServiceStatusesSlice';
import { useScreenFocusLogger } from '@/analytics/useScreenFocusLogger';
import { featureFlagKeys } from '@/contract/featureFlagKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { screenNames } from '@/contract/screenNames';
import { storageKeys } from '@/contract/storageKeys';
import { isFeatureEnabled } from '@/core/featureFlags';
import { useStoredRecord } from '@/core/keyValueStore';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { Footer } from '@/home/components/footer/Footer';
import { Header } from '@/home/components/header/Header';
import { HomeTop } from '@/home/components/header/HomeTop';
import { OffersForYou } from '@/home/components/header/OffersForYou';
import { useGreetingMotion } from '@/home/components/header/useGreetingMotion';
import { useOffersForYou } from '@/home/components/header/useOffersForYou';
import { HomeMerchants } from '@/home/components/tiles/HomeMerchants';
import { canOrderStock } from '@/home/rules/homeSections';
import { ScreenFrame } from '@/ui/templates/ScreenFrame';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';

/** The first thing that an owner sees each morning. */
const ProductHome = () => {
  const styles = useStyles();
  const { opacity, height, onScroll: moveGreeting } = useGreetingMotion();
  const offers = useOffersForYou();
  const onScroll = useCallback((event: NativeSyntheticEvent<NativeScrollEvent>) => {
    offers.offset.current = event.nativeEvent.contentOffset.y;
    moveGreeting(event);
  }, []);
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const { FMCG } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const { store_type } = useStoredRecord<StoreProfile>(storageKeys.STORE_PROFILE);
  const canOrder = canOrderStock(FMCG, store_type);
  useScreenFocusLogger({ screenName: screenNames.MerchantSelection });
  return (
    <ScreenFrame style={styles.screen}>
      <HomeTop canOrder={canOrder} opacity={opacity} height={height} />
      <ViewportTracker>
        <ScrollView ref={offers.list} onScroll={onScroll} showsVerticalScrollIndicator={false} style={styles.list}>
          <Header isOrderingFlowEnabled={isFeatureEnabled(flags, featureFlagKeys.VUDARUR_ORDERING_FLOW)} />
          {canOrder && <HomeMerchants />}
          <Footer
            footerInnerContainerRef={offers.anchor}
            setHasVouchers={offers.setHasVouchers}
            onScrolledToEnd={offers.end}
          />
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
}));
