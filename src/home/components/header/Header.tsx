import { memo, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { storeServiceStatusesSlice } from '@/account/state/storeServiceStatusesSlice';
import { BuySection } from '@/catalog/components/buy/BuySection';
import { featureFlagKeys } from '@/contract/featureFlagKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { screenNames } from '@/contract/screenNames';
import { storageKeys } from '@/contract/storageKeys';
import { isFeatureEnabled } from '@/core/featureFlags';
import { keyValueStore, useStoredRecord } from '@/core/keyValueStore';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { BuyCustomList } from '@/home/components/buy/BuyCustomList';
import { BuySectionSkeleton } from '@/home/components/buy/BuySectionSkeleton';
import { Balance } from '@/home/components/shortcuts/Balance';
import { NewHomeScreenServicesHeader } from '@/home/components/shortcuts/NewHomeScreenServicesHeader';
import { ServicesHeader } from '@/home/components/shortcuts/ServicesHeader';
import { CrmStories } from '@/home/components/stories/CrmStories';
import { isStory } from '@/home/rules/banners';
import { getHomeSections } from '@/home/rules/homeSections';
import { bannersSlice } from '@/home/state/bannersSlice';
import { AfterFirstPaint } from '@/ui/components/AfterFirstPaint';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.MerchantSelection;

/** What stands above the suppliers: it depends on what the store may do. */
export const Header = memo(({ isOrderingFlowEnabled }: { isOrderingFlowEnabled: boolean }) => {
  const styles = useStyles();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const statuses = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const { store_type: storeType } = useStoredRecord<StoreProfile>(storageKeys.STORE_PROFILE);
  const [loading, setLoading] = useState(false);
  const banners = useSelector(bannersSlice.selectors.banners);
  const stories = useMemo(() => banners.filter(isStory), [banners]);
  const [hadStories] = useState(() => keyValueStore.getBoolean(storageKeys.HAS_STORIES) ?? true);
  const areStoriesDue = useSelector(bannersSlice.selectors.loading) && hadStories && !stories.length;
  const shown = getHomeSections({ flags, statuses, storeType, isOrderingFlowEnabled });
  return (
    <View>
      {shown.stories && (stories.length > 0 || areStoriesDue) && (
        <CrmStories banners={stories} isLoading={areStoriesDue} screenName={screenName} />
      )}
      {shown.buy === 'products' && (
        <>
          {loading && <BuySectionSkeleton screenName={screenName} />}
          <BuySection screenName={screenName} setLoading={setLoading} />
        </>
      )}
      {shown.buy === 'lists' && <BuyCustomList screenName={screenName} />}
      <AfterFirstPaint>
        {(shown.pay || shown.services) && (
          <View style={styles.card}>
            {shown.pay && <Balance />}
            {shown.services && <ServicesHeader screenName={screenName} />}
          </View>
        )}
        {shown.pay && isFeatureEnabled(flags, featureFlagKeys.ESERVICES) && (
          <NewHomeScreenServicesHeader screenName={screenName} />
        )}
      </AfterFirstPaint>
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  card: {
    marginHorizontal: 14,
    marginVertical: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
}));
