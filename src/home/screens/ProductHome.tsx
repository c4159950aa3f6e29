import { ScrollView } from 'react-native';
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
import { Header } from '@/home/components/header/Header';
import { HomeTop } from '@/home/components/header/HomeTop';
import { useGreetingMotion } from '@/home/components/header/useGreetingMotion';
import { HomeMerchants } from '@/home/components/tiles/HomeMerchants';
import { canOrderStock } from '@/home/rules/homeSections';
import { ScreenFrame } from '@/ui/templates/ScreenFrame';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';

/** The first thing that an owner sees each morning. */
const ProductHome = () => {
  const styles = useStyles();
  const { opacity, height, onScroll } = useGreetingMotion();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const { FMCG } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const { store_type } = useStoredRecord<StoreProfile>(storageKeys.STORE_PROFILE);
  useScreenFocusLogger({ screenName: screenNames.MerchantSelection });
  return (
    <ScreenFrame style={styles.screen}>
      <HomeTop opacity={opacity} height={height} />
      <ViewportTracker>
        <ScrollView onScroll={onScroll} showsVerticalScrollIndicator={false} style={styles.list}>
          <Header isOrderingFlowEnabled={isFeatureEnabled(flags, featureFlagKeys.VUDARUR_ORDERING_FLOW)} />
          {canOrderStock(FMCG, store_type) && <HomeMerchants />}
        </ScrollView>
      </ViewportTracker>
    </ScreenFrame>
  );
};

export default ProductHome;

const useStyles = createStyles((theme) => ({
  screen: { backgroundColor: theme.surface },
  list: { flex: 1, backgroundColor: theme.backgroundColor },
}));
